using Duzoru.Data.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.View.QuestBattle;

/// <summary>"MenuPopup". The battle goes on behind it.</summary>
public sealed class QuestBattleMenuPopup : PopupView
{
    [Authored] Node useItemListOnButton = null!, useItemListOffButton = null!;

    // the switch as it looks while it is off, and while it is on
    [Authored] Node finishNotificationOffButton = null!, finishNotificationOnButton = null!;

    public override void Show(Node container, Action? action)
    {
        var hasBoosts = QuestBattleMemberModelRepository.Instance.FindOwn()?.BoostItemMstIdList.Count > 0;
        useItemListOnButton.Active = hasBoosts;
        useItemListOffButton.Active = !hasBoosts;
        ShowFinishNotification((Kvs.Instance.GetDataSync<QuestBattleLocalConfigValue>() ?? new()).isFinishNotificationEnable);
        base.Show(container, action);
    }

    public void ShowFinishNotification(bool isOn)
    {
        finishNotificationOnButton.Active = isOn;
        finishNotificationOffButton.Active = !isOn;
    }
}
