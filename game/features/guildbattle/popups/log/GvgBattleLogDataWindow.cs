using System.Globalization;
using Duzoru.Data.GvgOutBattle;
using Duzoru.View.Common;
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
        if (data.userId == 0)
        {
            Node.DestroyNow();
            return;
        }
        (playerNameText.Content, logText.Content) = (data.userName.Literal(), data.readableText.Literal());
        timerText.Content = data.actTime.ToString("yyyy/MM/dd H:mm", CultureInfo.InvariantCulture);
        logDataWindow.Color = data.isOwnGuild ? ownColor : enemyColor;
    }
}

/// <summary>Turns the pages of the log that it stands in, also outside a battle.</summary>
public sealed class GvgBattleLogPagerButtonView : BaseButton<object>
{
    public enum ButtonMode { Prev = 0, Next = 1, First = 2, Last = 3 }

    [Authored] ButtonMode buttonMode;

    public override void OnPointerClick(Pointer pointer)
    {
        if (Button.IsInteractable) Execute(this);
    }

    public override void Execute(object controller)
    {
        var log = Node.FindUp<GvgBattleLogPopupView>()!;
        switch (buttonMode)
        {
            case ButtonMode.Prev: log.PrevPageLoad(); break;
            case ButtonMode.Next: log.NextPageLoad(); break;
            case ButtonMode.First: log.FirstPageLoad(); break;
            case ButtonMode.Last: log.LastPageLoad(); break;
        }
    }
}
