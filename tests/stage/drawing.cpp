/*
 * Draws small scenes through a real camera and compares the colours that come out. The fixture
 * makes a camera with a black background, tests place squares, masks and canvases, and At takes a
 * fresh picture and turns chosen places into a string of letters. Since At and Look share the
 * field seen, a test that compares two pictures holds on to the first itself. Objects live until
 * the stage is ended after the test, so within one test later checks build on what earlier ones
 * left behind. The tests of covers, sorting layers and textures need no camera and work on plain
 * values.
 */
#include "stage/device/window.h"
#include "stage/drawing/covers.h"
#include "stage/physics.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

// Each channel is 0 or 1, so these become texels of exactly 0 or 255 and At may compare without
// tolerance.
constexpr Color red{1, 0, 0, 1}, green{0, 1, 0, 1}, blue{0, 0, 1, 1}, black{0, 0, 0, 1}, white{1, 1, 1, 1};

// Draws for real and looks at the colours. The view is 10 by 10 units around the middle.
class Drawing : public testing::Test
{
protected:
    void SetUp() override
    {
        camera = CreateObject("Camera").Add<Camera>();
        camera->background = black;
    }
    void TearDown() override { EndStage(); }

    // A square with sides of two units.
    static Picture& Square(Color color, Vec3 at = Vec3(0), Ref<Object> parent = {})
    {
        // One white texture serves the squares of all tests. At 100 texels per unit its 200 texels
        // make the two units, and since it is white the picture's colour comes out unchanged.
        static const auto texture = std::make_shared<Texture>(200, 200, Texel{255, 255, 255, 255});
        Object& object = CreateObject("Square", parent);
        object.SetLocalPosition(at);
        auto& picture = object.Add<Picture>();
        picture.sprite = Sprite::From(texture, {0, 0, 200, 200});
        picture.color = color;
        return picture;
    }
    static Mask& Hole(Vec3 at, Ref<Object> parent = {})
    {
        // Builds an ordinary square and moves its sprite over to the mask. The picture stays
        // behind without a sprite, so the hole cuts two by two units but draws no white square
        // itself.
        Picture& square = Square(white, at, parent);
        auto& mask = square.object.Add<Mask>();
        mask.sprite = std::exchange(square.sprite, {});
        return mask;
    }

    void Look() { seen = camera->TakePicture(100, 100); }
    // What is seen at these places: R, G, B, W, . for the dark background, ? for anything else.
    std::string At(std::initializer_list<Vec2> places)
    {
        // A new picture for each call, so a change made just before shows without running a frame.
        Look();
        std::string colors;
        for (Vec2 place : places)
        {
            // The view goes from -5 to 5 and has ten texels per unit, with rows counted from
            // below: place (0, 0) is texel (50, 50) and (-0.5, 0) is (45, 50). Places must lie
            // inside the view, or the nearest rim texel would answer instead.
            Texel texel = seen->At(int((place.x + 5) * 10), int((place.y + 5) * 10));
            // The match is exact. A blended or half transparent texel gives '?', so places should
            // keep clear of edges.
            colors += texel == ToTexel(red)     ? 'R'
                      : texel == ToTexel(green) ? 'G'
                      : texel == ToTexel(blue)  ? 'B'
                      : texel == ToTexel(white) ? 'W'
                      : texel == ToTexel(black) ? '.'
                                                : '?';
        }
        return colors;
    }

    Ref<Camera> camera;
    std::shared_ptr<Texture> seen;
};

