/*
 * Draws ten cards and taps at random intervals while the animation runs. Tap finds the button and,
 * on the way, hooks Note to the animator, which writes down the number of the current card
 * whenever one of two states is entered. The list has to read 1 to 10 in order.
 */
using Duzoru.View.Gacha;
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;

namespace Tests;

/// <summary>A tap jumps within the draw's graph, and a card that passed two of its ends, or none, would be shown for another.</summary>
[Collection(nameof(Watched))]
public class LotteryTapTests
{
    const string Steps = """
        tap Buttons/Ten
        wait scene GachaTimesResult within 120
        """;

    readonly List<int> passed = [];
    GachaAnimationView? stage;
    double firstTap = -1, lastTap;

    [Theory]
    [InlineData(1, 1), InlineData(15, 15), InlineData(2, 70)]
    public async Task However_the_player_taps_each_card_is_shown_once(int fewestFrames, int mostFrames)
    {
        var (whim, nextTap) = (new Random(1), 0L);
        await Watched.Play("--show GachaGallery", Steps, world =>
        {
            // The next tap is put off only if this one found a button. Next leaves out its upper
            // bound, hence the 1: from 15 to 15 gives 15 frames each time.
            if (world.Frame >= nextTap && Tap(world)) nextTap = world.Frame + whim.Next(fewestFrames, mostFrames + 1);
        });

        Assert.Equal(Enumerable.Range(1, 10), passed);
        // four taps a second are no hurry
        if (mostFrames <= 15) Assert.InRange(lastTap - firstTap, 0, 15);
    }

    bool Tap(World world)
    {
        // Note is added only when the stage is first found, else cards would be noted twice.
        if (stage == null && (stage = world.Find<GachaAnimationView>()) != null) stage.Animator.Entered.Add(Note);
        var top = world.Find<GachaAnimationAllScreenAfterStartButton>()?.Node ?? world.Find<GachaAnimationAllScreenButton>()?.Node;
        if (top == null || !stage!.Animator.Enabled) return false;
        (firstTap, lastTap) = (firstTap < 0 ? world.Now : firstTap, world.Now);
        world.Pointer.Tap(top);
        return true;
    }

    void Note(StateInfo state)
    {
        if (state.Name is CardFlipAnimatorStateName or CutinMultiLoopAnimatorStateName) passed.Add(stage!.CurrentCardCount);
    }
}
