using System.Globalization;
using Duzoru.Data.Card;
using Duzoru.Model.User;
using Zephan.Records;
using Kept = Duzoru.Data.Card.CardListSettingRecord;

namespace Duzoru.Model.Card;

/// <summary>What a list can be filtered by.</summary>
public enum CardRefineType { Attribute = 1, Role = 2, Rarity = 3, FavoriteMember = 4, Consonant = 5, CardType = 6, Voice = 7, Team = 8 }

/// <summary>What may be proposed as material.</summary>
public enum CardRecommendType { Member = 1, Merge = 2, QuestSkill = 3, FrontSkill = 4, BackSkill = 5, AutoSkill = 6 }

/// <summary>
/// A row of switches in the filter or in the choice of proposed materials. Here stands all there is to know about each:
/// in which members of the stored setting its switches are kept, and which of them a card answers to. Sets of switches are
/// numbers with a bit for each, the first switch being the lowest.
/// </summary>
public sealed class CardSwitches
{
    static readonly string[] consonants = ["あ", "か", "さ", "た", "な", "は", "ま", "や〜"];

    readonly RecordMember[] members;
    readonly Func<CardModel, UserModel?, int> answers;

    CardSwitches(Func<CardModel, UserModel?, int> answers, params string[] members)
    {
        this.answers = answers;
        this.members = [.. members.Select(static name => RecordTable.Of(typeof(CardListSettingRecord))[name])];
    }

    public static IReadOnlyDictionary<CardRefineType, CardSwitches> Refine { get; } = new Dictionary<CardRefineType, CardSwitches>
    {
        [CardRefineType.Attribute] = new(static (card, _) => Nth((int)card.Attribute), nameof(Kept.isAttributeFire), nameof(Kept.isAttributeWater), nameof(Kept.isAttributeWind)),
        // supporters share one, whichever way they do it
        [CardRefineType.Role] = new(static (card, _) => Nth(Math.Min((int)card.RoleType, 3)), nameof(Kept.isRoleAttack), nameof(Kept.isRoleRecovery), nameof(Kept.isRoleSupport)),
        [CardRefineType.Rarity] = new(static (card, _) => Nth(card.Rarity),
            nameof(Kept.isRarityOne), nameof(Kept.isRarityTwo), nameof(Kept.isRarityThree), nameof(Kept.isRarityFour), nameof(Kept.isRarityFive)),
        [CardRefineType.FavoriteMember] = new(Favourites, nameof(Kept.isFavoriteMemberFirst), nameof(Kept.isFavoriteMemberSecond), nameof(Kept.isFavoriteMemberThird)),
        [CardRefineType.Consonant] = new(static (card, _) => card.Type == CardType.Weapon ? Nth(1 + Array.IndexOf(consonants, card.QiraMemberConsonantName)) : 0,
            nameof(Kept.isConsonantA), nameof(Kept.isConsonantKa), nameof(Kept.isConsonantSa), nameof(Kept.isConsonantTa),
            nameof(Kept.isConsonantNa), nameof(Kept.isConsonantHa), nameof(Kept.isConsonantMa), nameof(Kept.isConsonantYa)),
        [CardRefineType.CardType] = new(static (card, _) => card.Type switch
        {
            CardType.Weapon => 1,
            CardType.MergMaterial or CardType.SkillMaterial => 2,
            CardType.SellMaterial => 4,
            CardType.LimitBreakMaterial => 8,
            _ => 0,
        }, nameof(Kept.isCardTypeMember), nameof(Kept.isCardTypeMerge), nameof(Kept.isCardTypeSell), nameof(Kept.isCardTypeLimitBreak)),
        [CardRefineType.Voice] = new(static (card, _) => card.VoiceCount > 0 ? 1 : 2, nameof(Kept.isVoice), nameof(Kept.isNoVoice)) { IsOffWhenFull = true },
        [CardRefineType.Team] = new(Teams, nameof(Kept.isTeamRowan), nameof(Kept.isTeamCedar), nameof(Kept.isTeamLinden), nameof(Kept.isTeamMaple), nameof(Kept.isTeamWillow)),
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

    public int Read(CardListSettingRecord setting)
    {
        var set = 0;
        for (var i = 0; i < members.Length; i++)
            if (members[i].Get(setting) is true) set |= 1 << i;
        return set;
    }

    public void Write(CardListSettingRecord setting, int set)
    {
        for (var i = 0; i < members.Length; i++) members[i].Set(setting, (set >> i & 1) != 0);
    }

    public bool IsOn(CardListSettingRecord setting) => Read(setting) is not 0 and var set && !(IsOffWhenFull && set == (1 << members.Length) - 1);

    /// <summary>Whether a switch that the card answers to is on.</summary>
    public bool Fits(CardListSettingRecord setting, CardModel card, UserModel? user = null) => (Read(setting) & answers(card, user)) != 0;

    /// <summary>One switch for each rarity of a kind, kept in isRecommendMergeRarity1 and so on.</summary>
    static CardSwitches Rarities(string kind, int highest, Func<CardModel, bool> isKind) => new((card, _) => isKind(card) ? Nth(card.Rarity) : 0,
        [.. Enumerable.Range(1, highest).Select(rarity => $"isRecommend{kind}Rarity{rarity}")]);

    static int Favourites(CardModel card, UserModel? user)
    {
        if (user == null || card.QiraMemberMstId == 0) return 0;
        int[] favourites = [user.FavoriteQiraMember1, user.FavoriteQiraMember2, user.FavoriteQiraMember3];
        return Nth(1 + Array.IndexOf(favourites, card.QiraMemberMstId));
    }

    static int Teams(CardModel card, UserModel? user) =>
        (card.QiraMemberMst?.teamId ?? 0).ToString(CultureInfo.InvariantCulture).Aggregate(0, static (set, digit) => set | Nth(digit - '0'));

    static int Nth(int number) => number is > 0 and < 32 ? 1 << number - 1 : 0;
}