// Both squares lie at the same place, and each step uses a stronger rule to overturn the one
// before: tree, then depth, then order, then layer.
TEST_F(Drawing, LayerThenOrderThenDepthThenTreeDecideWhatLiesInFront)
{
    Picture &first = Square(red), &second = Square(blue);
    EXPECT_EQ(At({{0, 0}}), "B");
    // A smaller z is nearer to the camera, which beats coming later in the tree.
    first.object.SetPosition(Vec3(0, 0, -1));
    EXPECT_EQ(At({{0, 0}}), "R");
    second.order = 1;
    EXPECT_EQ(At({{0, 0}}), "B");
    // The first still has order 0 against 1, so it can win by its layer alone.
    first.sortingLayer = SortingLayer("UI");
    EXPECT_EQ(At({{0, 0}}), "R");
    second.sortingLayer = SortingLayer("TopLayer");
    EXPECT_EQ(At({{0, 0}}), "B");
    second.object.Hide();
    EXPECT_EQ(At({{0, 0}}), "R");
    EXPECT_THROW(SortingLayer("nowhere"), std::exception);
}

// Chance lays parts on squares: of each is seen exactly what no later one hides, and nothing twice.
TEST(CoversTest, WhatIsSeenIsWhatNothingHides)
{
    // A part starts at 12 at most and is at most 6 long, so it ends by 18. That is why the grid
    // below has side + 6 cells each way.
    constexpr int side = 12, count = 30;
    for (unsigned seed = 1; seed <= 50; ++seed)
    {
        SeedRandom(seed);
        Covers covers;
        covers.Begin(0.5f);
        std::vector<Covers::Part> parts;
        for (size_t i = 0; i < count; ++i)
        {
            Vec2 from(RandomInt(0, side), RandomInt(0, side));
            parts.emplace_back(from, from + Vec2(RandomInt(1, 6), RandomInt(1, 6)));
            // The index is the rank: a higher one lies in front. All parts go in before the first
            // question, because a later part can still hide an earlier one.
            covers.Add(parts.back(), i);
        }
        std::array<std::array<int, side + 6>, side + 6> seen{};
        // Counts for each cell how many of the returned pieces contain it.
        for (size_t i = 0; i < count; ++i)
            for (const Covers::Part& part : covers.SeenOf(parts[i], i))
                for (int y = int(part.from.y); y < int(part.to.y); ++y)
                    for (int x = int(part.from.x); x < int(part.to.x); ++x)
                        ++seen.at(size_t(y)).at(size_t(x));
        for (int y = 0; y < side + 6; ++y)
            for (int x = 0; x < side + 6; ++x)
            {
                // Corners are whole numbers, so the middle of a cell is never on an edge and the
                // strict comparisons are clear.
                Vec2 middle(float(x) + 0.5f, float(y) + 0.5f);
                bool isCovered = std::any_of(parts.begin(), parts.end(),
                                             [&](const Covers::Part& part) {
                                                 return glm::all(glm::lessThan(part.from, middle)) &&
                                                        glm::all(glm::lessThan(middle, part.to));
                                             });
                // A number is compared with a bool: a covered cell must count exactly 1 and a bare
                // one 0. A gap would give 0 and a double drawing 2.
                ASSERT_EQ(seen[size_t(y)][size_t(x)], isCovered) << "seed " << seed << " at " << x << ", " << y;
            }
    }
}

TEST(SortingLayers, OfAGameLieWhereItWantsThem)
{
    auto layer = [](const char* name) { return SortingLayer(name); };
    EXPECT_TRUE(layer("UI") < layer("OverTheButtons") && layer("OverTheButtons") < layer("UnderTheCloth") &&
                layer("UnderTheCloth") < layer("table"));
    EXPECT_EQ(layer("Default"), SortingLayer());
}

