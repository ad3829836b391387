// The platypus, whose birthday it is: fetches the cake from Kip and carries it to the table in the garden.
#pragma once

#include "games/baking/birth-day-animal.h"

namespace Yumvale::CakeMaking
{
class CutcakeFinal;

class PlatipusScripts : public BirthDayAnimal
{
public:
    Vec3 Seat() const { return defPos; } // in the garden, where it comes from
    Routine ActivityAfterGetCake(Ref<CutcakeFinal> cake);

private:
    Vec3 defPos{0};
    Ref<Object> onHead, crown; // which it wears at the party
    Ref<Object> tablePos;

    void Created() override { defPos = object.Position(); }
    void EnjoyIt() override;

    SCENE(PlatipusScripts, FROM(BirthDayAnimal), FIELDS(onHead, crown, tablePos))
};
} // namespace Yumvale::CakeMaking
