/*
 * Checks how card lists are ordered, filtered and narrowed to the cards fit for a purpose, and how
 * each list's settings are stored. Nearly all expectations are ids from Box.All written as text,
 * so they need its values at hand. Setting turns a string of property names into a filter. A
 * setting keeps its switches twice, in the record and in dictionaries that the filter reads, and
 * the copying between them is under test as well.
 */
using Duzoru.Data.Card;
using Duzoru.Model.Card;
using static Duzoru.ControllerExtension.Card.CardListControllerExtension;

namespace Tests.Cards;

public class CardListTests
{
    [Theory]
    [InlineData(CardSortingType.AvailableTime, CardOrderType.Descending, "9 8 7 6 5 4 3 2 1")]
    // equals in the order of their kinds, and copies as they came
    [InlineData(CardSortingType.Rarity, CardOrderType.Ascending, "4 6 7 1 2 5 8 9 3")]
    // the whole list turned round, equals too
    [InlineData(CardSortingType.Rarity, CardOrderType.Descending, "3 9 8 5 2 1 7 6 4")]
    [InlineData((CardSortingType)7, CardOrderType.Ascending, "1 2 3 4 5 6 7 8 9")]
    public void Cards_stand_in_order(CardSortingType by, CardOrderType order, string expected) =>
        Assert.Equal(expected, Box.Ids(CardLineup.Sort(Box.All, by, order)));

    /// <summary>
    /// Id 99 isn't in the box and is passed over; the cards that weren't chosen keep their order.
    /// </summary>
    [Fact]
    public void Chosen_cards_come_first_as_they_were_chosen() =>
        Assert.Equal("7 2 1 3 4 5 6 8 9", Box.Ids(CardLineup.ChosenFirst(Box.All, [7, 99, 2])));

    /// <summary>
    /// Switches within a group widen the choice, and groups narrow each other: rarity three or five
    /// gives 1, 2 and 3, of which only 3 is of wind. A switch that nobody can meet, such as a third
    /// favourite that isn't set, gives an empty list and isn't ignored.
    /// </summary>
    [Theory]
    [InlineData("nothing is on", "", "1 2 3 4 5 6 7 8 9")]
    [InlineData("an attribute leaves out cards without one", "isAttributeWater isAttributeFire", "1 2 4")]
    [InlineData("both ways of supporting", "isRoleSupport", "4 5")]
    [InlineData("all groups count", "isRarityThree isRarityFive isAttributeWind", "3")]
    [InlineData("a row of names", "isConsonantKa", "1 2 3")]
    [InlineData("the last row of names", "isConsonantYa", "5")]
    [InlineData("skill materials count as merge materials", "isCardTypeMerge", "6 7")]
    [InlineData("with a voice", "isVoice", "3 5")]
    [InlineData("with a voice or without", "isVoice isNoVoice", "1 2 3 4 5 6 7 8 9")]
    [InlineData("a member of two teams", "isTeamMaple", "4")]
    [InlineData("the second of her teams", "isTeamWillow", "1 2 4")]
    [InlineData("the favourite", "isFavoriteMemberFirst", "1 2")]
    [InlineData("nobody is the third favourite", "isFavoriteMemberThird", "")]
    public void Cards_are_filtered(string why, string switches, string expected)
    {
        var setting = Setting(switches);
        Assert.True(expected == Box.Ids(Box.All.Where(card => setting.IsRefined(card, Box.Coach(first: 19, second: 3)))), why);
        // Asking for cards with and without a voice excludes nothing, so it counts as no filter.
        Assert.Equal(switches is not ("" or "isVoice isNoVoice"), setting.IsRefineOn);
    }

    /// <summary>
    /// Here the kinds add up instead of narrowing each other, but rarity and kind must both fit:
    /// card 7 is a quest skill material of rarity 2, so neither switch of the last row finds it.
    /// </summary>
    [Theory]
    [InlineData("isRecommendMemberRarity1", "4")]
    [InlineData("isRecommendMergeRarity1 isRecommendQuestSkillRarity2", "6 7")]
    [InlineData("isRecommendQuestSkillRarity1 isRecommendFrontSkillRarity2", "")]
    public void Kinds_of_material_are_proposed(string switches, string expected) =>
        Assert.Equal(expected, Box.Ids(Box.All.Where(Setting(switches).IsRecommended)));

