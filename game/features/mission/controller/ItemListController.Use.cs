/*
 * Uses an item, or leads to the scene where it is spent. A use takes two steps:
 * OnItemButtonConfirm opens the question, and OnItemButtonUse posts the request once the player
 * agrees. Both steps and the way to another scene pass through Usable, which tells the player
 * itself when it returns null. After a use, OnUsed drops what is outdated, and the rows are
 * rebuilt when the user data has been asked for.
 */
using Duzoru.Controller.Common;
using Duzoru.Controller.Gacha;
using Duzoru.Controller.MedalTrade;
using Duzoru.Controller.QuestMenu;
using Duzoru.Data.Job;
using Duzoru.Model.Item;
using Duzoru.Net.Http.Item;
using Duzoru.Net.Http.User;
using Duzoru.View.Common;
using Duzoru.View.Common.Footer;
using Duzoru.View.Common.Popup;
using Duzoru.View.Item;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Manager.Sound;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Controller.Item;

public sealed partial class ItemListController
{
    /// <summary>
    /// One agreement uses one item.
    /// </summary>
    const int ItemUseNum = 1;
    const string UseItemErrorText = "期限を過ぎているため、使用できません";

    static readonly Popup<ItemConfirmPopupView.ItemConfirmPopupData> ConfirmUse = new("ItemConfirmPopup");
    static readonly Popup<GeneralPopupView.InitDataId> AskForQuest = new(CommonConfirmPopupName);

    [Authored] SoundPlayData useSound = null!;

    public void OnItemButtonConfirm(int itemMstId, int itemCount, Image itemIconImage)
    {
        if (Usable(itemMstId) is { } item) Open(ConfirmUse, new(item, itemCount, itemIconImage));
    }

    public void OnItemButtonUse(int itemMstId, PopupView confirmPopupView)
    {
        // Closed first, whatever follows, because both the check and the answer may open a popup
        // of their own.
        OnHidePopup(confirmPopupView, null);
        // Checked again, since the item's time may have run out while the question stood open.
        if (Usable(itemMstId) is not { } item) return;
        ItemApi.UseItemData(itemMstId, ItemUseNum, answer =>
        {
            // A refusal is a normal answer with success false and its own message; a failed
            // request goes to OnShowErrorPopup instead.
            if (answer.success) OnUsed(item);
            else OnShowOkPopup(answer.message.Literal(), null, null);
        }, OnShowErrorPopup);
    }

    public void OnItemTransitionButton(int itemMstId)
    {
        // The scene name is tested first, so an unknown item or one that leads nowhere does
        // nothing, without a popup. Only then is the period checked.
        if (Find(itemMstId)?.TransitionSceneName is not { Length: > 0 } scene || Usable(itemMstId) is not { } item) return;
        var target = item.TransitionSceneTargetId;
        switch (scene)
        {
            case nameof(SceneType.GachaEvent): Go(new GachaEventController.InitialData(target), LightLotteryTab); break;
            // The series is found by the id of the medal itself, not by the target id.
            case nameof(SceneType.MedalTradeSeries): Go(new MedalTradeSeriesController.InitialData(itemMstId), null); break;
            case nameof(SceneType.QuestMenuEventQuest): Go(new QuestMenuEventQuestController.InitialData(target), null); break;
            case nameof(SceneType.GuildBoxGachaEvent): Go(null, LightLotteryTab); break;
            // Any other scene is opened by its name alone, and the target id isn't passed on.
            default: OnTransitionSceneStart(scene); break;
        }

        void Go(BaseInitialData? data, Action? arrived) => OnTransitionSceneStart<BaseController>(scene, data, arrived, TransitionTime);
    }

    /// <summary>
    /// Given to Go as the step on arrival, so the footer matches a scene that wasn't reached
    /// through it. Without a footer it does nothing.
    /// </summary>
    static void LightLotteryTab()
    {
        FooterCanvas.Instance?.SetFooter(FooterButtonType.Gacha);
        FooterCanvas.Instance?.SetFooterButtonInteractable(true);
    }

    ItemMstModel? Find(int itemMstId) => itemMstList.Find(item => item.ItemMstId == itemMstId);

    /// <summary>An item's time may run out while the list is open: the player is told, and gets a fresh list.</summary>
    ItemMstModel? Usable(int itemMstId)
    {
        // An id that isn't among the masters is treated like an item whose time is up.
        if (Find(itemMstId) is { } item && item.IsUseItem()) return item;
        OnShowOkPopup(UseItemErrorText, () =>
        {
            RemoveLastInitialData();
            OnTransitionSceneStart(SceneType.ItemList);
        }, null);
        return null;
    }

    void OnUsed(ItemMstModel item)
    {
        SoundManager.Instance?.Play(useSound);
        var type = (ItemType)item.Type;
        if (type == ItemType.GetJobExp)
        {
            // the answer doesn't bring the ring that has grown: its next reader fetches it
            Rdb.Instance.DeleteAll<JobDataRecord>();
            // The bonus is worked out over all rings together, so it is outdated as soon as one
            // grows.
            Rdb.Instance.DeleteAll<JobBonusRecord>();
        }
        // The old rows go at once, so nobody can tap an outdated count while the user data is on
        // its way.
        ResetItems();
        UpdateUserData();
        var used = item.Name + "を使用しました！";
        if (type is ItemType.Boost or ItemType.StaminaRecover)
            Open(AskForQuest, new($"{used}\nクエスト画面へ移動しますか？", 0, _ => OnTransitionSceneStart(SceneType.QuestMenuTop), null));
        else OnShowOkPopup(used, null, null);
    }

    /// <summary>The rows come back either way: the stock is stored already.</summary>
    void UpdateUserData() => UserApi.GetUserData(_ => InitializeItemData(), errors =>
    {
        OnShowErrorPopup(errors);
        InitializeItemData();
    });
}