TEST_F(Drawing, AGroupIsDrawnAsOne)
{
    Object& plate = CreateObject("plate");
    // Red reaches from -1 to 1, green from -0.5 to 1.5 and blue from -2 to 0. So -0.5 tests red
    // against blue, 0.75 red against green, and 1.3 has green alone.
    Picture& food = Square(red, {0, 0, 0}, plate);
    food.order = 100;
    Square(green, {0.5f, 0, 0}, plate).order = 50;
    Picture& cover = Square(blue, {-1, 0, 0});
    cover.order = 10;
    EXPECT_EQ(At({{-0.5f, 0}, {0.75f, 0}}), "RR");
    // The group enters with order 0, below the blue 10, so blue now hides red at -0.5 although red
    // has 100. Inside the group 100 still beats 50.
    auto& group = plate.Add<SortingGroup>();
    EXPECT_EQ(At({{-0.5f, 0}, {0.75f, 0}, {1.3f, 0}}), "BRG");
    // One above the cover's 10 lifts the whole plate over it.
    group.order = 11;
    EXPECT_EQ(At({{-0.5f, 0}, {0.75f, 0}, {1.3f, 0}}), "RRG");
}

// It spares the work below it, but not the mask that things above it share with those.
TEST_F(Drawing, WhatFillsTheViewHidesAllBelowIt)
{
    // The hole reaches from -1 to 1. The green strip reaches from -4 to 4, so at 3 it is cut away
    // and the blue cover shows, while at 0 green passes through the hole.
    Hole(Vec3(0));
    Square(red).masking = Masking::Inside;
    Picture& cover = Square(blue);
    cover.sprite = Sprite::Named("common/white");
    cover.object.SetScale(1000);
    cover.order = 1;
    Picture& above = Square(green);
    above.object.SetScale({4, 1, 1});
    above.masking = Masking::Inside;
    above.order = 2;
    EXPECT_EQ(At({{0, 0}, {3, 0}}), "GB");
}

// Only what is seen around it is drawn of what lies below, and that is as it would be without.
TEST_F(Drawing, WhatCoversAPartChangesNothingBesideIt)
{
    Picture& below = Square(white);
    below.sprite = Sprite::Named("street/front-counter");
    // Uneven scales make edges fall between texels, where a piece drawn by itself could easily
    // come out different from the whole.
    below.object.SetScale({2.37f, 2.41f, 1});
    below.flipX = true;
    Square(green, {3, 3, 0}).object.SetAngle(30);
    Picture& cover = Square(red, {0.33f, -0.48f, 0});
    cover.sprite = Sprite::Named("common/white");
    cover.object.SetScale({35.3f, 43.7f, 1});
    auto cut = camera->TakePicture(400, 400);
    // Far outside the view, which ends at 5, so this mask cuts nothing that is seen. It only gives
    // the cover something to be outside of.
    Hole({0, 20, 0});
    cover.masking = Masking::Outside; // which may let something through, so all below is drawn
    auto whole = camera->TakePicture(400, 400);
    int red = 0, changed = 0;
    for (int y = 0; y < 400; ++y)
        for (int x = 0; x < 400; ++x)
        {
            Texel a = cut->At(x, y), b = whole->At(x, y);
            // The local count hides the colour of the same name, so the texel is spelled out here.
            red += a == Texel{255, 0, 0, 255};
            // Compares the strongest difference of the three channels and lets one step of
            // rounding pass.
            changed += std::max({std::abs(a.r - b.r), std::abs(a.g - b.g), std::abs(a.b - b.b)}) > 1;
        }
    // Of 160000 texels the cover must take a good part but not nearly everything, otherwise the
    // comparison would say little about what lies beside it.
    EXPECT_GT(red, 10000);
    EXPECT_LT(red, 90000);
    EXPECT_EQ(changed, 0);
}

// Its empty rims aren't drawn; turned over twice it is the same again.
TEST_F(Drawing, APictureMayHaveEmptyRims)
{
    Picture& picture = Square(white);
    picture.sprite = Sprite::Named("street/front-counter");
    Look();
    auto before = seen;
    // Two flips together are a half turn, and the angle of 180 turns it back, so the picture
    // should look as before.
    picture.flipX = picture.flipY = true;
    picture.object.SetAngle(180);
    Look();
    int drawn = 0, changed = 0;
    for (int y = 0; y < 100; ++y)
        for (int x = 0; x < 100; ++x)
        {
            // The corner texel stands for the background. Counting what differs from it makes sure
            // that something was drawn at all.
            drawn += before->At(x, y) != before->At(0, 0);
            changed += std::abs(before->At(x, y).r - seen->At(x, y).r) > 12;
        }
    EXPECT_GT(drawn, 200);
    EXPECT_EQ(changed, 0);
}

