/*
 * Answers questions about the player's deck from the current snapshot. Each query builds its
 * models anew through the factory, which joins a card's record with its card and skill masters.
 * The models write to the shared records, so a card that was played or drawn shows its new status
 * in the next query.
 */
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Duzoru.Model.QiraMember;
using LumoCommon.Core.Local;
using Zephan;
using AttributeType = Duzoru.Config.Battle.BattleConfig.AttributeType;

namespace Duzoru.Model.QuestBattle;

public sealed class QuestBattleCardModelRepository : ZephanSingleton<QuestBattleCardModelRepository>
{
    /// <summary>
    /// No snapshot means no cards. Two queries give different objects for the same card, so compare
    /// cards by id and not by reference.
    /// </summary>
    static IEnumerable<QuestBattleCardModel> Cards =>
        (QuestBattleDataManager.Instance.QuestBattleCard ?? []).Select(QuestBattleCardModelFactory.Instance.Create);

    public QuestBattleCardModel? FindById(int id) => Cards.FirstOrDefault(card => card.CardDataId == id);

    public List<QuestBattleCardModel> FindByStatus(StatusType type) => [.. Cards.Where(card => card.Status == type)];

    public List<QuestBattleCardModel> FindByAll() => [.. Cards];

    /// <summary>With <see cref="StatusType.SubActive"/>, the card that is drawn next.</summary>
    public QuestBattleCardModel? FindLeastViewSequenceByStatusType(StatusType type) => FindByStatus(type).MinBy(card => card.ViewSequence);

    public int GetCardCountByAttribute(AttributeType attributeType) => Cards.Count(card => card.Attribute == (int)attributeType);

    public int GetCardCountByStatusType(StatusType statusType) => Cards.Count(card => card.Status == statusType);

    /// <summary>The id of a pair of teams has a digit for each, and its cards count for both.</summary>
    public int GetCountByAttributeAndTeamType(AttributeType attributeType, QiraTeamId teamId) =>
        Cards.Count(card => card.Attribute == (int)attributeType && Includes((int)card.TeamId, (int)teamId));

    /// <summary>
    /// A pair is split into its digits: 12 matches team 1, team 2 and 12 itself, while 3 matches
    /// only 3.
    /// </summary>
    static bool Includes(int teams, int team) => teams == team || teams > 10 && (teams / 10 == team || teams % 10 == team);
}

public sealed class QuestBattleCardModelFactory : ZephanSingleton<QuestBattleCardModelFactory>
{
    readonly RowIndex<CardMstRecord> cards = new(row => row.id);
    readonly RowIndex<SkillMstRecord> skills = new(row => row.skillMstId);

    public QuestBattleCardModel Create(QuestBattleCardRecord card)
    {
        // An unknown card or skill gets a blank master, so the card still counts in the deck, with
        // an empty name. The skill is found through the card master, not through the battle
        // record.
        var master = cards.Find(card.cardMstId) ?? new();
        return new(card, master, skills.Find(master.quest) ?? new());
    }
}
