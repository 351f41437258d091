using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestOutBattle;

// A battle that waits for fellow players, with its host.
public class UnitQuestStageListRecord : RecordBase
{
    public int battleNum { get; set; }
    public int questDataId { get; set; }
    public int questStageMstId { get; set; }
    public int userId { get; set; }
    public int characterMstId { get; set; }
    public string? name { get; set; }
    public int level { get; set; }
    public int jobRoleType { get; set; }
    public int joinNum { get; set; }
    public int remainTime { get; set; }
    public int clearCount { get; set; }
    public int questEventMstId { get; set; }
}

// Why the player may not join a battle.
public class InPossibleUnitQuestStageListRecord : RecordBase
{
    public int questDataId { get; set; }
    public int termsType1 { get; set; }
    public int termsType2 { get; set; }
    public int termsType3 { get; set; } // the stage to clear first, 0 for none
    public bool termsType3Flag { get; set; }
}

// How many players of each role are in a battle.
public class JobRoleTypeNumRecord : RecordBase
{
    public int questDataId { get; set; }
    public int attack { get; set; }
    public int buff { get; set; }
    public int recovery { get; set; }
}

public class JoinFriendRecord : RecordBase
{
    public int userId { get; set; }
    public string? name { get; set; }
    public int jobRoleType { get; set; }
    public int totalPower { get; set; }
}

// Who may join the player's battles.
public class QuestOutBattleValue : StoredValueBase
{
    public int joinStatus { get; set; }
}
