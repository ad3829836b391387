/*
 * Keeps the list of enabled cameras and turns places in the world into places on the screen and
 * back. Place gives the matrix from the square of -1 to 1 into the world; ToWorld uses it and
 * ToScreen its inverse, each with the viewport taken into account, so a change to one needs its
 * match in the other.
 */
#include "stage/drawing/painter.h"
#include "stage/objects/scene-tree.h"
#include "stage/scene.h"

std::vector<Camera*> Camera::shown;

void Camera::Enabled() { shown.push_back(this); }

void Camera::Disabled() { std::erase(shown, this); }

// Where scenes lie over each other, that of the active one counts.
Ref<Camera> Camera::Main()
{
    auto isActive = [](Camera* camera) { return camera->object.InScene().name == ActiveScene(); };
    Camera* main = nullptr;
    // The first camera with the tag stays unless a later one is in the active scene and it isn't.
    // Without any tagged one, the first enabled counts.
    for (Camera* camera : shown)
        if (camera->object.tag == "MainCamera" && (!main || (isActive(camera) && !isActive(main))))
            main = camera;
    return main ? Ref<Camera>(main) : shown.empty() ? Ref<Camera>() : Ref<Camera>(shown.front());
}

float Camera::Aspect() const
{
    float whole = target && target->Height() > 0 ? float(target->Width()) / float(target->Height()) : Screen::Aspect();
    // A viewport half as wide as it is high turns 16:9 into 8:9.
    return viewport.height > 0 ? whole * viewport.width / viewport.height : whole;
}

Area Camera::View() const
{
    Vec3 middle = object.Position();
    float halfWidth = size * Aspect();
    return {middle.x - halfWidth, middle.y - size, halfWidth * 2, size * 2};
}

Vec3 Camera::ToScreen(Vec3 world) const
{
    Vec3 seen = glm::inverse(Place(Aspect())) * glm::vec4(world, 1); // -1 to 1
    return {(viewport.x + (seen.x + 1) / 2 * viewport.width) * Screen::Width(),
            (viewport.y + (seen.y + 1) / 2 * viewport.height) * Screen::height, seen.z};
}

Vec3 Camera::ToWorld(Vec2 screen) const
{
    Vec2 part = (screen / Vec2(Screen::Width(), Screen::height) - Vec2(viewport.x, viewport.y)) /
                Vec2(std::max(viewport.width, 1e-6f), std::max(viewport.height, 1e-6f));
    Vec3 world = Place(Aspect()) * glm::vec4(part * 2.f - 1.f, 0, 1);
    return {world.x, world.y, 0};
}

glm::mat4 Camera::Place(float aspect) const
{
    // A size of zero would leave a matrix that ToScreen can't invert.
    float halfHeight = std::max(size, 1e-6f);
    glm::mat4 place =
        glm::rotate(glm::translate(glm::mat4(1), object.Position()), object.WorldAngle() / degrees, Vec3(0, 0, 1));
    return glm::scale(place, {halfHeight * aspect, halfHeight, 1});
}

Tween Camera::SizeTo(float to, float seconds)
{
    return TweenTo(
        this, to, seconds, [this] { return size; }, [this](float now) { size = now; });
}

std::shared_ptr<Texture> Camera::TakePicture(int width, int height) const
{
    return Painter::PictureOf(*this, width, height);
}

SCENE_TYPE(Camera)
