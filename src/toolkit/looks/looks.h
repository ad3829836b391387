// What changes or measures all that is drawn of an object: itself and everything below it, hidden things too.
//
// What lies below a SortingGroup is ordered within that alone, so there the group is moved and its content stays. To
// lift a thing only for a while add a SortingGroup and destroy it again: what joins or leaves meanwhile keeps its
// order.
#pragma once

#include "stage/drawing.h"

namespace Common
{
void ShiftOrders(Object& tree, int by);            // the ranges of masks go along
void PutOnLayer(Object& tree, SortingLayer layer); // the same
void MaskAll(Object& tree, Masking masking);
void TintAll(Object& tree, Color color);
Area BoundsOf(const Object& tree); // in the world, around what is seen of it now; its place alone where that is nothing
} // namespace Common
