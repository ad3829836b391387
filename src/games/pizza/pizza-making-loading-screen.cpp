/*
 * Loads the PizzaMaking scene two seconds after the first frame, unless GameManager is already on
 * its way to another by then.
 */
#include "games/pizza/pizza-making-loading-screen.h"

#include "services/game-manager.h"

using Pomerix::GameUtilities::GameManager;

namespace Yumvale::PizzaMaking
{
void PizzaMakingLoadingScreen::FirstFrame()
{
    After(2,
          []
          {
              if (!GameManager::instance->IsOnItsWay()) // else the child has gone back
                  LoadScene("PizzaMaking");
          });
}

SCENE_TYPE(PizzaMakingLoadingScreen)
} // namespace Yumvale::PizzaMaking
