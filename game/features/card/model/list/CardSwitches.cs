using System.Globalization;
using Duzoru.Model.User;
using Zephan.Records;
using Kept = Duzoru.Data.Card.CardListSettingRecord;

namespace Duzoru.Model.Card;

/// <summary>
/// A row of switches in the filter or in the choice of proposed materials. Here stands all there is to know about each:
/// in which members of the stored setting its switches are kept, and which of them a card answers to. Sets of switches are
/// numbers with a bit for each, the first switch being the lowest.
/// </summary>
public sealed class CardSwitches
{
    readonly RecordMember[] members;
    readonly Func<CardModel, UserModel?, int> answers;

    CardSwitches(Func<CardModel, UserModel?, int> answers, params string[] members)
    {
        this.answers = answers;
        this.members = [.. members.Select(static name => RecordTable.Of(typeof(Kept))[name])];
    }

    public static IReadOnlyDictionary<CardRefineType, CardSwitches> Refine { get; } = new Dictionary<CardRefineType, CardSwitches>
    {
        [CardRefineType.Attribute] = new(static (card, _) => Nth((int)card.Attribute),
            nameof(Kept.isAttributeFire), nameof(Kept.isAttributeWater), nameof(Kept.isAttributeWind)),
        // supporters share one, whichever way they do it
        [CardRefineType.Role] = new(static (card, _) => Nth(Math.Min((int)card.RoleType, (int)CardRefineRole.Support)),
            nameof(Kept.isRoleAttack), nameof(Kept.isRoleRecovery), nameof(Kept.isRoleSupport)),
        [CardRefineType.Rarity] = new(static (card, _) => Nth(card.Rarity),
            nameof(Kept.isRarityOne), nameof(Kept.isRarityTwo), nameof(Kept.isRarityThree), nameof(Kept.isRarityFour),
            nameof(Kept.isRarityFive)),
        [CardRefineType.FavoriteMember] = new(Favourites,
            nameof(Kept.isFavoriteMemberFirst), nameof(Kept.isFavoriteMemberSecond), nameof(Kept.isFavoriteMemberThird)),
        [CardRefineType.Consonant] = new(Consonants,
            nameof(Kept.isConsonantA), nameof(Kept.isConsonantKa), nameof(Kept.isConsonantSa), nameof(Kept.isConsonantTa),
            nameof(Kept.isConsonantNa), nameof(Kept.isConsonantHa), nameof(Kept.isConsonantMa), nameof(Kept.isConsonantYa)),
        [CardRefineType.CardType] = new(Kinds,
            nameof(Kept.isCardTypeMember), nameof(Kept.isCardTypeMerge), nameof(Kept.isCardTypeSell), nameof(Kept.isCardTypeLimitBreak)),
        [CardRefineType.Voice] = new(static (card, _) => Nth(card.VoiceCount > 0 ? 1 : 2),
            nameof(Kept.isVoice), nameof(Kept.isNoVoice))
        { IsOffWhenFull = true },
        [CardRefineType.Team] = new(Teams,
            nameof(Kept.isTeamRowan), nameof(Kept.isTeamCedar), nameof(Kept.isTeamLinden), nameof(Kept.isTeamMaple),
            nameof(Kept.isTeamWillow)),
    };

    public static IReadOnlyDictionary<CardRecommendType, CardSwitches> Recommend { get; } = new Dictionary<CardRecommendType, CardSwitches>
    {
        [CardRecommendType.Member] = Rarities("Member", 3, static card => card.Type == CardType.Weapon),
        [CardRecommendType.Merge] = Rarities("Merge", 4, static card => card.Type == CardType.MergMaterial),
        [CardRecommendType.QuestSkill] = Rarities("QuestSkill", 4, static card => card.DetailType == CardDetailType.QuestSkill),
        [CardRecommendType.FrontSkill] = Rarities("FrontSkill", 4, static card => card.DetailType == CardDetailType.FrontSkill),
        [CardRecommendType.BackSkill] = Rarities("BackSkill", 4, static card => card.DetailType == CardDetailType.BackSkill),
        [CardRecommendType.AutoSkill] = Rarities("AutoSkill", 4, static card => card.DetailType == CardDetailType.AutoSkill),
    };

    /// <summary>All switches together leave out nothing, and count as none.</summary>
    bool IsOffWhenFull { get; init; }

    public int Read(Kept setting)
    {
        var set = 0;
        for (var i = 0; i < members.Length; i++)
            if (members[i].Get(setting) is true) set |= 1 << i;
        return set;
    }

    public void Write(Kept setting, int set)
    {
        for (var i = 0; i < members.Length; i++) members[i].Set(setting, (set >> i & 1) != 0);
    }

    public bool IsOn(int set) => set != 0 && !(IsOffWhenFull && set == (1 << members.Length) - 1);

    /// <summary>Whether a switch that the card answers to is among these.</summary>
    public bool Fits(int set, CardModel card, UserModel? user = null) => (set & answers(card, user)) != 0;

    /// <summary>The switch of that number alone, counted from 1.</summary>
    public static int Nth(int number) => number is > 0 and < 32 ? 1 << number - 1 : 0;

    /// <summary>One switch for each rarity of a kind, kept in isRecommendMergeRarity1 and so on.</summary>
    static CardSwitches Rarities(string kind, int highest, Func<CardModel, bool> isKind) => new(
        (card, _) => isKind(card) ? Nth(card.Rarity) : 0,
        [.. Enumerable.Range(1, highest).Select(rarity => $"isRecommend{kind}Rarity{rarity}")]);

    static int Favourites(CardModel card, UserModel? user)
    {
        if (user == null || card.QiraMemberMstId == 0) return 0;
        int[] favourites = [user.FavoriteQiraMember1, user.FavoriteQiraMember2, user.FavoriteQiraMember3];
        return Nth(1 + Array.IndexOf(favourites, card.QiraMemberMstId));
    }

    static int Consonants(CardModel card, UserModel? user) =>
        card.Type == CardType.Weapon ? Nth((int)CardListSettingModel.GetCardConsonant(card.QiraMemberConsonantName)) : 0;

    static int Kinds(CardModel card, UserModel? user) => Nth((int)(card.Type switch
    {
        CardType.Weapon => CardRefineCardType.Member,
        CardType.MergMaterial or CardType.SkillMaterial => CardRefineCardType.MergeMaterial,
        CardType.SellMaterial => CardRefineCardType.SellMaterial,
        CardType.LimitBreakMaterial => CardRefineCardType.LimitBreakMaterial,
        _ => CardRefineCardType.All,
    }));

    static int Teams(CardModel card, UserModel? user) => (card.QiraMemberMst?.teamId ?? 0).ToString(CultureInfo.InvariantCulture)
        .Aggregate(0, static (set, digit) => set | Nth(digit - '0'));
}
