/*
 * Passes a click on to the log popup above it, where buttonMode, set in the scene, decides which
 * page is asked for.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>Turns the pages of the log that it stands in, also outside a battle.</summary>
public sealed class GvgBattleLogPagerButtonView : BaseButton<object>
{
    public enum ButtonMode { Prev = 0, Next = 1, First = 2, Last = 3 }

    [Authored] ButtonMode buttonMode;

    /// <summary>
    /// Calls Execute directly, with the button itself as an argument that Execute ignores, so no
    /// battle controller is needed. The check for IsInteractable has to be made here.
    /// </summary>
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
