/*
 * Puts parts of the quest menu on one scene with made-up data, so that they can be looked at
 * without playing up to them. Begin waits for the common scene and then fills the parts that are
 * always on show, while the public methods open popups or start animations on demand. The handlers
 * that the parts call back mostly write their outcome into note.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.Controller.QuestMenu;

/// <summary>Shows the pieces of the quest menu that no scene of it opens by itself, or only once in a player's life.</summary>
public sealed class QuestMenuGalleryController : BaseController, IGetStampEventHandler, IQuestNewAreaOpenEventHandler,
    IQuestMenuCoachPlayerInfoButtonEventHandler, IStampIconButtonEventHandler
{
    /// <summary>
    /// Map ids for the two popups, looked up in QuestModelRepository at the tap.
    /// </summary>
    const int Lake = 2, FirstEncore = 11;

    static readonly Popup<QuestMenuQuestionPopupData> Question = new("QuestMenuQuestionPopup");
    static readonly Popup<QuestMapMstModel> NewMode = new("NewModeOpenPopup"), NewMap = new("NewMapOpenPopup");

    [Authored] Text note = null!;
    [Authored] Image[] strips = [];
    [Authored] QuestMenuJoinQuestRestrictionsInfoParts restriction = null!;
    [Authored] StampItemParts[] cells = [];
    [Authored] CoachPlayerInfoParts partner = null!;

    /// <summary>
    /// The popup gets two callbacks, one for each answer, and each shows its own line in note.
    /// </summary>
    public void Ask() => Open(Question, new("今日の練習は、ここまでにしますか？", () => note.Content = "おつかれさま！", () => note.Content = "もう少し！"));
    public void OpenMap() => Open(NewMap, QuestModelRepository.Instance.GetMapMstByQuestMapMstId(Lake));
    public void OpenMode() => Open(NewMode, QuestModelRepository.Instance.GetMapMstByQuestMapMstId(FirstEncore));
    public void Stamp() => Array.ForEach(cells, static cell => cell.StartAnimation());

    public void EndGetStampAnimation() => note.Content = "スタンプをおしました";
    public void EndNewMapOpenAnimation(PopupView view) => OnHidePopup(view, null);
    public void EndNewModeOpenAnimation(PopupView view) => OnHidePopup(view, null);
    /// <summary>
    /// The index counts from 0 and the text from 1, so index 0 gives "1マスめ".
    /// </summary>
    public void SelectStampIcon(QuestStampDetailPopup popup, int index) => note.Content = $"{index + 1}マスめ";

    public void OnSelectCoachPlayerInfoButton(QuestMenuCoachSelectPopupView? parentView, CoachPlayerInfoParts parentObject) =>
        parentObject.RegistFriendRelation();

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        // The time span is 1 day, 0 hours, 5 minutes and 30 seconds from now.
        note.Content = QuestMenuMiscUtil.CalcTimeRemain(ServerTime.Now + new TimeSpan(1, 0, 5, 30), QuestMenuMiscUtil.TimeFormat.Type1);
        // Level 1 and power 0 are judged against terms of 12,000, and only the resulting text is
        // shown.
        restriction.SetData(StageTerms.Judge(new() { termsType2 = 12_000 }, level: 1, power: 0).Text);
        // Zip ends with the shorter side, so surplus images keep what they have; with no strips at
        // all none is touched.
        foreach (var (image, strip) in strips.Zip(QuestMenuBGCreater.CreateBGSprete("wood") ?? [])) image.Sprite = strip;
        // One cell for each state. The cell's index picks its state, so the scene may hold three
        // cells at most.
        StampItemParts.GetType[] states = [StampItemParts.GetType.Get, StampItemParts.GetType.NowGet, StampItemParts.GetType.None];
        foreach (var (index, cell) in cells.Index())
            cell.SetData((int)ObjectType.Item, index + 1, null, index + 1, index + 1, states[index]);
        // The numbers agree with each other: 27,000 attack and 21,200 defence make the total of
        // 48,200.
        partner.SetData(new()
        {
            userId = 1, name = "ことりコーチ", level = 42, jobRoleType = 2, relationship = "FOLLOWED", isGuild = true,
            favoriteQiraMemberMstId = 7, costumeMstId = 1, leaderCardMstId = 3191, lastAccessTime = ServerTime.Now.AddHours(-3),
            totalPower = 48_200, totalAttack = 27_000, totalDefence = 21_200, fireCardNum = 5, waterCardNum = 9, windCardNum = 4,
        }, null, CoachPlayerInfoParts.ViewType.Friend);
    }
}
