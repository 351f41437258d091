/*
 * Plays the lottery's steps while two callbacks share the variable part: the first names what is
 * on screen, the second uses that name to sort the frame's time. Loading frames feed the wait, and
 * frames of the draw and its cut-ins feed the evenness.
 */
using Duzoru.Controller.Common;
using Duzoru.Controller.Gacha;
using Duzoru.View.Gacha;
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Bench;

/// <summary>The lottery's top and a draw of ten in yardsticks, how evenly the draw runs, and how long the player waits for it.</summary>
static class LotteryBench
{
    const string Top = "top (allowed 4)", CutIn = "cut-in (allowed 3)", Draw = "draw, but for cut-ins", Loading = "loading a draw";

    public static async Task<int> Run()
    {
        var (wait, played) = (new FrameSpan(), new List<double>());
        string? part = null;
        var exitCode = await ScreenBench.Run(["bench/steps/lottery.steps"], () => part = PartNow(), milliseconds =>
        {
            wait.Watch(part == Loading);
            if (part is CutIn or Draw) played.Add(milliseconds);
        });
        // Average throws on an empty list, hence NaN when no draw was seen. A slowest frame of 30
        // ms over a mean of 12 ms gives 2.5.
        var unevenness = played.Count == 0 ? double.NaN : played.Max() / played.Average();
        Console.WriteLine(FormattableString.Invariant($"slowest frame of the draw: {unevenness:F1} means (allowed 3)"));
        TownBench.Tell("from the execute button to the prompt", wait.First, allowed: 1500);
        return exitCode;
    }

    /// <summary>
    /// Loading spans two controllers: the top while it is drawing, and the animation until its
    /// all-screen button exists.
    /// </summary>
    static string? PartNow() => BaseController.Instance switch
    {
        GachaEventController top => top.IsDrawing ? Loading : Top,
        GachaAnimationController when World.Current.Find<GachaAnimationAllScreenButton>() == null => Loading,
        GachaAnimationController => World.Current.Find<GachaAnimationView>()!.Animator.State().Name
            is CutinMultiAnimatorStateName or CutinMultiLoopAnimatorStateName ? CutIn : Draw,
        _ => null,
    };
}