TEST_F(Drawing, MasksCutWithinTheirRangeAndAddUp)
{
    Picture& wide = Square(red);
    wide.object.SetScale({4, 1, 1}); // from -4 to 4
    const std::initializer_list<Vec2> places = {{-3, 0}, {-1.5f, 0}, {0, 0}, {3, 0}};
    // With no mask in the scene nothing is inside one, so the strip vanishes entirely.
    wide.masking = Masking::Inside;
    EXPECT_EQ(At(places), "....");
    // Cuts from -4 to -2, which holds the first place only. The one at 3 reaches from 2 to 4, and
    // the two add up.
    Mask& left = Hole({-3, 0, 0});
    EXPECT_EQ(At(places), "R...");
    Mask& right = Hole({3, 0, 0});
    EXPECT_EQ(At(places), "R..R");
    wide.masking = Masking::Outside;
    EXPECT_EQ(At(places), ".RR.");

    // A custom mask works on orders 5 to 9. The strip has order 0, so at 3 it is whole again.
    right.custom = true;
    right.fromOrder = 5;
    right.toOrder = 9;
    EXPECT_EQ(At(places), ".RRR");
    // Order 5 is the lower end of the range and counts as inside.
    wide.order = 5;
    EXPECT_EQ(At(places), ".RR.");
    // The custom range doesn't reach into the other layer, but the left mask has no range and goes
    // on cutting.
    wide.sortingLayer = SortingLayer("table");
    EXPECT_EQ(At(places), ".RRR");

    // One in a group cuts only that group.
    left.object.SetParent(CreateObject("group"));
    // The strip is still outside the group, so the left mask lets go of it too, until the strip
    // joins the group below.
    left.object.Parent()->Add<SortingGroup>();
    EXPECT_EQ(At(places), "RRRR");
    wide.object.SetParent(left.object.Parent());
    EXPECT_EQ(At(places), ".RRR");
}

