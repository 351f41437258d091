/*
 * Times seven quest calls on a veteran's server, then plays the menu's steps. On each frame one
 * callback does two jobs: it feeds two spans that watch the way into the stage list, and it names
 * the part of the menu the frame belongs to.
 */
using System.Text.Json;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestMenu;
using Duzoru.View.Common;
using Server;
using static Bench.TownBench;

namespace Bench;

/// <summary>What the calls of the quest menu cost the server, then its lists in yardsticks and the wait for a stage list.</summary>
static class QuestMenuBench
{
    /// <summary>
    /// Lets the JSON of the calls fill public fields as well as properties, whatever the case of
    /// their names.
    /// </summary>
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true, PropertyNameCaseInsensitive = true };

    /// <summary>
    /// Wish is the request as JSON; it becomes an object once the call has told its request type.
    /// </summary>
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

    public static async Task<int> Run()
    {
        await MeasureCalls();
        var (wait, masked) = (new FrameSpan(), new FrameSpan());
        var exitCode = await ScreenBench.Run(["bench/steps/quest-menu.steps"], () =>
        {
            // a scene is there once the last has faded out, and takes taps once the mask is down
            var scene = BaseController.Instance;
            // The mask is looked at on the stage list and nowhere else, as the left side is tested
            // first. This span lasts as long as the mask reports loading, the next one as long as
            // its icon does.
            wait.Watch(scene is QuestMenuStageSelectController && EventMask.Instance!.IsLoading());
            masked.Watch(scene is QuestMenuStageSelectController && EventMask.Instance!.LoadingIcon.IsLoading);
            // The case with the coach popup has to stand before the plain stage list, which would
            // otherwise take its frames.
            return scene switch
            {
                QuestMenuWorldSelectController => "maps (allowed 3)",
                QuestMenuStageSelectController when scene.IsActivePopupInPopupList("CoachSelectPopup") => "ten coaches (allowed 3)",
                QuestMenuStageSelectController => "stages (allowed 3)",
                _ => null,
            };
        });
        Tell("from an area to its stages, beyond the fades", wait.First, allowed: 300);
        Tell("of that, until the list takes taps and the loading sign begins to fade", masked.First, allowed: 300);
        return exitCode;
    }

    static Task MeasureCalls() => With(AccountKind.Veteran, server =>
    {
        foreach (var (name, json) in Calls)
        {
            var answer = CallBook.For("/api/quest/" + name, server.Options)!;
            // Reading the JSON happens inside the timed call, so its small cost is part of the
            // mean.
            Tell(name, Mean(server, saved: false, call => answer.Run(call, wish => JsonSerializer.Deserialize(json, wish, Fields))), 5);
        }
    });
}
