// What a painter does to the texels under its tool.
#pragma once

enum class ImageType
{
    colorImage,
    stickerImage,
    Eraser,
    Stencil,
    GlowDraw
};
