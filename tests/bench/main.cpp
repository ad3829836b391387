// Run them with ./check bench
#include <benchmark/benchmark.h>

BENCHMARK_MAIN();
