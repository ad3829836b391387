#include "games/colouring/brushes.h"

#include <benchmark/benchmark.h>

using namespace ColouringGame;

namespace
{
// A fast finger: in one frame a stamp of 60 texels goes along 500 texels of a large part.
void ColouringStroke(benchmark::State& state)
{
    Texture part(1024, 1024, {255, 255, 255, 255});
    auto shape = std::make_shared<Texture>(64, 64, Texel{255, 255, 255, 180});
    ShapeBrush crayon(Sprite::From(shape, {0, 0, 64, 64}), 60);
    for (auto _ : state)
        for (int x = 200; x < 700; x += 11)
            crayon.DrawBrush(part, {x, 400});
}
BENCHMARK(ColouringStroke)->Unit(benchmark::kMillisecond);
} // namespace
