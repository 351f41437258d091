/*
 * Shows the player's stock of keys and spends it on areas. The open button leads to a popup, and
 * the popup's button to the request; OnSuccessOpen then stores the changed items, fetches the
 * openings again and has the key tab rebuilt. GetOpenItemQuestList serves both the first load and
 * this refresh, and it also replaces getEventQuestRes, which new banners are set up with.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

// Key quests: the stock of keys, and opening an area with them.
public sealed partial class QuestMenuEventQuestController
{
    static readonly Popup<QuestMenuEventOpenPopup.InitData> OpenPopup = new(nameof(QuestMenuEventOpenPopup));

    /// <summary>
    /// The one key whose stock and picture the scene shows, taken from the first lock. The popup
    /// counts the key of its own area instead.
    /// </summary>
    int openItemMstId;
    Sprite? openItemSprite;

    [Authored] Node openItemCountParts = null!;
    [Authored] Image openItemIconImage = null!;
    [Authored] Text openItemCountText = null!;

    public void OnSelectEventOpenButton(int questAreaMstId)
    {
        if (EventAreas.LockOf(questAreaMstId) is not { } keys) return;
        var key = Key(keys.ItemMstId);
        var message = OpenPopupMessage.Filled(key.Name, keys.RequiredNum, NameOf(questAreaMstId), SecondToString(keys.EffectTime));
        Open(OpenPopup, new(questAreaMstId, openItemSprite, message, key.Held, keys.RequiredNum));
    }

    public void OnSelectEventOpenPopupButton(int questAreaMstId) => OnHidePopup(OpenPopup.Name, () =>
        QuestOutBattleApi.SetOpenItemQuestArea(questAreaMstId, answer => OnSuccessOpen(answer, questAreaMstId), OnShowErrorPopup));

    static Reward Key(int itemMstId) => new(ObjectType.Item, itemMstId);
    static string NameOf(int areaId) => QuestModelRepository.Instance.GetAreaMstByQuestAreaMstId(areaId).Name;

    /// <summary>Without this list an area would look locked though it is paid for, so a failure leads out of the scene.</summary>
    IEnumerator GetOpenItemQuestList(Action<List<OpenItemQuestListModel>> callback)
    {
        GetEventQuestRes? answer = null;
        yield return QuestOutBattleApi.GetEventQuest(told => answer = told, GiveUp);
        // GiveUp has been told of the failure. The callback isn't called, so a caller that waits
        // finds its own variable still null.
        if (answer == null) yield break;
        getEventQuestRes = answer;
        callback(OpenItemQuestListModelRepository.Instance.GetAll());
    }

    IEnumerator LoadOpenItemSprite(int openItemMstId)
    {
        // The parameter hides the field, hence "this". UpdateOpenItemCount reads the field, so it
        // is set before the count is shown.
        this.openItemMstId = openItemMstId;
        yield return this.Await(Key(openItemMstId).LoadPicture(icon => openItemIconImage.Sprite = openItemSprite = icon));
        UpdateOpenItemCount();
    }

    void UpdateOpenItemCount() => openItemCountText.Content = Key(openItemMstId).Held.Grouped();

    void OnSuccessOpen(SetOpenItemQuestAreaRes res, int questAreaMstId)
    {
        // The changed items are stored before the count is read, so that it can show what is left
        // after paying.
        Rdb.Instance.RegistrationDataAtLocalDB(res.itemData);
        UpdateOpenItemCount();
        Run(GetOpenItemQuestList(opened =>
        {
            // Comes before the rebuild, since the banners take their state from areas.
            areas.Openings = opened;
            var pane = scrollViewList.First(static pane => pane.GetQuestEventScrollType() == QuestEventTabType.KeyQuest);
            DestroyQuestBannerObject(pane.Get<ScrollView>()!.Content);
            // If another tab is shown by now, the emptied pane simply waits: it is filled when the
            // key tab is next chosen.
            if (pane == shownPane) UpdateContentStatus(QuestEventTabType.KeyQuest);
            OnShowOkPopup(OpenCompletePopupMessage.Filled(NameOf(questAreaMstId)), null, null);
        }));
    }
}
