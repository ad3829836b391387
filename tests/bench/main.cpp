// Run them with ./check bench
#include "tests/fresh-folder.h"

#include <benchmark/benchmark.h>

int main(int count, char** arguments)
{
    FreshFolder folder; // a park that was filled in play costs more to draw
    benchmark::Initialize(&count, arguments);
    if (benchmark::ReportUnrecognizedArguments(count, arguments))
        return 1;
    benchmark::RunSpecifiedBenchmarks();
    benchmark::Shutdown();
}
