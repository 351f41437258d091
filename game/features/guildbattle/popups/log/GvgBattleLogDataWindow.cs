/*
 * Fills one row of the log from a history record, with a background colour that tells the player's
 * guild from the enemy.
 */
using System.Globalization;
using Duzoru.Data.GvgOutBattle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>One entry of the log.</summary>
public sealed class GvgBattleLogDataWindow : Component
{
    [Authored] Text timerText = null!, playerNameText = null!, logText = null!;
    [Authored] Image logDataWindow = null!;
    [Authored] Color ownColor, enemyColor;

    public void Init(GvgBattleHistoryRecord data)
    {
        // A record with userId 0 gets no row, and the node is gone when Init returns.
        if (data.userId == 0)
        {
            Node.DestroyNow();
            return;
        }
        playerNameText.Content = data.userName.Literal();
        logText.Content = data.readableText.Literal();
        // The hour has no leading zero, as in 9:07.
        timerText.Content = data.actTime.ToString("yyyy/MM/dd H:mm", CultureInfo.InvariantCulture);
        logDataWindow.Color = data.isOwnGuild ? ownColor : enemyColor;
    }
}
