// The tip of a brush or a nib. Scene data names one of data/common/assets/brushes.json:
//
//     "TexturePainter2D": { "brushStrategy": "common/square-brush" }
#pragma once

#include "stage/data-asset.h"

namespace Common
{
class BrushStrategyBase : public DataAsset
{
public:
    // How far a texel is from the way of the brush. One that is farther than the brush is large stays as it is.
    virtual float Distance(Vec2 texel, Vec2 from, Vec2 to, float size) const = 0;
    virtual float Stride() const { return 0; } // from one mark to the next where each shall be seen: in sizes
    DESCRIBED(BrushStrategyBase)
};

class CircularBrushStrategy : public BrushStrategyBase
{
public:
    float Distance(Vec2 texel, Vec2 from, Vec2 to, float size) const override;
    DESCRIBED(CircularBrushStrategy, FROM(BrushStrategyBase))
};

class SquareBrushStrategy : public BrushStrategyBase
{
public:
    float Distance(Vec2 texel, Vec2 from, Vec2 to, float size) const override;
    float Stride() const override { return 1.5f; }
    DESCRIBED(SquareBrushStrategy, FROM(BrushStrategyBase))
};

class TriangleBrushStrategy : public BrushStrategyBase // leaves darts that point where it goes, and nothing at rest
{
public:
    float Distance(Vec2 texel, Vec2 from, Vec2 to, float size) const override;
    float Stride() const override { return 2.2f; }
    DESCRIBED(TriangleBrushStrategy, FROM(BrushStrategyBase))
};
} // namespace Common
