// The entries of the menu bar. What is chosen is there at once, whether it was tapped or pulled out; then all entries
// rest for a moment.
#pragma once

#include "toolkit/lists/list-entry.h"

namespace Yumvale::JuiceMaker
{
class JarThing;
class JuiceMakerJar;
class JuiceMakerManager;

class JuiceMakerMenu : public Common::ListEntry
{
protected:
    virtual void Choose(JuiceMakerManager& game) = 0;
    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;
    void WaitForClickMenuButton();

    SCENE(JuiceMakerMenu, FROM(ListEntry))
};

// On a list that begins at its top whenever it comes again.
class BeginsAtTop : public Component
{
    void Disabled() override;

    SCENE(BeginsAtTop)
};

class JarEntry : public JuiceMakerMenu
{
    Ref<JuiceMakerJar> jar;

    void Choose(JuiceMakerManager& game) override;

    SCENE(JarEntry, FROM(JuiceMakerMenu), FIELDS(jar))
};

class CapEntry : public JuiceMakerMenu
{
    Sprite capFull, capDown; // on the jar

    void Choose(JuiceMakerManager& game) override;

    SCENE(CapEntry, FROM(JuiceMakerMenu), FIELDS(capFull, capDown))
};

class StrawEntry : public JuiceMakerMenu
{
    Sprite jarStraw; // on the jar
    Vec2 tip{0};     // of that, from its origin

    void Choose(JuiceMakerManager& game) override;

    SCENE(StrawEntry, FROM(JuiceMakerMenu), FIELDS(jarStraw, tip))
};

// Ice and stickers, of which there is always another one.
class ThingEntry : public JuiceMakerMenu
{
    Template<JarThing> objectPrefab; // looks like the entry

    void Choose(JuiceMakerManager& game) override;
    void PulledOut(Vec3 centre, Vec3 size) override;
    JarThing& Make(Vec3 place);

    SCENE(ThingEntry, FROM(JuiceMakerMenu), FIELDS(objectPrefab))
};
} // namespace Yumvale::JuiceMaker
