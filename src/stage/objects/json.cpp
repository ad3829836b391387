/*
 * Parses JSON text with a limit on its nesting, either throwing on bad input or giving null
 * instead.
 */
#include "stage/json.h"

Json ParseCarefully(const std::string& text)
{
    constexpr int deepest = 8;
    return Json::parse(text,
                       [](int depth, Json::parse_event_t, Json&)
                       {
                           // Throwing here stops the parser midway; ParseKept() turns that into
                           // null too.
                           if (depth > deepest)
                               throw std::runtime_error("it is nested too deeply");
                           return true;
                       });
}

Json ParseKept(const std::string& text)
{
    try
    {
        return ParseCarefully(text);
    }
    catch (const std::exception&)
    {
        return nullptr;
    }
}
