/*
 * Gathers kinds of things into bit sets, from code or scene data, and looks up those of an item.
 */
#include "games/park/attachable.h"

using namespace Yumvale::Park;

namespace Yumvale::Park
{
SCENE_TYPE(Attachable)

ObjectTypes::ObjectTypes(std::initializer_list<OBJECTTYPE> types)
{
    for (OBJECTTYPE type : types)
        Add(type);
}

ObjectTypes TypesOf(const Object& item)
{
    Ref<Attachable> attachable = item.Get<Attachable>();
    return attachable ? attachable->toyType : ObjectTypes();
}
} // namespace Yumvale::Park

void FieldKind<ObjectTypes>::Read(ObjectTypes& types, const Json& json, const FieldReader& reader)
{
    std::vector<OBJECTTYPE> listed;
    ReadField(listed, json, reader);
    // Emptied first, so the listed kinds replace the earlier ones instead of joining them.
    types = {};
    for (OBJECTTYPE type : listed)
        types.Add(type);
}
