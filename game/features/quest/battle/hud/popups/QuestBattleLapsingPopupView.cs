using Duzoru.Model.QuestBattle;
using Duzoru.View.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>A question that may lapse: when a fellow raises the player, it closes by itself.</summary>
public abstract class QuestBattleLapsingPopupView : PopupView
{
    bool isOpen;

    protected abstract bool IsOnlyForTheFallen { get; }

    public override void PopupAnimation(Action? action, bool show)
    {
        isOpen = false;
        base.PopupAnimation(() =>
        {
            isOpen = show;
            action?.Invoke();
        }, show);
    }

    protected override void OnFrame()
    {
        if (isOpen && IsOnlyForTheFallen && QuestBattleMemberModelRepository.Instance.FindOwn()?.IsDead() == false) Close();
    }
}
