// Leads through a round: a customer wishes for a juice; the child chooses a jar, fills it with juice and ice, closes
// and decorates it, and the customer drinks it up.
#pragma once

#include "games/juice/clip.h"
#include "stage/drawing.h"

namespace Common
{
class Pages;
}

namespace Yumvale::JuiceMaker
{
class JuiceMakerCharacter;
class JuiceMakerJar;
class JuicePipes;

struct JuiceWish // any juice will do, but the hand shows this one
{
    Sprite picture;
    Sprite jar, ice, cap, straw, sticker; // as the lists show them
    Color juice;

    RECORD(JuiceWish, FIELDS(picture, jar, ice, cap, straw, sticker, juice))
};

class JuiceMakerManager : public Component, public Common::GameSounds<Clip>
{
public:
    const Ref<JuiceMakerJar>& CurrentJar() const { return currentjar; }
    void JarChangeOnTable(Ref<JuiceMakerJar> jar); // the one before jumps away
    void HintNextButton();                         // something of the menu bar was used

private:
    enum Page // of the menu bar
    {
        JarList,
        IceList,
        CapList,
        StrawList,
        StickerList
    };

    Sound bgMusic;
    std::vector<Ref<JuiceMakerCharacter>> characterList; // one of them comes
    std::vector<JuiceWish> sampleJuiceList;
    JuiceWish wish;
    Ref<Object> order; // a note of it, on the table until the drink is done
    Ref<Object> characterStopPos, characterEndPos, jarEndPos;
    Ref<Common::Pages> rightMenuBar;
    Ref<JuicePipes> topPipes;
    Ref<JuiceMakerCharacter> currentCharacter;
    Ref<JuiceMakerJar> currentjar;

    void FirstFrame() override;
    Routine Play();

    Routine EntryCharacter();
    Routine ChooseJar();
    void NoteOrder();
    Routine MakeDrink();
    void BeginPage();
    Routine Pour();
    void HintPipe();
    Routine Serve();
    Routine Leave();

    SCENE(JuiceMakerManager, FIELDS(commonSounds, bgMusic, characterList, sampleJuiceList, characterStopPos,
                                    characterEndPos, jarEndPos, order, rightMenuBar, topPipes))
};
} // namespace Yumvale::JuiceMaker
