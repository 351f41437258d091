/*
 * Shows one battle of the day in its slot. Init writes the number and the times for every battle,
 * stops there if no match was made, and otherwise goes on to the result mark, the buttons, the
 * enemy, the row and, in an event, the points. ChangeResultDisplay turns the slot between its two
 * faces and can be called at any time, as it reads nothing that Init has set.
 */
using System.Globalization;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.GvgOutBattle;
using Duzoru.Data.GvgOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgOutBattle;

/// <summary>One of the day's two battles: when, against whom, in which row, and how it ended.</summary>
public sealed class GvgOutBattleTopDetailPartsView : Component
{
    /// <summary>
    /// The numbers have to match partySequence, which Init casts to this type. A value other than 1
    /// or 2 leaves the text and colour of the row as they were.
    /// </summary>
    public enum Position { Front = 1, Back = 2 }

    static readonly Color FrontColor = Color.Parse("#f5266e"), BackColor = Color.Parse("#004be5");

    [Authored] Text matchDetailTitleText = null!;
    [Authored] Text matchDetailTimeText = null!;
    [Authored] Text enemyGuildText = null!;
    [Authored] Text playerPositionText = null!;
    [Authored] Node resultObj = null!, resultLoseObj = null!, resultDrawObj = null!;
    /// <summary>Stands in for the mark until there is a result.</summary>
    [Authored] Node noMatchObj = null!;
    [Authored] Node matchDetailDataParts = null!;
    [Authored] Node noMatchingObj = null!;
    [Authored] TransitionSceneButtonWithValue matchDetailButton = null!;
    [Authored] TransitionEnemyGuildButton enemyGuildButton = null!;

    // the two faces of the slot
    [Authored] Node[] detailParts = [], pointParts = [];
    [Authored] Text gvgBattleEventWinPointText = null!;
    [Authored] Text gvgBattleEventPointText = null!;

    public void Init(GvgScheduleRecord gvgSchedule, BattleHistory? battleHistory, int battleNum)
    {
        var battle = gvgSchedule;
        matchDetailTitleText.Content = $"第{battleNum}試合";
        // The invariant culture keeps the colon in the times, as in 19:00〜19:30.
        matchDetailTimeText.Content =
            string.Create(CultureInfo.InvariantCulture, $"{battle.battleStartTime:HH:mm}〜{battle.battleEndTime:HH:mm}");
        // Side A is the player's own guild; without its name the battle counts as not matched.
        var isMatched = battle.guildDataNameA != null;
        matchDetailDataParts.Active = isMatched;
        noMatchingObj.Active = !isMatched;
        // Shown both when there is no match and when a matched battle hasn't ended.
        noMatchObj.Active = !isMatched || !battle.isEndBattle;
        if (!isMatched) return;

        // Seen from side A: 1200 against 900 picks resultObj, 900 against 1200 resultLoseObj, and
        // equal points resultDrawObj. Only the picked mark is touched, and it stays off until the
        // battle has ended, so the other two have to be inactive from the start.
        var lead = battle.totalGuildPointA.CompareTo(battle.totalGuildPointB);
        (lead > 0 ? resultObj : lead < 0 ? resultLoseObj : resultDrawObj).Active = battle.isEndBattle;
        // The result page can't be opened before the battle has ended, though its data is set
        // below in either case.
        matchDetailButton.Get<Button>()!.Interactable = battle.isEndBattle;
        matchDetailButton.SetData(new GvgOutBattleResultController.InitialData(battle.gvgDataId, battleNum));
        if (enemyGuildText.IsGiven(battle.guildDataNameB != null)) enemyGuildText.SetLine(battle.guildDataNameB);
        enemyGuildButton.SetData(battle.guildDataIdB, battle.isDeletedEnemyGuild);
        (playerPositionText.Content, playerPositionText.Color) = (Position)battle.partySequence switch
        {
            Position.Front => ("前衛", FrontColor),
            Position.Back => ("後衛", BackColor),
            _ => (playerPositionText.Content, playerPositionText.Color),
        };
        // Outside an event, or when the history is shorter than the schedule, the two event texts
        // stay as they are.
        if (battleHistory == null) return;
        gvgBattleEventWinPointText.Content = battleHistory.winPoint.Grouped();
        // These points arrive as text, unlike winPoint, hence the different formatter; null is
        // shown as "0".
        gvgBattleEventPointText.Content = GvgBattleEventConfig.StringFormatComma(battleHistory.point ?? "0");
    }

    /// <summary>
    /// Both lists are set on each call, so the slot doesn't depend on the face it had before. For a
    /// node in both lists the second loop decides.
    /// </summary>
    public void ChangeResultDisplay(GvgOutBattleTopController.DisplayType displayType)
    {
        foreach (var part in detailParts) part.Active = displayType == GvgOutBattleTopController.DisplayType.Detail;
        foreach (var part in pointParts) part.Active = displayType == GvgOutBattleTopController.DisplayType.Point;
    }
}
