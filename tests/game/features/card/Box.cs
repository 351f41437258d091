/*
 * Supplies the cards that the card tests sort, filter and pick from, with builders for single
 * cards and a short way to write a list of cards as text. Member and Material fill the records
 * behind a CardModel, and All uses them to cover the differences that the tests ask about. The
 * expected strings in those tests rest on these values, so changing or adding a card changes many
 * results.
 */
using Duzoru.Data.User;
using Duzoru.Model.Card;
using Duzoru.Model.User;

namespace Tests.Cards;

/// <summary>A dozen cards of all kinds, known by their ids.</summary>
static class Box
{
    public static readonly IReadOnlyList<CardModel> All =
    [
        // two copies of one card, the second with a limit broken
        Member(1, 100, member: 19, "か", team: 5, CardAttribute.Water, CardRoleType.Recovery, rare: 3),
        Member(2, 100, member: 19, "か", team: 5, CardAttribute.Water, CardRoleType.Recovery, rare: 3, limitBreaks: 1),
        Member(3, 110, member: 7, "か", team: 2, CardAttribute.Wind, CardRoleType.Attack, rare: 5, evolution: 1, voice: 1),
        Member(4, 120, member: 2, "は", team: 45, CardAttribute.Fire, CardRoleType.SupportBuff, rare: 1, level: 20),
        Member(5, 130, member: 3, "や〜", team: 1, CardAttribute.None, CardRoleType.SupportDebuff, rare: 4, limitBreaks: 4, voice: 2),
        Material(6, 900, CardType.MergMaterial, rare: 1),
        Material(7, 910, CardType.SkillMaterial, rare: 2, CardDetailType.QuestSkill),
        Material(8, 920, CardType.SellMaterial, rare: 4),
        Material(9, 930, CardType.LimitBreakMaterial, rare: 4),
    ];

    /// <summary>
    /// A favourite left at 0 stands for none chosen.
    /// </summary>
    public static UserModel Coach(int first = 0, int second = 0) =>
        new(new UserDataRecord { favoriteQiraMember1 = first, favoriteQiraMember2 = second }, null, null);

    public static string Ids(IEnumerable<CardModel> cards) => string.Join(' ', cards.Select(static card => card.CardDataId));

    /// <summary>
    /// Each broken limit adds 5 levels to the base of 20, so four of them reach the 40 of maxLv.
    /// Card 4 stands at level 20 of 20 and has thus nothing left to learn.
    /// </summary>
    public static CardModel Member(int id, int kind, int member, string row, int team, CardAttribute attribute, CardRoleType role, int rare,
        int evolution = 0, int limitBreaks = 0, int level = 1, int voice = 0) =>
        new(new() { cardDataId = id, level = level, maxLevel = 20 + 5 * limitBreaks, limitBreakCount = limitBreaks, createdTime = Day(id) },
            new()
            {
                id = kind, uid = kind, qira = member, type = (int)CardType.Weapon, atr = (int)attribute, role = (int)role,
                rare = rare, evoLv = evolution, maxLv = 40, voice = voice,
            },
            new() { qiraMemberMstId = member, name = $"メンバー{member}", consonantName = row, teamId = team },
            new() { teamId = team, name = "木 / 森" });

    /// <summary>
    /// Has no member or team record, so names that depend on one fall back to a dash or to the
    /// card's own name.
    /// </summary>
    public static CardModel Material(int id, int kind, CardType type, int rare, CardDetailType detail = CardDetailType.None) =>
        new(new() { cardDataId = id, level = 1, maxLevel = 1, createdTime = Day(id) },
            new() { id = kind, uid = kind, name = "素材", type = (int)type, detail = (int)detail, rare = rare, maxLv = 21 });

    /// <summary>
    /// The id serves as a day in January, so higher ids are newer cards, and an id outside 1 to 31
    /// throws.
    /// </summary>
    static DateTime Day(int day) => new(2030, 1, day);
}
