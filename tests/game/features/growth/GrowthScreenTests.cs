/*
 * Checks the warnings before a limit break or a merge, what counts as learned when a skill
 * changes, and the level gauge of the merge cut-in. The first three call controllers and values
 * directly, with cards made by Card. The gauge test needs a shell world, because filling runs over
 * frames.
 */
using Duzoru.Controller.Common;
using Duzoru.Data.Card;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Engine;
using Tests.Cards;

namespace Tests.Growth;

public sealed class GrowthScreenTests
{
    const string Excess = "限界突破上限を超えるカードを選択しています\n※限界突破は最大4回分のみ反映されます";

    /// <summary>
    /// A material brings one break plus those it has itself. 3 + 1 + 0 = 4 is still allowed, 3 + 1
    /// + 1 = 5 is too many. An evolved material has its own warning, and the two are joined by a
    /// line break and a mark.
    /// </summary>
    [Theory]
    [InlineData(3, 0, 0, null)]
    [InlineData(3, 1, 0, Excess)]
    [InlineData(0, 3, 1, "進化済みのカードが含まれています")]
    [InlineData(1, 3, 1, "進化済みのカードが含まれています\n※" + Excess)]
    public void A_limit_break_counts_what_its_material_brings(int broken, int brought, int evolution, string? warning) =>
        Assert.Equal(warning, LimitBreakController.Warning(Card(broken), [Card(brought, evolution)]));

    /// <summary>
    /// Level 1 is the level the card has already. One percent of experience, for the card or for
    /// its quest skill, is enough to silence the warning.
    /// </summary>
    [Fact]
    public void A_merge_warns_of_changing_nothing_only_when_no_figure_moves()
    {
        string? Warning(CardPreMergeData after) => CardMergeController.Warning(Card(), [Box.All[5]], after);
        Assert.Equal("\n強化してもステータスは変化しません", Warning(new() { level = 1 }));
        Assert.Null(Warning(new() { level = 1, afterExpPercent = 1 }));
        Assert.Null(Warning(new() { level = 1, questSkillExpPercent = 1 }));
    }

    /// <summary>
    /// With nothing before it the new skill itself is what was learned. With an old one in its
    /// place, Learned gives the old skill with its levels.
    /// </summary>
    [Fact]
    public void A_skill_in_an_empty_place_has_its_own_levels_and_one_that_follows_another_takes_those_along()
    {
        CardSkill old = new(new() { skillMstId = 1 }, 7, 20, 0), next = new(new() { skillMstId = 2 }, 1, 22, 0);
        Assert.Equal((next, old), (new SkillChange(default, next).Learned, new SkillChange(old, next).Learned));
    }

    [Fact]
    public void A_gauge_ends_on_its_level_however_slow_the_frames()
    {
        using var shell = new ShellWorld();
        var cutin = shell.Template("MergeCutin");
        var level = cutin.Find("Result/Level")!;
        // The level and the node above it must both be switched on before the frames run, or the
        // gauge wouldn't be updated.
        cutin.Active = level.Parent!.Active = true;
        var (gauge, hasEnded) = (level.Find("Gauge")!.Get<RunningGauge>()!, false);
        // From level 1 to 60 the fill passes many levels within a quarter of a second, so it may
        // not depend on one frame for each level.
        gauge.Prepare(new(1, 90), new(60, 10), highestLevel: 80);
        gauge.Fill(seconds: 0.25f, () => hasEnded = true);
        shell.Frames(10);
        Assert.Equal((true, "60"), (hasEnded, level.Find("After")!.Get<Text>()!.Content));
    }

    static CardModel Card(int limitBreaks = 0, int evolution = 0) =>
        Box.Member(1, 100, member: 19, "か", team: 5, CardAttribute.Water, CardRoleType.Recovery, rare: 3, evolution, limitBreaks);
}
