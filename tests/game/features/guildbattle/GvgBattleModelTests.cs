/*
 * Checks three calculations of a guild battle: the cost of a card while an art runs, the siege
 * mode as each guild sees it, and the choice of quiz questions. The first two build models from
 * records alone, the first under a stopped clock. The third needs a game world, because the
 * repository reads its questions from the local database.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Model.GvgBattle;
using Duzoru.Model.Quiz;
using LumoCommon.Core.Local;
using static Duzoru.Data.GvgBattle.GvgBattleSiegeMode;

namespace Tests.Features.GuildBattle;

public class GvgBattleModelTests
{
    static readonly DateTime Noon = new(2030, 1, 1, 12, 0, 0);

    /// <summary>
    /// The card costs 10 and has attribute 1. 300 per mille off gives 7, and 250 leaves 7.5,
    /// rounded up to 8. 950 would leave 0.5, but the cost is expected to stop at 2. Attribute 0
    /// fits this card too, 3 doesn't, and an art that starts in a second has no effect yet.
    /// </summary>
    [Theory]
    [InlineData(300, 0, -1, 7, true)]
    [InlineData(250, 1, 0, 8, true)]
    [InlineData(950, 0, -1, 2, true)]
    [InlineData(300, 3, -1, 10, false)]
    [InlineData(300, 0, 1, 10, false)]
    public void A_running_art_lowers_the_cost_of_cards_of_its_attribute(int perMille, int attribute, int startsIn, int cost, bool isLowered)
    {
        using var clock = new StoppedClock(Noon);
        var row = new ArtMstRecord
        {
            durationEffectType = (int)DurationEffectType.DecreaseSp, durationEffectValue = perMille, durationEffectAttribute = attribute,
        };
        var running = new GvgBattleArtRecord { artMstId = 1, startTime = Noon.AddSeconds(startsIn), endTime = Noon.AddSeconds(30) };
        var card = new GvgBattleCardModel(new(), new() { atr = 1 }, new() { sp = 10 });
        card.GetActuallySp(new(null, row, running, null), out var sp, out var lowered);
        Assert.Equal((cost, isLowered), (sp, lowered));
    }

    /// <summary>
    /// The siege record names guild 1, which makes it the attacker. Normal modes read the same for
    /// both, but a siege told to the attacker is recovery for the defender, and the other way round
    /// the attacker still sees a siege.
    /// </summary>
    [Theory]
    [InlineData(Field, Field, Field)]
    [InlineData(TransitionOffensive, TransitionOffensive, TransitionDefensive)]
    [InlineData(Siege, Siege, Recovery)]
    [InlineData(Recovery, Siege, Recovery)]
    [InlineData(TransitionNormal, TransitionNormal, TransitionNormal)]
    public void One_mode_means_another_to_each_guild_and_only_the_defender_has_a_statue(
        GvgBattleSiegeMode told, GvgBattleSiegeMode ofAttacker, GvgBattleSiegeMode ofDefender)
    {
        var (battle, siege) = (new GvgBattleValue { siegeMode = (int)told }, new GvgBattleSiegeValue { guildDataId = 1, hp = 50 });
        // The attacker is given 7 statue HP on purpose and must still report 0. The defender reads
        // 50 from the siege record.
        var attacker = new GvgBattleGuildModel(new() { guildDataId = 1 }, null, battle, siege) { SiegeHp = 7 };
        var defender = new GvgBattleGuildModel(new() { guildDataId = 2 }, null, battle, siege);
        Assert.Equal((ofAttacker, 0, ofDefender, 50), (attacker.SiegeMode, attacker.SiegeHp, defender.SiegeMode, defender.SiegeHp));
    }

    [Fact]
    public void No_question_comes_twice_in_a_row_nor_one_about_somebody_who_has_left()
    {
        using var world = new GameWorld();
        Rdb.Instance.LocalInsertData(new QuizMstRecord { quizMstId = 1, difficulty = 1 });
        // The question is about member 99, whom this test doesn't add. It must not come up by
        // difficulty, but the other finder still returns it.
        Rdb.Instance.LocalInsertData(new QuizMstRecord { quizMstId = 2, difficulty = 1, qiraMemberMstId = 99, resourceName = "0000" });
        var quizzes = QuizModelRepository.Instance;
        Assert.Equal(1, quizzes.FindByDifficultyRandom(1, before: 0)?.quizMstId);
        // Question 1 was the last one and no other fits, so the result is null rather than a
        // repetition.
        Assert.Null(quizzes.FindByDifficultyRandom(1, before: 1));
        Assert.Equal(2, quizzes.FindByNonRelationQiraMember(before: 0)?.quizMstId);
    }
}
