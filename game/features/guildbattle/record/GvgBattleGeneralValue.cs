/*
 * Keeps the settings of the battle as a whole in one stored value: its times, server and room ids,
 * skill point amounts, and the names of its backgrounds and music.
 */
using LumoCommon.Core.Local;
using SQLite;
using Zephan.Records;

namespace Duzoru.Data.GvgBattle;

[Dump]
public class GvgBattleGeneralValue : StoredValueBase
{
    public DateTime time { get; set; }
    public int revision { get; set; }
    public DateTime startTime { get; set; }
    public DateTime timeLimit { get; set; }
    public int siegeTimeLength { get; set; }
    public string? reflectorServerId { get; set; }
    public string? roomId { get; set; }
    public int rightAnswerRecoverSp { get; set; }
    public int wrongAnswerRecoverSp { get; set; }
    public int chargeUsedSp { get; set; }
    public int eventType { get; set; }
    public bool isNotificationSended { get; set; }
    public string? backgroundAssetBundleName { get; set; }
    public string? backgroundRevivalAssetBundleName { get; set; }
    public string? bgmCueSheetName { get; set; }
    public string? bgmFieldCueName { get; set; }
    public string? bgmBattleBeforeStartCueName { get; set; }
    public string? bgmBattleEndSoonCueName { get; set; }

    /// <summary>
    /// Another name for the same flag. Ignore keeps SQLite from giving it a column of its own.
    /// </summary>
    [Ignore] public bool IsNotificationSended { get => isNotificationSended; set => isNotificationSended = value; }

    /// <summary>
    /// Names only the time, so a situation leaves the other settings as they were loaded.
    /// </summary>
    public void LoadSituation(GvgBattleSituationGeneralData? situation) => this.Take(situation, nameof(time));
}
