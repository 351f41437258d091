/*
 * Carries the bodies of three battle calls: opening a stage, joining a battle, and reading a
 * battle as it stands. The classes hold data and no logic. The answers to opening and to joining
 * can both nest a whole QuestBattleGetInfoRes, so the user's record and the state of the battle
 * can come in one answer.
 */
using Duzoru.Data.Deck;
using Duzoru.Data.QuestBattle;
using Duzoru.Data.User;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.QuestBattle;

public sealed class QuestBattleInitializeStageReq : AppReqBase
{
    public int questStageMstId { get; set; }
    public int joinStatus { get; set; }
    public int deckDataId { get; set; }
}

public sealed class QuestBattleInitializeStageRes : AppResBase
{
    public int initializeStatus { get; set; }
    public DeckDataRecord? deckData { get; set; }
    public QuestBattleRoomValue? questRoomData { get; set; }
    public UserDataRecord? userData { get; set; }
    /// <summary>
    /// The same shape as the answer to QuestBattleGetInfoReq, so one reader can serve both. It is
    /// nullable, and so must be checked before use.
    /// </summary>
    public QuestBattleGetInfoRes? getInfoRes { get; set; }
}

public sealed class QuestBattleJoinStageReq : AppReqBase
{
    public int battleNum { get; set; }
    public int questDataId { get; set; }
    public int deckDataId { get; set; }
}

public sealed class QuestBattleJoinStageRes : AppResBase
{
    /// <summary>
    /// Read apart from the two records below, which can be null whatever this says.
    /// </summary>
    public bool success { get; set; }
    public UserDataRecord? userData { get; set; }
    public QuestBattleGetInfoRes? getInfoRes { get; set; }
}

/// <summary>
/// Has no fields of its own: what it sends comes from AppReqBase.
/// </summary>
public sealed class QuestBattleGetInfoReq : AppReqBase;

/// <summary>All of a battle as it stands.</summary>
public sealed class QuestBattleGetInfoRes : AppResBase
{
    public QuestBattleValue? questData { get; set; }
    public QuestBattleGeneralValue? general { get; set; }
    public QuestBattleGuildRecord[]? guild { get; set; }
    public QuestBattleMemberRecord[]? member { get; set; }
    public QuestBattleEnemyRewardRecord[]? enemyReward { get; set; }
    public QuestBattleCardRecord[]? card { get; set; }
    public QuestBattleAutoWordRecord[]? autoWord { get; set; }
    public QuestBattleBoostItemData[]? boostItemList { get; set; }
    public QuestBattleSituationTeamBurstValue? teamBurst { get; set; }
}
