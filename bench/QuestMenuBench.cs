/*
 * Runs each call in the table against a veteran's server and tells its mean time, with 5 allowed
 * for each. The calls go through the call book with JSON wishes, so reading the wish is part of
 * the time.
 */
using System.Text.Json;
using Server;
using static Bench.TownBench;

namespace Bench;

// What the calls of the quest menu cost the server. The screens are measured by `screen tests/journeys/steps/quest-menu-rooms.steps`.
static class QuestMenuBench
{
    /// <summary>
    /// The serializer skips public fields unless told otherwise, and minds case: "questAreaMstId"
    /// would miss a member that starts with a capital.
    /// </summary>
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true, PropertyNameCaseInsensitive = true };

    static readonly (string Name, string Wish)[] Calls =
    [
        ("get_quest_top", "{}"),
        ("get_area_map", "{}"),
        ("get_event_quest", "{}"),
        ("get_stage_list", """{"questAreaMstId":4}"""),
        ("get_stage_data", """{"questStageMstId":20}"""),
        ("get_unit_quest_list", """{"joinStatus":1}"""),
        ("get_friend_list", "{}"),
    ];

    public static Task Run() => With(AccountKind.Veteran, server =>
    {
        foreach (var (name, json) in Calls)
        {
            var answer = CallBook.For("/api/quest/" + name, server.Options)!;
            Tell(name, Mean(server, saved: false, call => answer.Run(call, wish => JsonSerializer.Deserialize(json, wish, Fields))), 5);
        }
    });
}
