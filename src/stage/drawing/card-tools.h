// What it takes to draw on the graphics card: programs, buffers and the mask. Part of the stage.
#pragma once

#include "stage/drawing/card.h"

class CardTools
{
public:
    static CardTools& ForWindow(); // they live as long as it does

    enum class Mode
    {
        Plain,
        Inside, // the mask
        Outside,
        Mask // into it
    };
    struct Program
    {
        unsigned id = 0;
        int toTarget = 0;
    };
    std::array<Program, 4> programs;                                   // by mode
    std::array<unsigned, CardTexture::smallestVersion + 1> versions{}; // samplers; none for the first
    unsigned vertices = 0, triangles = 0, layout = 0;

    CardTarget& MaskFor(const CardTarget& target);

private:
    int window = 0;
    std::unique_ptr<CardTarget> mask;
};