    [Fact]
    public void The_filter_follows_a_stored_switch_when_it_is_told_to_and_spares_pinned_cards()
    {
        var setting = Setting("");
        setting.IsRarityFive = true;
        Assert.False(setting.IsOnRefineRarity());
        setting.SetDictionary();
        // Cards 7 and 2 stay although their rarity isn't five, and the repeated 7 appears once.
        // Card 3 is the only one that passes the filter.
        Assert.Equal("7 2 3", Box.Ids(CardLineup.PinnedFirst(Box.All, [7, 2, 7], setting, Box.Coach())));
    }

    [Fact]
    public void Each_way_of_growing_takes_its_own_cards()
    {
        Assert.Equal("1 2 3 4 5", Box.Ids(RefineDeckCard(Box.All)));
        // the fourth has nothing left to learn
        Assert.Equal("1 2 3 5", Box.Ids(RefineMergeBaseCard(Box.All)));
        // The 1 is the id of the card to be strengthened, which can't be its own material;
        // materials for sale and for breaking limits are left out too.
        Assert.Equal("2 3 4 5 6 7", Box.Ids(RefineMergeMaterialCard(Box.All, 1)));
        // Card 3 is missing because it has evolved already.
        Assert.Equal("1 2 4 5", Box.Ids(RefineEvolutionBaseCard(Box.All)));
        // copies of each other; one whose first rarity there is a material for; but none with all limits broken
        Assert.Equal("1 2 3", Box.Ids(RefineLimitBreakBaseCard(Box.All)));
        Assert.Equal("2", Box.Ids(RefineLimitBreakMaterialCard(Box.All, Box.All[0])));
        // Card 3 has rarity 5 after one evolution, so its first rarity was 4, the same as that of
        // material 9.
        Assert.Equal("9", Box.Ids(RefineLimitBreakMaterialCard(Box.All, Box.All[2])));
    }

    [Fact]
    public void Each_list_remembers_its_arrangement()
    {
        using var world = new GameWorld();
        var settings = CardListSettingModelRepository.Instance;
        var sale = settings.GetByCardListSettingMstId(CardListSettingMstId.Sale, initRefine: false);
        Assert.Equal((CardSortingType.AvailableTime, CardOrderType.Descending, false, true),
            (sale.SortingType, sale.SortingOrderType, sale.IsRefineOn, sale.Record.isRecommendMemberRarity1));

        (sale.SortingType, sale.InfoType) = (CardSortingType.Cost, CardInfoType.QuestSkill);
        sale.IsRarityTypeDic[CardRefineRarity.One] = sale.IsRarityTypeDic[CardRefineRarity.Five] = true;
        sale.IsRecommendAutoSkillDic[CardRecommendAutoSkill.Four] = true;
        // Copies the dictionaries into the record, the opposite way to SetDictionary. Without it
        // the switches set above wouldn't be in the record that is stored next.
        sale.KeepDictionary();
        settings.SetCardListSettingModel(sale);
        var again = settings.GetByCardListSettingMstId(CardListSettingMstId.Sale, initRefine: false).Record;
        Assert.True(again is { isRarityOne: true, isRarityTwo: false, isRarityFive: true, isRecommendAutoSkillRarity4: true });
        Assert.False(settings.GetByCardListSettingMstId(CardListSettingMstId.Deck, initRefine: false).IsRefineOn);

        // initRefine clears the filter and the proposals but leaves the order and the displayed
        // information as stored.
        var fresh = settings.GetByCardListSettingMstId(CardListSettingMstId.Sale, initRefine: true);
        Assert.Equal((CardSortingType.Cost, CardInfoType.QuestSkill, false, false),
            (fresh.SortingType, fresh.InfoType, fresh.IsRefineOn, fresh.Record.isRecommendAutoSkillRarity4));
    }

    static CardListSettingModel Setting(string switches)
    {
        var record = new CardListSettingRecord { isRecommendData = true };
        // An empty string yields no names. A misspelt one finds no property and throws, so a
        // typing error can't pass as a switch that is off.
        foreach (var name in switches.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            typeof(CardListSettingRecord).GetProperty(name)!.SetValue(record, true);
        return new(record);
    }
}
