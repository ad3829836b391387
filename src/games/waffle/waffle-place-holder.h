// A place for a sticker on the waffle.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::Waffle
{
class WafflePlaceHolder : public Component
{
public:
    void Match(Sprite sp);
    bool IsEmpty() const { return sr && sr->sprite.Name() == "item selection"; }

private:
    Ref<Picture> sr;
    Vec2 defScal{1};

    void Created() override;

    SCENE(WafflePlaceHolder)
};
} // namespace Yumvale::Waffle
