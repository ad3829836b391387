/*
 * Gives the drawing classes and the window functions their bodies: the Draw functions paint
 * nothing, Bounds gives a default area, and no window opens. State is kept only for a picture's
 * fill, whether particles play, and the aspect of the screen.
 */
#include "stage/drawing.h"
#include "stage/card.h"
#include "stage/window.h"
// STAND-IN while the painter is being written
void Card::Forget() {}
class CardTexture; CardTexture::~CardTexture() {}
Area Picture::Bounds() const { return {}; }
Tween Picture::FillTo(float to, float seconds) { return TweenValue(this, fill, to, seconds, [this](float v) { fill = v; }); }
void Picture::Draw(Brush&) const {}
void Particles::Enabled() {} void Particles::LateFrame() {} void Particles::Emit() {} void Particles::Draw(Brush&) const {}
// Playing is a plain flag here; Clear leaves it as it is.
void Particles::Play() { playing = true; } void Particles::Stop() { playing = false; } void Particles::Clear() {} bool Particles::IsPlaying() const { return playing; }
Area Particles::Bounds() const { return {}; }
void Trail::LateFrame() {} void Trail::Draw(Brush&) const {} Area Trail::Bounds() const { return {}; }
void Line::Draw(Brush&) const {} Area Line::Bounds() const { return {}; }
void Label::Draw(Brush&) const {} Area Label::Bounds() const { return {}; }
std::shared_ptr<Texture> Camera::TakePicture(int w, int h) const { return std::make_shared<Texture>(w, h); }
// Width over height. The width follows from it, so a height of 9 gives 16 until SetScreenAspect
// changes it.
static float aspect = 16 / 9.f;
float Screen::Width() { return height * aspect; } float Screen::Aspect() { return aspect; }
Area Screen::SafeArea() { return {0, 0, Width(), height}; } void Screen::SetSafeArea(Area) {}
void SetScreenAspect(float a) { aspect = a; }
void OpenWindow(const std::string&, int, int, bool) {} void CloseWindow() {} void ShowDrawnFrame() {} bool SavePicture(const std::string&) { return false; } bool IsWindowOpen() { return false; }
