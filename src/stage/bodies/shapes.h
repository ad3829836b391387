// Where things that are drawn lie. Part of the stage.
#pragma once

#include "stage/drawing.h"

std::optional<Area> FrameOf(const Object& object);                        // its widget's rectangle; none in the world
Area SpritePlace(const Sprite& sprite, const std::optional<Area>& frame); // in the object's own places
Area PlaceOf(const Picture& picture);                                     // the same, as it is shown
Area InWorld(const Object& object, const Area& area);                     // around it, as it lies now
