using Duzoru.Data.QuestBattle;

namespace Duzoru.Net.Socket.QuestBattle.Response;

/// <summary>The battle's heartbeat: how everything stands, and what those did whom the server plays. Travels packed.</summary>
public sealed class QuestBattleSystemScheduleInfoRes
{
    public QuestBattleSituationHistoryInfluenceData? questSituationHistory { get; set; }

    public QuestBattleUserActRes systemAiAct { get; set => field = value ?? new() { comboCount = -1 }; } = new() { comboCount = -1 };
    public QuestBattleTeamBurstHistoryRes teamBurstHistory { get; set => field = value ?? new(); } = new();
}

/// <summary>Acts, with a record for each effect on each receiver. Travels packed.</summary>
public sealed class QuestBattleUserActRes
{
    public QuestBattleUserActInfluenceData[] influence { get; set; } = [];
    public QuestBattleModeChangeMemberData[] modeChangeMember { get; set; } = [];

    /// <summary>The party's combo after these acts; -1 when it isn't told.</summary>
    public int comboCount { get; set; }
}

public sealed class QuestBattleTeamBurstHistoryRes
{
    public QuestBattleTeamBurstInfluenceData[] teamBurstInfluence { get; set; } = [];
}

// The others travel as JSON.

public sealed class QuestBattleJoinRoomMeRes
{
    public bool showEffect { get; set; }
    public QuestBattleJoinRoomMemberData? member { get; set; }
}

public sealed class QuestBattleJoinRoomMemberRes
{
    public bool showEffect { get; set; }
    public QuestBattleJoinRoomMemberData? member { get; set; }
    public QuestBattleAutoWordRecord[]? autoWord { get; set; }
}

public sealed class QuestBattleSharedFromUserRes
{
    public QuestBattleSharedFromUserRecord? user { get; set; }
}

public sealed class QuestBattleSystemBattleOuttimeRes
{
    public int status { get; set; }
}

public sealed class QuestBattleUserRetireRes
{
    public bool success { get; set; }
    public int userId { get; set; }
}

public sealed class QuestBattleQuestContinueRes
{
    public bool success { get; set; }
    public int userId { get; set; }
}

public sealed class QuestBattlePrepareTeamBurstRes
{
    public QuestBattlePrepareTeamBurstInfluenceData[] prepareTeamBurstInfluence { get; set => field = value ?? []; } = [];
}