TEST_F(Drawing, FillsFlipsAndStretches)
{
    auto quarters = std::make_shared<Texture>(20, 20);
    // Blocks are placed from the lower left corner, and the letters below follow the same order:
    // below left, below right, above left, above right.
    quarters->SetBlock(0, 0, 10, 10, std::vector<Texel>(100, ToTexel(red)));     // below left
    quarters->SetBlock(10, 0, 10, 10, std::vector<Texel>(100, ToTexel(green)));  // below right
    quarters->SetBlock(0, 10, 10, 10, std::vector<Texel>(100, ToTexel(blue)));   // above left
    quarters->SetBlock(10, 10, 10, 10, std::vector<Texel>(100, ToTexel(white))); // above right
    Picture& picture = Square(white);
    picture.sprite = Sprite::From(quarters, {0, 0, 20, 20});
    // Twenty texels are 0.2 units, so ten times that is two units and the places at 0.5 lie in the
    // middle of the quarters.
    picture.object.SetScale(10);
    const std::initializer_list<Vec2> corners = {{-0.5f, -0.5f}, {0.5f, -0.5f}, {-0.5f, 0.5f}, {0.5f, 0.5f}};
    EXPECT_EQ(At(corners), "RGBW");

    using From = Picture::FillFrom;
    picture.fill = 0.5f;
    // Half of the picture stays, on the side where filling begins. Clockwise begins at the top and
    // passes the right side first, hence the same two letters as from the right.
    for (auto [from, expected] : {std::pair(From::Left, "R.B."),
                                  {From::Right, ".G.W"},
                                  {From::Bottom, "RG.."},
                                  {From::Top, "..BW"},
                                  {From::Clockwise, ".G.W"}})
    {
        picture.fillFrom = from;
        EXPECT_EQ(At(corners), expected) << NameOf(from);
    }
    picture.fill = 1;
    picture.flipX = true;
    EXPECT_EQ(At(corners), "GRWB");
    // Each mirroring undoes the one before: the flip swaps the columns, the negative scale swaps
    // them back, and the half turn about the upright axis swaps them again. The picture is also
    // seen from behind.
    picture.object.SetScale({-10, 10, 1});
    EXPECT_EQ(At(corners), "RGBW");
    picture.object.SetAngles({0, 180, 0});
    EXPECT_EQ(At(corners), "GRWB");

    // On a widget the borders keep their size.
    Object& canvas = CreateObject("Canvas");
    canvas.Add<Canvas>();
    Object& panel = CreateObject("panel", canvas);
    // Adds a widget only if the panel has none yet, so there is just one.
    if (!panel.Get<Widget>())
        panel.Add<Widget>();
    panel.Get<Widget>()->SetSize({600, 600}); // 8 by 8 units
    auto& stretched = panel.Add<Picture>();
    stretched.sprite = picture.sprite;
    picture.object.Hide();
    RunFrame(1 / 60.f, false);
    // The panel ends at 4, so 4.2 is empty, and -0.3 is still left of the middle where red ends.
    EXPECT_EQ(At({{-3.9f, -3.9f}, {3.9f, 3.9f}, {4.2f, 0}, {-0.3f, -3.9f}}), "RW.R");
    stretched.borders = {0, 0, 5, 5};
    EXPECT_EQ(At({{-3.9f, -3.9f}, {3.97f, 3.97f}, {2.9f, -3.9f}}), "RWG");
}

TEST_F(Drawing, AWindowCutsAndAFadeThinsWhatLiesBelow)
{
    Object& canvas = CreateObject("Canvas");
    canvas.Add<Canvas>();
    Object& frame = CreateObject("frame", canvas);
    if (!frame.Get<Widget>())
        frame.Add<Widget>();
    frame.Get<Widget>()->SetSize({150, 150}); // 2 by 2 units
    RunFrame(1 / 60.f, false);
    Picture& inside = Square(red, Vec3(0), frame);
    inside.object.SetScale(600 / 10.f);
    // Where the picture has a widget, that gives the size: 600 is 8 units, enough to stick out of
    // the frame's 2.
    if (auto widget = inside.object.Get<Widget>())
        inside.object.SetScale(1), widget->SetSize({600, 600});
    EXPECT_EQ(At({{0, 0}, {2, 0}}), "RR");
    // The frame reaches to 1, so what the child shows at 2 is cut off.
    frame.Add<Window>();
    EXPECT_EQ(At({{0, 0}, {2, 0}}), "R.");
    frame.Add<Fade>().alpha = 0.5f;
    Look();
    // Half of 255 over black is 127.5.
    EXPECT_NEAR(seen->At(50, 50).r, 128, 1);
}

