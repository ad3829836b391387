#include "games/cafe/character.h"

#include "games/cafe/audio-clip-so.h"
#include "stage/animation.h"

using Common::Voice;

namespace Yumvale::DodozedAzer
{
void Character::Pressed()
{
    if (Chosen.Count() > 0)
        Chosen(*this);
    else
        who->Tickle();
}

Routine Character::Walk(float toX)
{
    constexpr float pace = 5; // units a second
    bool isToRight = toX > object.Position().x;
    who->object.SetScale(who->object.Scale() * Vec3(isToRight ? 1 : -1, 1, 1));
    who->Play("Walk");
    Loop(Clip::charWalkAudio);
    co_await object.MoveXTo(toX, std::abs(toX - object.Position().x) / pace).Ease(Ease::Linear);
    Stop(Clip::charWalkAudio);
    who->object.SetScale(glm::abs(who->object.Scale()));
    who->Play("Idle");
}

Routine Character::JumpTo(Vec3 place)
{
    Play(Clip::stickerdropAudio);
    co_await object.JumpTo(place, 1, 0.3f);
}

// ---- Its wish ----

void Character::SetSpriteOnThoughtBubble(Sprite dish)
{
    thoughtSprite->sprite = std::move(dish);
    thoughtBubble->Show();
    thoughtBubble->SetScale(0);
    thoughtBubble->ScaleTo(1, 0.4f).Ease(Ease::OutBack);
    Play(Clip::charThoughtBubbleAudio);
    PlayAnimation("Thought", Voice::Thinks);
}

void Character::OffThoughtBubbleWithDelay()
{
    thoughtBubble->ScaleTo(0, 0.3f).Ease(Ease::InBack).Delay(0.7f).Then([this] { thoughtBubble->Hide(); });
}

void Character::PlayCorrectAnimation()
{
    who->Say(Voice::Likes);
    who->Play("Happy");
}

// ---- What it does ----

void Character::PlayAnimation(const std::string& state, Voice voice)
{
    if (IsPlayingAnimation())
        return;
    who->Say(voice);
    who->Play(state);
}

bool Character::IsPlayingAnimation() const
{
    static const std::array busy{"Walk", "Eating", "Drink", "Refuse"};
    return std::find(busy.begin(), busy.end(), who->Get<Animation>()->State()) != busy.end();
}

void Character::Eat(const std::string& state)
{
    happy.Stop();
    PlayAnimation(state, Voice::Eats);
    happy = BeHappy();
}

Routine Character::Feast()
{
    co_await Until([this] { return !IsPlayingAnimation(); });
    happy.Stop();
    co_await who->Feast();
}

void Character::OpenMouth(bool open)
{
    if (!IsPlayingAnimation() && who->Get<Animation>()->IsPlaying("MouthOpen") != open)
        who->Play(open ? "MouthOpen" : "Idle");
}

void Character::WipeFace()
{
    if (!IsPlayingAnimation())
        who->Play("Face_Weap");
}

void Character::StopWiping()
{
    if (who->Get<Animation>()->IsPlaying("Face_Weap"))
        who->Play("Idle");
}

Routine Character::BeHappy()
{
    co_await Until([this] { return !IsPlayingAnimation(); });
    who->Say(Voice::Likes);
    who->Play(RandomInt(0, 2) ? "Happy1" : "Happy2");
}

SCENE_TYPE(Character)
} // namespace Yumvale::DodozedAzer
