// Small components that only the scene data names; this file brings them into the program.
#include "services/detroy-game-object.h"
#include "services/fill-bar-smily-track.h"
#include "services/resize-camera.h"
#include "services/safe-area.h"
#include "services/update-material.h"
