#pragma once

#include "stage/component.h"

namespace ColouringGame
{
// The child's own character, as it has coloured it, stands here and is alive.
class ChosenFigure : public Component
{
    std::string greeting = "SlowMove"; // what it does first
    Ref<Object> figure;

    void Enabled() override;

    SCENE(ChosenFigure, FIELDS(greeting))
};
} // namespace ColouringGame
