using System.Collections;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;
using Duzoru.Controller.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.MyPage;
using Duzoru.Model.Appeal;
using Duzoru.Model.MyPage;
using Duzoru.Model.Tutorial;
using Duzoru.Net.Http.MyPage;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;
using Zephan.Http.Util;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.MyPage;

// What is asked and told on the way in: a quest that was cut off, the news, the posters and the way to a guild.
public sealed partial class MyPageController
{
    const string AnnounceUrl = "/web/announce/";
    const string RetireFailed = "クエストをあきらめられませんでした\nもう一度お試しください";

    static readonly PlainPopup ResumePopup = new(nameof(QuestResumePopup));
    static readonly Popup<MyPageAppealPopup.InitialData> AppealPopup = new(nameof(MyPageAppealPopup));
    static readonly Popup<MyPageHelpPackAppealPopup.InitialData> PackAppealPopup = new(nameof(MyPageHelpPackAppealPopup));

    static readonly string[] guildRemindLines =
    [
        "コーチ!お疲れ様です!\nギルドには参加してみましたか？",
        "ギルドは最大16人が参加するコーチ同士の交流場です!\n参加することで他のギルドとのギルドバトルへ参加できるようになります!",
        "ギルドはこのボタンから探せますので\nコーチに合うギルドを見つけてくださいね!",
    ];

    /// <summary>The rest of the way in, while the player is asked about her quest.</summary>
    Action? ShowMyPageAction;

    /// <param name="callback">Never called when the player takes the quest up again.</param>
    public void InitQuestResume(Action callback)
    {
        if (mypageRes.isQuestOpenRes is { isQuestOpen: true, isOverDate: false })
        {
            ShowMyPageAction = callback;
            Open(ResumePopup);
            return;
        }
        if (mypageRes.isQuestOpenRes is { isQuestOpen: true } late) OnShowOkPopup((late.message ?? "").Literal(), null, null);
        callback();
    }

    public void OnResumeQuest() => QuestBattleApi.GetInfo(
        _ => GoTo(SceneType.QuestPlayBattleController, new QuestBattleController.InitialData(QuestStartType.RestartFromDisconnect)),
        OnShowErrorPopup);

    /// <summary>The way in goes on without waiting for the server; only the question stays until it has agreed.</summary>
    public void OnRetireQuest(PopupView popupView)
    {
        OnRetireApi(() => OnHidePopup(popupView, null));
        ShowMyPageAction?.Invoke();
        ShowMyPageAction = null;
    }

    public void OnRetireApi(Action callback) => QuestOutBattleApi.UserQuestRetire(answer =>
    {
        if (answer.success) callback();
        else OnShowOkPopup(RetireFailed, null, null);
    }, OnShowErrorPopup);

    /// <summary>Once for each login: a player who comes back through the history has read it.</summary>
    public IEnumerator ShowAnnounce()
    {
        var isClosed = false;
        OnShowAnnouncePopup(() => isClosed = true);
        // no poster may cover an error popup that is still open
        if (!isClosed || errorPopupSingleton) yield return Wait.Until(() => isClosed && !errorPopupSingleton);
        KeepPlace(new InitialData());
    }

    public void OnShowAnnouncePopup(Action? closeAction)
    {
        if (isShowAnnounce) OnShowWebView(CommonWebViewPopupWithTitlePartsName, AnnounceUrl, closeAction, "");
        else closeAction?.Invoke();
    }

    /// <summary>A poster counts as seen when it opens, for it may lead away from here.</summary>
    public IEnumerator ShowAppealPopups(Action? callback)
    {
        foreach (var appeal in AppealModelRepository.Instance.FindOpend().OrderByDescending(static appeal => appeal.Priority))
        {
            if (!MyPageSetting.IsDue(appeal, ServerTime.Now)) continue;
            MyPageSetting.NoteWatched(appeal.AppealMstId, ServerTime.Now);
            Open(AppealPopup, new(appeal.AppealMstId));
            yield return Wait.Until(() => !IsTopOfPopup(AppealPopup.Name));
        }
        callback?.Invoke();
    }

    public IEnumerator ShowHelpPackAppealPopups(AppealHelpPackDataRecord data, Action? callback)
    {
        MyPageApi.SetAppealHelpPack(data.viewDayNum, null, OnShowErrorPopup);
        Open(PackAppealPopup, new(data.title, data.assetBundleName, data.resourceName));
        yield return Wait.Until(() => !IsTopOfPopup(PackAppealPopup.Name));
        callback?.Invoke();
    }

    public void ShowGuildRemind() => Guide(guildRemindLines.Select(static (text, storyNo) =>
        TutorialMiniStoryMstModelFactory.Instance.Create(
            new TutorialMiniStoryMstRecord { tutorialMstId = -1, storyNo = storyNo, status = 1, emotionType = 1, storyText = text })),
        mainView.GuildParts.Node, isWaiting: true);
}