TEST_F(Drawing, CamerasChooseLayersAndDrawIntoTextures)
{
    Square(red, {-2, 0, 0});
    Square(green, {2, 0, 0}).object.layer = ObjectLayer("Item");
    EXPECT_EQ(At({{-2, 0}, {2, 0}}), "RG");
    camera->layers = {"Item"};
    EXPECT_EQ(At({{-2, 0}, {2, 0}}), ".G");
    camera->background = {0.2f, 0.4f, 0.6f, 0};
    // Half white over green: red and blue become 127.5, rounded to 128, and green stays 255. Place
    // 2 is texel 70.
    Square({1, 1, 1, 0.5f}, {2, 0, 0}).object.layer = ObjectLayer("Item");
    Look();
    EXPECT_EQ(seen->At(0, 0).a, 0); // a picture of the things alone
    EXPECT_EQ(seen->At(70, 50), (Texel{128, 255, 128, 255}));

    // What lies on a canvas counts as interface where it names nothing else, so a snapshot leaves it out.
    Object& canvas = CreateObject("Canvas");
    canvas.Add<Canvas>();
    Square(white, {0, 0, 0}, canvas);
    camera->layers = {"Item", "Default"};
    EXPECT_NE(At({{0, 0}}), "W");
    camera->layers = {"UI"};
    EXPECT_EQ(At({{0, 0}}), "W");
    Destroy(canvas);
    camera->layers = {"Item"};

    // What one camera sees is a picture for the other.
    SetScreenAspect(1);
    OpenWindow("", 100, 100, true);
    auto& second = CreateObject("second").Add<Camera>();
    second.layers = {"Item"};
    // With a target the second camera draws into this texture. It is 100 texels wide, so as a
    // sprite it is one unit and lies from -2.5 to -1.5.
    second.target = std::make_shared<Texture>(100, 100);
    Picture& screen = Square(white, {-2, 0, 0});
    screen.sprite = Sprite::From(second.target, {0, 0, 100, 100});
    screen.order = 1;
    // The first camera no longer sees the layer Item itself, so what it shows of that must come by
    // way of the texture.
    camera->layers = {"Default"};
    camera->background = black;
    RunFrame(1 / 60.f, true);
    // Drops the first letter and tests only -2.4, which is '?' because the half clear background
    // is none of the named colours.
    EXPECT_EQ(At({{-1.8f, 0}, {-2.4f, 0}}).substr(1), "?"); // the sky of the second
    Look();
    // Texel 32 is place -1.8, which is 0.2 right of the screen's middle. The screen shows ten
    // units in one, so that is place 2 for the second camera, where half white lies on green.
    EXPECT_EQ(seen->At(32, 50), (Texel{128, 255, 128, 255}));
    CloseWindow();
}

TEST_F(Drawing, ParticlesFlyAndAOneShotRemovesItself)
{
    auto& splash = CreateObject("splash").Add<Particles>();
    splash.playAtStart = false;
    splash.rate = 0;
    // Fifty at once and none later, without speed and larger than the step to the next place, so a
    // single look is enough to find them.
    splash.burst = 50;
    splash.speed = {0, 0};
    splash.size = {3, 3};
    splash.life = {0.5f, 0.5f};
    splash.color = green;
    splash.fade = false;
    splash.onceOnly = true;
    // The reference can be asked after the object is gone, which the plain variable above can't.
    Ref<Object> object = splash.object;
    RunFrame(1 / 60.f, false);
    ASSERT_TRUE(object); // waits until it has played
    splash.Play();
    splash.object.SetPosition(Vec3(2, 0, 0)); // placed right after it was made
    RunFrame(1 / 60.f, false);
    EXPECT_EQ(At({{0, 0}, {2, 0}}), ".G");
    // Forty frames are 0.67 seconds, longer than the life of 0.5, so the last particle is gone and
    // takes the object along.
    for (int i = 0; i < 40; ++i)
        RunFrame(1 / 60.f, false);
    EXPECT_FALSE(object);
}

TEST_F(Drawing, ParticlesOfAFigureOnACanvasAreAsLargeAsTheFigure)
{
    Object& canvas = CreateObject("Canvas");
    canvas.Add<Canvas>();
    Object& stand = CreateObject("stand", canvas);
    stand.Add<Stand>();
    auto& hearts = CreateObject("hearts", stand).Add<Particles>();
    hearts.rate = 0;
    hearts.burst = 1;
    hearts.speed = {0, 0};
    hearts.size = {3, 3};
    hearts.Play();
    RunFrame(1 / 60.f, false);
    // One particle that doesn't move, so the bounds are just its size of 3 times the scale it gets
    // from the figure.
    EXPECT_NEAR(hearts.Bounds().width, 3 * hearts.object.WorldScale().x, 0.01f);
}

