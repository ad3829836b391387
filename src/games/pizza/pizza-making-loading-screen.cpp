#include "games/pizza/pizza-making-loading-screen.h"

#include "stage/scene.h"

namespace Yumvale::PizzaMaking
{
void PizzaMakingLoadingScreen::FirstFrame()
{
    After(2, [] { LoadScene("PizzaMaking"); });
}

SCENE_TYPE(PizzaMakingLoadingScreen)
} // namespace Yumvale::PizzaMaking
