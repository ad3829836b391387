// What a feast is made of: data/cast/assets/feast.json.
#pragma once

#include "stage/assets.h"
#include "stage/component.h"
#include "stage/data-asset.h"
#include "toolkit/customers/enum.h"

namespace Common
{
class Customer;
class FeastShow;

class FeastPlan : public DataAsset
{
public:
    Sound cheer;
    std::vector<Sound> tunes;
    std::vector<std::string> dances; // states of the customer
    std::vector<Template<FeastShow>> shows;
    std::vector<Template<Customer>> friends; // who may look in

    DESCRIBED(FeastPlan, FIELDS(cheer, tunes, dances, shows, friends))
};

// Balloons, stars, friends ... around the customer. Its children stand at parts of the view: [-1, -1] is the lower left
// corner. What has no sorting layer of its own flies just behind all customers, so that nothing hides a happy face.
class FeastShow : public Component
{
public:
    void Begin(const FeastPlan& plan, Ref<Object> guest);

private:
    std::vector<Ref<Object>> seats; // below the view: friends rise from there
    float length = 6;

    void GoBehind(Ref<Object> guest); // and all others in view
    void LetFriendLookIn(Ref<Object> seat, const Template<Customer>& who);

    SCENE(FeastShow, FIELDS(seats, length))
};
} // namespace Common
