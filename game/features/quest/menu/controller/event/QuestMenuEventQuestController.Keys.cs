using System.Collections;
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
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

public sealed partial class QuestMenuEventQuestController
{
    static readonly Popup<QuestMenuEventOpenPopup.InitData> OpenPopup = new(nameof(QuestMenuEventOpenPopup));

    Sprite? openItemSprite;

    [Authored] Node openItemCountParts = null!;
    [Authored] Image openItemIconImage = null!;
    [Authored] Text openItemCountText = null!;

    public void OnSelectEventOpenButton(int questAreaMstId)
    {
        if (EventAreas.LockOf(questAreaMstId) is not { } keys) return;
        var message = QuestMenuConfig.OpenPopupMessage.With(Key(keys).Name, keys.RequiredNum, NameOf(questAreaMstId),
            QuestMenuMiscUtil.SecondToString(keys.EffectTime));
        Open(OpenPopup, new(questAreaMstId, openItemSprite, message, Key(keys).Held, keys.RequiredNum));
    }

    public void OnSelectEventOpenPopupButton(int questAreaMstId) => OnHidePopup(OpenPopup.Name, () =>
        QuestOutBattleApi.SetOpenItemQuestArea(questAreaMstId, answer => OnSuccessOpen(answer, questAreaMstId), OnShowErrorPopup));

    static Reward Key(OpenItemQuestAreaMstModel keys) => new(ObjectType.Item, keys.ItemMstId);
    static string NameOf(int areaId) => QuestModelRepository.Instance.GetAreaMstByQuestAreaMstId(areaId).Name;

    IEnumerator LoadOpenItemSprite()
    {
        openItemCountParts.Active = areas.FirstLock != null;
        if (areas.FirstLock is not { } keys) yield break;
        yield return Key(keys).LoadPicture(icon => openItemIconImage.Sprite = openItemSprite = icon);
        UpdateOpenItemCount();
    }

    void UpdateOpenItemCount() => openItemCountText.Content = Key(areas.FirstLock!).Held.Grouped();

    void OnSuccessOpen(SetOpenItemQuestAreaRes res, int questAreaMstId)
    {
        Rdb.Instance.RegistrationDataAtLocalDB(res.itemData);
        UpdateOpenItemCount();
        // without the new list the area would look locked, though it is paid for: coming again shows it open
        QuestOutBattleApi.GetEventQuest(answer =>
        {
            getEventQuestRes = answer;
            areas.ReadOpenings();
            var pane = scrollViewList.First(static pane => pane.GetQuestEventScrollType() == QuestEventTabType.KeyQuest);
            pane.DestroyQuestBannerObject();
            if (pane == shownPane) CreateEventQuestBannerList(pane);
            OnShowOkPopup(QuestMenuConfig.OpenCompletePopupMessage.With(NameOf(questAreaMstId)), null, null);
        }, GiveUp);
    }
}