TEST_F(Drawing, TextStaysInItsRectangleAndFindsItsLetters)
{
    Object& canvas = CreateObject("Canvas");
    canvas.Add<Canvas>();
    Object& object = CreateObject("text", canvas);
    if (!object.Get<Widget>())
        object.Add<Widget>();
    object.Get<Widget>()->SetSize({300, 75}); // 4 by 1 units
    auto& label = object.Add<Label>();
    label.fit = true;
    RunFrame(1 / 60.f, false);
    for (std::string text : {"Hello", "One long line of text that has to grow smaller", "こんにちは", "a\nb\nc\nd"})
    {
        label.text = text;
        Look();
        // Four by one units are texels 30 to 70 across and 45 to 55 up. One more is allowed below
        // and to the left for soft edges, and red up to 30 counts as dark.
        int inked = 0, outside = 0;
        for (int y = 0; y < 100; ++y)
            for (int x = 0; x < 100; ++x)
                if (seen->At(x, y).r > 30)
                    ++(x >= 29 && x <= 70 && y >= 44 && y <= 55 ? inked : outside);
        EXPECT_GT(inked, 5) << text;
        EXPECT_EQ(outside, 0) << text;
    }
}

TEST_F(Drawing, PicturesFromFilesKnowTheirSizeAndPivotAndComeBackAfterASceneChange)
{
    Sprite hand = Sprite::Named("common/hand");
    EXPECT_EQ(hand, Sprite::Named("common/hand"));
    EXPECT_EQ(hand.Name(), "hand");
    auto texels = hand.Texels2D();
    EXPECT_EQ(Vec2(texels->Width(), texels->Height()) / 100.f, hand.Size());
    // The hand brings a pivot of its own, while the apple below has it in the middle.
    EXPECT_NE(hand.Pivot(), hand.Size() / 2.f); // points with its finger
    EXPECT_EQ(Sprite::Named("pantry/apple").Pivot(), Sprite::Named("pantry/apple").Size() / 2.f);
    EXPECT_THROW(Sprite::Named("common/nothing"), std::exception);

    Picture& apple = Square(white);
    apple.sprite = Sprite::Named("pantry/apple");
    Look();
    auto before = std::as_const(*seen).Texels();
    EXPECT_NE(seen->At(50, 50), ToTexel(black));
    CloseWindow(); // all that was on the card is gone
    Look();
    EXPECT_EQ(std::as_const(*seen).Texels(), before);

    // Somebody paints on it.
    apple.sprite.Texels2D()->Texels().assign(size_t(texels->Width() * texels->Height()), Texel{});
    // The apple has been drawn before, so this shows that texels changed in place reach the next
    // picture.
    std::fill(apple.sprite.Texels2D()->Texels().begin(), apple.sprite.Texels2D()->Texels().end(), ToTexel(blue));
    EXPECT_EQ(At({{0, 0}}), "B");
}

TEST_F(Drawing, AShakerSmilesOnUpsideDown)
{
    Picture& salt = Square(white);
    const Sprite upright = Sprite::Named("common/shaker-salt"), over = Sprite::Named("common/shaker-salt-over");
    for (bool hangs : {false, true})
    {
        salt.object.SetAngle(hangs ? 160 : 20);
        salt.sprite = over;
        Look();
        auto turned = std::as_const(*seen).Texels();
        salt.sprite = upright;
        Look();
        // The two sprites must look alike at 160 degrees and different at 20: the upright one is
        // swapped for the other when it hangs over.
        EXPECT_EQ(std::as_const(*seen).Texels() == turned, hangs);
    }
}

