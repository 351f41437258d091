/*
 * Exposes columns of a card's master row and two level limits, without keeping copies.
 */
namespace Duzoru.Model.Card;

public sealed partial class CardMstModel
{
    public CardDetailType CardDetailType => card.DetailType;
    public int AddAttackValue => cardMstRecord.addAtk;
    public int AddDefenceValue => cardMstRecord.addDef;
    public int FrontSkillMstId => cardMstRecord.front;
    public int BackSkillMstId => cardMstRecord.back;
    public int AutoSkillMstId => cardMstRecord.auto;
    public int QuestSkillMstId => cardMstRecord.quest;
    public string? ResourceName => cardMstRecord.img;
    public string? AssetBundleName => cardMstRecord.asset;

    /// <summary>
    /// Passes a limit break count of 0, so this is the limit for a card that hasn't been broken
    /// yet.
    /// </summary>
    public int GetCardMaxLevelDetail() => card.LevelByLimitBreakCount(0);
    public int GetCardMaxSkillLevel() => MaxSkillLevel;
}
