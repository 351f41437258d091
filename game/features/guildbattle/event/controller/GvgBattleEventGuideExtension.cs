/*
 * Answers the taps on rewards and instructions for the controller beside it: it asks for the data
 * and opens the popups through that controller, which shows the errors too. The instructions take
 * two steps, since the pages fetched for the first popup are kept here and the detail popup is
 * filled from them. Rewards go by their type either to a popup with words from here or to
 * RewardDetailExtension.
 */
using Duzoru.Config;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.Model.Common;
using Duzoru.Model.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.GvgBattleEvent;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>Beside the controller of either top: tells how the event is played and what it pays.</summary>
public sealed class GvgBattleEventGuideExtension : Component, IGvgBattleEventRewardButtonEventHandler,
    IGvgBattleEventHowToPlayButtonEventHandler, IGvgBattleEventCategoryTabEventHandler
{
    const string moneyTitle = "ゴールド", moneyDescription = "カードの強化や進化などで使用する通貨";
    const string CrystalDescription = "レアズモでカードを入手したり、アイテムを購入する際などに使用する通貨";

    static readonly Popup<GvgBattleEventRewardPopupView.InitialData> Rewards = new(GvgBattleEventConfig.RewardPopupName);
    static readonly Popup<GvgBattleEventHowToPlayPopupView.InitialData> HowTo = new(GvgBattleEventConfig.HowToPlayPopupName);
    static readonly Popup<GvgBattleEventHowToDetailPopupView.InitialData> HowToDetail = new(GvgBattleEventConfig.HowToPlayDetailPopupName);
    static readonly Popup<CommonItemDetailPopupData> MoneyDetail = new("CommonItemDetailPopup");

    /// <summary>
    /// Empty until ShowHowToPlayPopup has its answer, and replaced whole by each later one.
    /// </summary>
    List<GvgBattleEventPlayingListRecord> gvgBattleEventPlayList = [];

    BaseController Screen => Get<BaseController>()!;

    /// <summary>Unlike elsewhere gold is explained too, and rings and costumes aren't.</summary>
    public void ShowDetail(Reward reward)
    {
        // Crystals are told by their own flag before the type is looked at, so they get their
        // words whatever the type says.
        if (reward.IsCrystal) Explain(Reward.CoinName, CrystalDescription);
        else if (reward.Type == ObjectType.Money) Explain(moneyTitle, moneyDescription);
        else if (reward.Type is not (ObjectType.Job or ObjectType.Costume or ObjectType.Pickup)) RewardDetailExtension.Show(reward);

        // The popup's data holds the picture, so it can open only when that has loaded.
        void Explain(string name, string words) => Run(reward.LoadPicture(picture => Screen.Open(MoneyDetail, new(picture, name, words))));
    }

    public void ShowRewardPopup() => GvgBattleEventRewardModelRepository.Instance.GetGvgBattleEventRewardList(
        model => Screen.Open(Rewards, new(model.GvgBattleEventRewardListRecord, model.GuildFavoriteMemberRewardList,
            model.ParticipationRewardList, model.EventParticipationRewardList, model.UserRewardStatusInfo, model.EventType,
            model.RewardTime, model.IsHideRankingView)),
        Screen.OnShowErrorPopup);

    /// <summary>
    /// The view hands itself over, so no reference to the open popup has to be kept here.
    /// </summary>
    public void OnClickCategoryTab(GvgEventRewardTabViewType tabCategory, GvgBattleEventRewardPopupView view) =>
        view.ChangeContents(tabCategory);

    /// <summary>
    /// The kept list and the popup's are the same, so a position tapped in the popup fits the list
    /// here. A missing list counts as empty.
    /// </summary>
    public void ShowHowToPlayPopup() => GvgBattleEventApi.GetPlayingList(
        answer => Screen.Open(HowTo, new(gvgBattleEventPlayList = [.. answer.playingList ?? []])), Screen.OnShowErrorPopup);

    public void ShowHowToPlayDetailPopup(int contentId)
    {
        // contentId is a position counted from 0, not an id of the page. Below 0 or past the end
        // there is no page, and nothing opens.
        if (gvgBattleEventPlayList.ElementAtOrDefault(contentId) is { } page) Screen.Open(HowToDetail, new(page.title, page.contentDetail));
    }
}