TEST(Texture, BlocksAreClippedAndFilesKeepTexels)
{
    Texture texture(4, 3);
    const Texel a{10, 20, 30, 40}, b{200, 100, 50, 255};
    // Texels go row by row from below, so the last of the four lands on (0, 0) and the other three
    // fall outside.
    texture.SetBlock(-1, -1, 2, 2, {b, b, b, a}); // only its upper right corner lies inside
    EXPECT_EQ(texture.At(0, 0), a);
    EXPECT_EQ(texture.At(1, 0), Texel());
    texture.Set(3, 2, b);
    texture.Set(4, 2, a); // outside
    // Reading outside gives the nearest texel, here the corner (3, 2). Block, in contrast, fills
    // what lies outside with empty texels.
    EXPECT_EQ(texture.At(99, 99), b);
    EXPECT_EQ(texture.Block(3, 2, 2, 2), (std::vector<Texel>{b, {}, {}, {}}));
    EXPECT_TRUE(texture.Block(0, 0, -1, 5).empty());
    EXPECT_THROW(texture.SetBlock(0, 0, 2, 2, {a}), std::exception);
    // Values are clamped to 0 and 1 first, so 2 gives 255 and -1 gives 0. Then 127.5 becomes 128
    // and 1.5 becomes 2, both even.
    EXPECT_EQ(ToTexel({0.5f, 2, -1, 1.5f / 255}), (Texel{128, 255, 0, 2}));
    EXPECT_EQ(ToTexel({2.5f / 255, 0, 0, 0}).r, 2); // a half goes to the even neighbour

    Texture other(1, 1);
    // Decoding replaces size and texels alike: the 1 by 1 texture becomes 4 by 3, with its alpha
    // intact.
    ASSERT_TRUE(other.Decode(texture.AsPng()));
    EXPECT_EQ(std::as_const(other).Texels(), std::as_const(texture).Texels());
    Texture plain(16, 8, b);
    ASSERT_TRUE(other.Decode(plain.AsJpg()));
    EXPECT_EQ(other.Width(), 16);
    EXPECT_NEAR(other.At(8, 4).r, b.r, 4);
    EXPECT_FALSE(other.Decode({1, 2, 3}));
    auto cutJpg = plain.AsJpg();
    cutJpg.resize(cutJpg.size() - 20);
    EXPECT_FALSE(other.Decode(cutJpg));
    auto cut = plain.AsPng();
    cut.resize(cut.size() / 2);
    EXPECT_FALSE(other.Decode(cut));
    EXPECT_EQ(other.Width(), 16); // stays as it was
}

TEST(Texture, ScaledAndTurnedCopiesLookTheSame)
{
    const Texel red{200, 0, 0, 255}, clear{}, blue{0, 0, 200, 255};
    Texture texture(30, 20, clear);
    texture.SetBlock(0, 0, 15, 20, std::vector<Texel>(300, red));
    texture.Set(29, 0, blue);

    // Each small texel gathers 10 by 20 large ones. The middle one has 100 red of 200, so alpha
    // 128. The last has one blue of 200, so 255 / 200 gives 1. Colours are weighted by alpha, so
    // clear texels don't darken them.
    auto small = texture.Scaled(3, 1);
    EXPECT_EQ(std::as_const(*small).Texels().at(0), red);
    EXPECT_EQ(small->At(1, 0), (Texel{200, 0, 0, 128})) << "half clear, and no darker";
    EXPECT_EQ(small->At(2, 0), (Texel{0, 0, 200, 1})) << "every texel counts";
    auto large = small->Scaled(12, 4);
    EXPECT_EQ(large->At(0, 0), red);
    EXPECT_GT(large->At(4, 0).a, large->At(5, 0).a) << "without steps";
    EXPECT_TRUE(std::as_const(*texture.Scaled(0, 5)).Texels().empty());

    auto turned = texture.Turned();
    EXPECT_EQ(turned->Width(), 20);
    // A quarter turn counter-clockwise takes (x, y) to (19 - y, x), so the blue texel goes from
    // (29, 0) to (19, 29).
    EXPECT_EQ(turned->At(19, 29), blue);
    EXPECT_EQ(turned->At(0, 0), red);
    EXPECT_EQ(turned->At(0, 29), clear);
}
