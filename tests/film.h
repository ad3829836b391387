// What a scripted child saw: a picture every other second, twenty on a sheet, with their times and its fingers.
#pragma once

#include "stage/texture.h"

class Film
{
public:
    // Sheets are named like "/tmp/sandwich-1.jpg" for the path "/tmp/sandwich".
    Film(std::string path, float every) : path(std::move(path)), every(every) {}
    ~Film() { FinishSheet(); }
    Film(const Film&) = delete;

    void Look(); // after each frame; only those are drawn that are kept

private:
    void Add(const Texture& picture, const std::string& caption);
    void FinishSheet();

    std::string path;
    float every;
    std::optional<double> start;
    int pictures = 0, sheets = 0;
    std::optional<Texture> sheet;
};
