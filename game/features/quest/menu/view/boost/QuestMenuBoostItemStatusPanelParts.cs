using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.Item;
using Duzoru.Net.Http.Item;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.View.QuestMenu;

/// <summary>The header's places for boosts: those that run come first, and a free one offers more.</summary>
public sealed class QuestMenuBoostItemStatusPanelParts : Component
{
    QuestMenuBoostItemPopupData bridgeData = new();

    [Authored] QuestMenuBoostItemStatusPanelButton[] boostItemPanelList = [];

    public void SetBridgeData(QuestMenuBoostItemPopupData data)
    {
        bridgeData = data;
        UpdateItemButtonStatus(isForceUpdate: false);
    }

    public void UpdateItemButtonStatus(bool isForceUpdate) => Run(CorutineUpdateItemButtonStatus(isForceUpdate));

    /// <summary>If the server can't be asked, the player is told and the places stay as they were.</summary>
    public IEnumerator CorutineUpdateItemButtonStatus(bool isForceUpdate)
    {
        var stored = Rdb.Instance.GetDataSync<UseBoostItemRecord>();
        if (!isForceUpdate && stored.Count > 0) bridgeData.SetBoostItemUseStatus(stored);
        else
            yield return ItemApi.GetBoostItem(answer => bridgeData.SetBoostItemUseStatus(answer.boostItemList ?? []),
                static errors => BaseController.Instance?.OnShowErrorPopup(errors));
        var running = bridgeData.BoostItemList.ToList();
        foreach (var (index, place) in boostItemPanelList.Index()) place.Setup(index + 1, running.ElementAtOrDefault(index));
    }
}
