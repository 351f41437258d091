using System.Collections;
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
using Duzoru.Data.QuestOutBattle;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.User;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestMenu;
using Engine;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Controller.QuestMenu;

/// <summary>The rooms that other coaches have opened: everybody's, those of whom she follows, or her guild's.</summary>
public sealed partial class QuestMenuJoinQuestController : QuestSceneController, IQuestMenuJoinQuestEventHandler
{
    const string SelectPartsNameFormat = "{0:d3}JoinStruggleQuestInfoPanel";

    JoinFilterModeType filterModeType;
    GetUnitQuestListRes unitQuestListRes = new();
    ListEntrance rooms = null!;
    Routine? listLoad;

    [Authored] QuestStartExtension start = null!;
    [Authored] JoinQuestBadges badges = null!;

    /// <summary>In the order of <see cref="JoinFilterModeType"/>.</summary>
    [Authored] QuestMenuJoinQuestFilterModeButton[] filterButtons = [];

    [Authored] ScrollView roomList = null!;
    [Authored] QuestMenuJoinStruggleQuestInfoPanel roomPanel = null!;
    [Authored] Node systemMessage = null!;
    [Authored] Text systemMessageText = null!;
    [Authored] Node friendMedalExplain = null!;
    [Authored] Text explainText = null!;
    [Authored] Text friendMedalLimitText = null!;

    public void OnSelectJoinQuestFilterModeButton(JoinFilterModeType type)
    {
        filterModeType = Enum.IsDefined(type) ? type : JoinFilterModeType.Normal;
        foreach (var (index, button) in filterButtons.Index()) button.Node.ShowChosen(index == (int)filterModeType);
        // only the newest load counts
        listLoad?.Stop();
        listLoad = Run(CorutineUpdateJoinMatchingStatus());
    }

    public void OnReload()
    {
        footerExtension?.StopFooterPolling();
        footerExtension?.StartFooterPolloing(badges.Check);
        OnSelectJoinQuestFilterModeButton(filterModeType);
    }

    protected override void GoBack() => OnTransitionSceneStart(SceneType.QuestMenuTop);

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        UserModel? user = null;
        rooms = new(roomList);
        (systemMessageText.Content, explainText.Content) =
            (QuestMenuConfig.JoinQuestNoneEntryMessage, QuestMenuConfig.JoinQuestModeBottonExplainMessage);
        yield return SetStage();
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, GiveUp);
        if (user == null) yield break;

        badges.StartCheckJoinQuestBadge(marks =>
        {
            filterButtons[(int)JoinFilterModeType.Friend].SetAttentionIcon(marks.isQuestFriendBadge);
            filterButtons[(int)JoinFilterModeType.Guild].SetAttentionIcon(marks.isQuestGuildBadge);
        });
        OnSelectJoinQuestFilterModeButton(filterModeType);
        yield return decksLoad = Run(start.LoadDecks(GiveUp));
        if (!start.HasDecks) yield break;
        MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.QuestJoinBattle, static () => { });
        Greet(user.FavoriteQiraMember1, CommonVoiceConfig.QuestJoinTransition);
    }

    /// <summary>After a failure the list is empty, and can be asked for again.</summary>
    IEnumerator CorutineUpdateJoinMatchingStatus()
    {
        var joinStatus = filterModeType switch
        {
            JoinFilterModeType.Friend => JoinStatusType.OnlyFriend,
            JoinFilterModeType.Guild => JoinStatusType.OnlyGuild,
            _ => JoinStatusType.Enable,
        };
        GetUnitQuestListRes? answer = null;
        rooms.Clear();
        systemMessage.Active = false;
        yield return QuestOutBattleApi.GetUnitQuestList((int)joinStatus, told => answer = told, OnShowErrorPopup);
        unitQuestListRes = answer ?? new();
        rooms.Refill(SetupQuestInfoPanel);
    }

    void SetupQuestInfoPanel()
    {
        var (answer, listed) = (unitQuestListRes, unitQuestListRes.unitQuestStageList ?? []);
        systemMessage.Active = listed.Length == 0;
        friendMedalExplain.Active = answer.leftFriendMedalNum > 0;
        friendMedalLimitText.Node.Active = listed.Length > 0 && filterModeType != JoinFilterModeType.Normal
            && answer.leftFriendMedalNum < 1;
        friendMedalLimitText.Content = QuestMenuConfig.QuestFriendMedalLimitText;
        foreach (var (index, room) in listed.Index())
        {
            rooms.Add(roomPanel, SelectPartsNameFormat.With(index + 1)).SetData(room, TermsOf(room.questDataId),
                answer.campaignList?.FirstOrDefault(campaign => campaign.questStageMstId == room.questStageMstId),
                answer.jobRoleTypeNum?.FirstOrDefault(roles => roles.questDataId == room.questDataId),
                    UserModelRepository.Instance.GetOwn()!);
        }
    }

    InPossibleUnitQuestStageListRecord? TermsOf(int questDataId) =>
        unitQuestListRes.inPossibleUnitQuestStageList?.FirstOrDefault(terms => terms.questDataId == questDataId);
}
