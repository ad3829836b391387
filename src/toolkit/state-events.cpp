#include "toolkit/state-events.h"
