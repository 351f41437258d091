/*
 * Fills one banner in the quest menu and keeps it up to date. Setup runs first: it stores the
 * area's id and the ended flag, sets up the buttons, starts loading the picture and ends with a
 * neutral UpdateStatus. Later calls of UpdateStatus bring the real time limit, lock and key
 * counts, and may be repeated, since they write their parts anew each time. The flag from Setup is
 * the one piece of state that UpdateStatus reads back.
 */
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Banner;
using Duzoru.Model.Banner;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Engine;
using static Duzoru.Config.TextColorConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestMenu;

/// <summary>An area's banner with how long it stays, and for a key quest what opening it takes.</summary>
public sealed class QuestMenuEventBannerView : Component
{
    const string EventEndText = "開催終了";

    /// <summary>Marks a band of levels that isn't the player's. She can still look in.</summary>
    static readonly Color grayoutColor = new(0.5f, 0.5f, 0.5f, 1);

    /// <summary>
    /// Set in Setup and read by UpdateStatus, where it outranks whatever limit text is passed in.
    /// </summary>
    bool isEndEventQuest;

    [Authored] QuestMenuEventBanner bannerButton = null!;
    [Authored] Image picture = null!;
    [Authored] QuestMenuEventDetailButton detailButton = null!;

    [Authored] Node limitTimeTextParts = null!;
    [Authored] Text limitTimeText = null!;
    [Authored] Node normalLimitTitleParts = null!;
    [Authored] Node openedLimitTitleParts = null!;

    // of a key quest that isn't open
    [Authored] Node lockedParts = null!;
    [Authored] QuestMenuEventOpenButton openButton = null!;
    [Authored] Image itemCountIconImage = null!;
    [Authored] Text itemCountText = null!;

    public int QuestAreaMstId { get; private set; }

    /// <param name="questEventMstModel">The event that runs in the area, if any does.</param>
    public void Setup(UserModel userModel, BannerDataModel bannerDataModel, bool isOpenItemQuestArea,
        QuestEventMstModel? questEventMstModel, GetEventQuestRes getEventQuestRes, Sprite? openItemSprite, bool isEndEventQuest)
    {
        QuestAreaMstId = bannerDataModel.ObjectId;
        this.isEndEventQuest = isEndEventQuest;
        itemCountIconImage.Sprite = openItemSprite;
        // Without an event the button gets 0 as its event id, and the tint below is skipped.
        bannerButton.Setup(QuestAreaMstId, questEventMstModel?.QuestEventMstId ?? 0);
        detailButton.Setup(bannerDataModel.AnnounceMstId);
        if (isOpenItemQuestArea) openButton.Setup(QuestAreaMstId);
        if (questEventMstModel != null) BannerImageColorSetup(userModel, questEventMstModel, getEventQuestRes);
        // with the scene: its tab may be hidden before the picture has come
        Pictures.RunWithScene(BannerAssetLoader.Instance.LoadBannerLSprite(bannerDataModel.BannerMst, banner =>
        {
            // The callback may come after the banner has been destroyed, so it checks before
            // touching the picture. The image is enabled together with its sprite.
            if (this.IsAlive()) (picture.Sprite, picture.Enabled) = (banner, true);
        }));
        // Neutral values until the real status comes: no lock, no limit text unless the event has
        // ended. It must follow the assignment of isEndEventQuest, which it reads.
        UpdateStatus(isOpenQuest: true, "", isOpenItemQuestArea: false, isOpened: false, 0, 0);
    }

    public void UpdateStatus(bool isOpenQuest, string limitString, bool isOpenItemQuestArea, bool isOpened, int openItemCount,
        int openItemRequiredNum)
    {
        limitTimeText.Content = isEndEventQuest ? EventEndText : limitString;
        limitTimeTextParts.Active = limitTimeText.Content != "";
        normalLimitTitleParts.Active = !isOpened;
        openedLimitTitleParts.Active = isOpened;

        // Only a key area that hasn't been opened is locked; then the banner itself can't be
        // pressed and the open button takes its place. With 3 keys of 5 needed, hasKeys is false:
        // the open button is disabled and the 5 is red.
        var isLocked = isOpenItemQuestArea && !isOpened;
        var hasKeys = openItemCount >= openItemRequiredNum;
        bannerButton.SetEnabled(isOpenQuest && !isLocked);
        lockedParts.Active = isLocked;
        openButton.Get<Button>()!.Interactable = hasKeys;
        itemCountText.Content = openItemRequiredNum.Grouped();
        itemCountText.Color = GetRgbColor(hasKeys ? TextColor.White : TextColor.Red);
    }

    void BannerImageColorSetup(UserModel user, QuestEventMstModel held, GetEventQuestRes answer)
    {
        // The band is judged from the event, the ranking info in the answer and the player's
        // level. Only the colour changes; the banner stays as pressable as UpdateStatus makes it.
        if (EventBand.Of(held, answer.questRankingEventInfo, user.Level) != EventBand.Fit.Hers) picture.Color = grayoutColor;
    }
}
