namespace Duzoru.Data.QuestBattle;

// One effect of one action: who did what to whom.
[Dump]
public class QuestBattleUserActInfluenceData
{
    public int questHistoryId { get; set; }
    public int actionUserId { get; set; }
    public int actionGuildDataId { get; set; }
    public int actionAddTeamBurstPoint { get; set; }
    public int receivedUserId { get; set; }
    public int receivedGuildDataId { get; set; }
    public int receivedAddTeamBurstPoint { get; set; }
    public int actionType { get; set; } // 0 default, 1 normal attack, 5 skill
    public int usedSp { get; set; }
    public int cardMstId { get; set; }
    public int skillMstId { get; set; }
    public int modeChange { get; set; }
    public int killed { get; set; }
    public bool isSpecialEffect { get; set; }
    public int actionFlag { get; set; } // 1 damage, 2 recovery, 3 attack buff, 4 defence buff
    public int actionValue { get; set; }
    public int beforeHp { get; set; }
}
