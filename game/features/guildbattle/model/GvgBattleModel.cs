/*
 * Shows the battle's fixed values and the server's last tick as one read-only model. It joins two
 * records that GvgBattleDataManager holds, gvgBattle and gvgBattleGeneral, and copies neither:
 * each property reads through to the record when asked. The repository builds a new model on each
 * call, so one that is kept goes on reading its old pair after the manager has taken in others.
 * Ask the repository again for the present state.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Model.GvgBattle;

/// <summary>The battle as a whole.</summary>
public sealed class GvgBattleModel(GvgBattleValue gvg, GvgBattleGeneralValue general)
{
    const int KestraBattle = 2;

    static readonly TimeSpan LastSpurt = TimeSpan.FromMinutes(3);

    public int GvgDataId => gvg.gvgDataId;
    [Spare] public int GvgRule => gvg.gvgRule;
    public int BattleNum => gvg.battleNum;
    [Spare] public int Revision => general.revision;
    public int OwnGuildDataId => gvg.ownGuildDataId;
    public int EnemyGuildDataId => gvg.enemyGuildDataId;
    public string RoomId => general.roomId ?? "";
    public string ReflectorServerId => general.reflectorServerId ?? "";

    /// <summary>The server's clock at its last tick.</summary>
    public DateTime Time => general.time;

    public DateTime StartTime => general.startTime;
    public DateTime TimeLimit => general.timeLimit;
    /// <summary>
    /// Measured by the clock of the last tick, not the device's, so it turns true only when a tick
    /// brings a later time. Equal times count as started.
    /// </summary>
    public bool IsGvgStarted => StartTime <= Time;
    /// <summary>
    /// True with 2:59 left and false with 3:01. It stays true past the limit, where the difference
    /// is negative, so it doesn't tell that the battle still runs.
    /// </summary>
    public bool IsLastSpurt => TimeLimit - Time <= LastSpurt;
    public bool IsGvgFinished => gvg.isGvgFinished;

    [Spare] public bool IsSiegeMode => Mode is GvgBattleSiegeMode.Siege or GvgBattleSiegeMode.Recovery;
    [Spare] public bool IsTransitionToSiegeMode => Mode is GvgBattleSiegeMode.TransitionOffensive or GvgBattleSiegeMode.TransitionDefensive;
    [Spare] public bool IsTransitionToFieldMode => Mode == GvgBattleSiegeMode.TransitionNormal;

    /// <summary>Seconds.</summary>
    public int SiegeTimeLength => general.siegeTimeLength;

    [Spare] public int ReloadDeckSp => general.chargeUsedSp;
    public int RightAnswerRecoverSp => general.rightAnswerRecoverSp;
    public int WrongAnswerRecoverSp => general.wrongAnswerRecoverSp;
    public bool IsNotificationSended => general.isNotificationSended;

    public int EventType => general.eventType;
    public int GvgEventMstId => gvg.gvgEventMstId;
    public bool IsShowGuildYaleBonus => GvgEventMstId > 0;

    /// <summary>
    /// The name is taken from the enum member, so renaming the member also changes which scene is
    /// asked for.
    /// </summary>
    public string StageSceneName => EventType == KestraBattle ? nameof(SceneType.GvgBattleStageKestra) : nameof(SceneType.GvgBattleStage);
    public string BackgroundAssetBundleName => general.backgroundAssetBundleName ?? "";
    public string BackgroundRevivalAssetBundleName => general.backgroundRevivalAssetBundleName ?? "";
    public string BgmCueSheetName => general.bgmCueSheetName ?? "";
    [Spare] public string BgmFieldCueName => general.bgmFieldCueName ?? "";
    [Spare] public string BgmBattleBeforeStartCueName => general.bgmBattleBeforeStartCueName ?? "";
    [Spare] public string BgmBattleEndSoonCueName => general.bgmBattleEndSoonCueName ?? "";

    /// <summary>
    /// The raw mode, the same for both guilds. GvgBattleGuildModel.SiegeMode turns it into what one
    /// side sees.
    /// </summary>
    GvgBattleSiegeMode Mode => (GvgBattleSiegeMode)gvg.siegeMode;
}

public sealed class GvgBattleModelFactory : ZephanSingleton<GvgBattleModelFactory>
{
    public GvgBattleModel Create(GvgBattleValue gvg, GvgBattleGeneralValue general) => new(gvg, general);
}

public sealed class GvgBattleModelRepository : ZephanSingleton<GvgBattleModelRepository>
{
    /// <summary>
    /// Null until both records are there, and GvgBattleNow.CurrentBattle throws on that null.
    /// </summary>
    public GvgBattleModel? FindCurrent() => GvgBattleDataManager.Instance is { gvgBattle: { } gvg, gvgBattleGeneral: { } general }
        ? GvgBattleModelFactory.Instance.Create(gvg, general)
        : null;
}
