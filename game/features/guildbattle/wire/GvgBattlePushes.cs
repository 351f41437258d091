using Duzoru.Data.GvgBattle;

namespace Duzoru.Net.Socket.GvgBattle.Response;

/// <summary>The battle's heartbeat: how everything stands, and what those did whom the server plays. Travels packed.</summary>
public sealed class GvgBattleSystemScheduleInfoRes
{
    public GvgBattleSituationHistoryInfluenceData? gvgSituationHistory { get; set; }

    /// <summary>The arts that have taken effect in this second.</summary>
    public GvgBattleStartArtData artHistory { get; set => field = value ?? new(); } = new();

    public GvgBattleUserActRes systemAiAct { get; set => field = value ?? new(); } = new();
}

/// <summary>Acts, with a record for each effect on each receiver. Travels packed.</summary>
public sealed class GvgBattleUserActRes
{
    // the wire allows absent entries in a list; no listener has a use for them
    public GvgBattleUserActInfluenceData[] influence { get; set => field = [.. value.Where(record => record != null)]; } = [];

    /// <summary>The acting guild's combo afterwards.</summary>
    public int comboCount { get; set; }
}

/// <summary>Somebody calls an art. Travels packed.</summary>
public sealed class GvgBattleArtPrepareRes
{
    public GvgBattleArtInfluenceData[] artInfluence { get; set => field = [.. value.Where(record => record != null)]; } = [];
}

// The others travel as JSON.

public sealed class GvgBattleJoinRoomMeRes
{
    public int userId { get; set; }
    public bool showEffect { get; set; }
}

public sealed class GvgBattleJoinRoomMemberRes
{
    public int userId { get; set; }
    public bool showEffect { get; set; }
}

public sealed class GvgBattleExitRoomMeRes
{
    public bool isSuccess { get; set; }
    public int userId { get; set; }
}

public sealed class GvgBattleSequenceChangeRes
{
    public GvgBattleChangePartyInfluenceData[] changePartyInfluence { get; set => field = value ?? []; } = [];
}

public sealed class GvgBattleSystemBattleOuttimeRes
{
    /// <summary>A <see cref="GvgBattleSystemBattleOuttimeStatus"/>.</summary>
    public int status { get; set; }
}

public sealed class GvgBattleSharedFromUserRes
{
    public GvgBattleSharedFromUserRecord? user { get; set; }
}
