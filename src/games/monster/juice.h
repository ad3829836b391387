// Bring the finished drinks to the table: the juice jumps up from below, the soup comes down. Each takes the place of
// the one before.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class DragFood;

class Juice : public Component
{
public:
    void NewJuiceBottleCreate(Color color);

private:
    Template<DragFood> juicePrefab;
    Ref<Object> target;
    Ref<DragFood> juice;

    void Created() override;

    SCENE(Juice, FIELDS(juicePrefab, target))
};

class Soup : public Component
{
public:
    void CreateNewSoup(Color color);

private:
    Template<DragFood> juicePrefab; // the bowl
    Ref<Object> target;
    Ref<DragFood> soup;

    void Created() override;

    SCENE(Soup, FIELDS(juicePrefab, target))
};
} // namespace Yumvale::RadararEdiziz
