/*
 * Carries one number, usedSp, for a reload of the deck.
 */
namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleReloadDeckInfoData
{
    public int usedSp { get; set; }
}
