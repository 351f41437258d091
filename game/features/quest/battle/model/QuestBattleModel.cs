/*
 * Presents the state of the running battle from two stored values, one for the quest and one for
 * the clock, rooms and treasure. The repository takes both from QuestBattleDataManager, and the
 * factory makes a model of them or, if either is missing, logs a warning and returns null. The
 * model copies nothing: its properties read the values on each call, so a push loaded into the
 * same objects shows at once.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Engine;
using Zephan;

namespace Duzoru.Model.QuestBattle;

/// <summary>How far the battle has come.</summary>
public sealed class QuestBattleModel(QuestBattleValue quest, QuestBattleGeneralValue general)
{
    public int QuestDataId => quest.questDataId;
    public int QuestStageMstId => quest.questStageMstId;
    public int CurrentWaveNum => quest.currentWaveNum;
    public int CurrentWaveMstId => quest.currentQuestWaveMstId;
    public int TotalWaveNum => quest.totalWaveNum;
    /// <summary>
    /// The cast does not check the number; one without a named status makes the status tests below
    /// false.
    /// </summary>
    public QuestBattleStatus BattleStatus => (QuestBattleStatus)quest.battleStatus;
    public QuestBattleResultType Result => (QuestBattleResultType)quest.result;
    public int Clear => general.clear;
    public int TeamBurstGauge => quest.teamBurstGauge;

    /// <summary>The server's clock at the latest push.</summary>
    public DateTime Time => general.time;
    public DateTime StartTime => general.startTime;
    public DateTime EndTime => general.endTime;
    /// <summary>
    /// Counted from the server's stamp, not a running clock, so it stands still until a new time is
    /// loaded. With Time 12:00:30 and EndTime 12:05:00 it is 4:30, and it turns negative once Time
    /// is past EndTime.
    /// </summary>
    public TimeSpan RemainTime => EndTime - Time;

    public string? ReflectorServerId => general.reflectorServerId;
    public string? RoomId => general.roomId;
    public int ChatRoomId => quest.chatRoomId;

    public int GainGoldTreasureNum => general.gainGoldTreasureNum;
    public int GainSilverTreasureNum => general.gainSilverTreasureNum;
    public int GainBronzeTreasureNum => general.gainBronzeTreasureNum;

    [Spare] public bool IsBeforeStart => Time < StartTime;
    public bool IsBossWave => TotalWaveNum == CurrentWaveNum;
    [Spare] public bool IsWaveClear => BattleStatus == QuestBattleStatus.WaveClear;
    public bool IsStageFinished => BattleStatus == QuestBattleStatus.StageFinished;
    /// <summary>
    /// The result counts once the stage is finished, so of IsWin, IsLose and IsOuttime at most one
    /// is true, and none during play.
    /// </summary>
    public bool IsWin => IsStageFinished && Result == QuestBattleResultType.Win;
    public bool IsLose => IsStageFinished && Result == QuestBattleResultType.Lose;
    public bool IsOuttime => IsStageFinished && Result == QuestBattleResultType.Outtime;
}

public sealed class QuestBattleModelFactory : ZephanSingleton<QuestBattleModelFactory>
{
    public QuestBattleModel? Create(QuestBattleValue? quest, QuestBattleGeneralValue? general)
    {
        // Half a battle is not shown: one value without the other is treated as no battle.
        if (quest != null && general != null) return new(quest, general);
        Log.Warning("QuestBattleValue or QuestBattleGeneralValue may be null");
        return null;
    }
}

public sealed class QuestBattleModelRepository : ZephanSingleton<QuestBattleModelRepository>
{
    /// <summary>Nothing while there is no snapshot.</summary>
    public QuestBattleModel? FindCurrent() =>
        QuestBattleModelFactory.Instance.Create(QuestBattleDataManager.Instance.QuestBattle,
            QuestBattleDataManager.Instance.QuestBattleGeneral);
}
