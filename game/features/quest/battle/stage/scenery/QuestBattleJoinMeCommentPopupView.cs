/*
 * Finds the popup of the current world on demand, null if there is none, and shows or hides its
 * comment by switching the text's node.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>The favourite's opening line as a popup.</summary>
public sealed class QuestBattleJoinMeCommentPopupView : PopupView
{
    [Authored] Text joinMeCommentText = null!;

    public static QuestBattleJoinMeCommentPopupView? Instance => World.Current.Find<QuestBattleJoinMeCommentPopupView>();

    [Spare] public void ShowComment() => joinMeCommentText.Node.Active = true;
    [Spare] public void HideComment() => joinMeCommentText.Node.Active = false;
}
