/*
 * Checks what a card model works out from its records: level limits, strength, whether it has
 * learned all, and the names it shows. Most tests hand the records over directly; the last one
 * fills the database tables and lets the repository join them.
 */
using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using LumoCommon.Core.Local;

namespace Tests.Cards;

public class CardModelTests
{
    [Fact]
    public void Levels_and_strengths_follow_from_the_broken_limits()
    {
        var card = new CardModel(new() { level = 42, maxLevel = 45, limitBreakCount = 1 },
            new() { maxLv = 60, maxAtk = 5000, addAtk = 50 });
        // A limit is worth 5 levels, so 45 with one broken means 40 with none and 60 with all
        // four.
        Assert.Equal((40, 60), (card.LevelByLimitBreakCount(0), card.LevelByLimitBreakCount(4)));
        Assert.Equal((false, true), (card.IsMaxLevel(false), card.IsMaxLevel(isConsiderationLimitBreak: true)));
        // Each level short of 60 costs addAtk: 5000 - 15 * 50 = 4250 at 45, and 5000 - 20 * 50 =
        // 4000 at 40.
        Assert.Equal((4250, 4000), (card.MaxAttackBasedOnLimitBreak(false), card.MaxAttackBasedOnLimitBreak(isMemberLibraly: true)));
    }

    [Fact]
    public void A_card_has_learned_all_when_its_level_and_the_skills_that_it_has_are_at_their_ends()
    {
        // The back skill is at 0 of 10 but has no skill record, so it doesn't count. The card
        // reads this same record later, which lets the test raise the quest skill afterwards.
        var data = new CardDataRecord { level = 20, maxLevel = 20, questSkillLevel = 9, questSkillMaxLevel = 10, backSkillMaxLevel = 10 };
        var card = new CardModel(data, new(), questSkillMstRecord: new());
        Assert.False(card.IsMaxStatus());
        data.questSkillLevel = 10;
        Assert.True(card.IsMaxStatus());
    }

    [Fact]
    public void Names_come_from_the_member_or_else_from_the_card()
    {
        var (member, material) = (Box.All[3], Box.All[5]);
        Assert.Equal(("メンバー2", "木\n森"), (member.CardName, member.BreakTeam));
        // Team 45 is read digit by digit, as teams 4 and 5.
        Assert.Equal((true, true, false), (member.IsTeam(4), member.IsTeam(5), member.IsTeam(6)));
        Assert.Equal(("素材", "-", "-", ""), (material.CardName, material.QiraMemberName, material.BreakTeam, material.SeriesName));
    }

    [Fact]
    public void Cards_are_joined_with_their_rows_and_unknown_ones_left_out()
    {
        using var world = new GameWorld();
        Rdb.Instance.Replace(new CardMstRecord[] { new() { id = 5, qira = 19, series = 2, quest = 7 }, new() { id = 6, qira = 99 } });
        Rdb.Instance.Replace(new QiraMemberMstRecord[] { new() { qiraMemberMstId = 19, name = "しずく", teamId = 5 } });
        Rdb.Instance.Replace(new QiraTeamMstRecord[] { new() { teamId = 5, name = "Willow" } });
        Rdb.Instance.Replace(new SkillMstRecord[] { new() { skillMstId = 7, name = "しずくの歌" } });
        // The null and the unknown 404 drop out, while 6 stays although its member has no row.
        var cards = CardModelRepository.Instance.GetCardModelList(
            [new CardDataRecord { cardMstId = 5 }, null, new() { cardMstId = 404 }, new() { cardMstId = 6 }]);
        Assert.Equal([5, 6], cards.Select(static card => card.CardMstId));
        Assert.Equal(("しずく", "Willow", "しずくの歌", "なし", ""),
            (cards[0].CardName, cards[0].BreakTeam, cards[0].QuestSkill.Name, cards[0].FrontSkill.Name, cards[0].SeriesName));
        Assert.Equal("-", cards[1].BreakTeam);

        // a table that changed is looked through again
        Rdb.Instance.Replace(new CardMstRecord[] { new() { id = 404 } });
        // Replace swaps the whole table, so card 5 is gone and an earlier lookup must not be
        // reused.
        Assert.Null(CardModelRepository.Instance.GetCardModel(5));
        Assert.NotNull(CardModelRepository.Instance.GetCardModel(404));
    }
}
