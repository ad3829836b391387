// What the graphics driver itself doesn't give back isn't ours.
extern "C" const char* __lsan_default_suppressions() { return "leak:libgallium"; }
