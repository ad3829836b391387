// Components that stand in headers alone; here they are told to the scene data.
#include "ramen/cooking-ramen-manager.h"
