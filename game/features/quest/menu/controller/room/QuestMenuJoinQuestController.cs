/*
 * Lists the open rooms under one of three filters, with notices about friend medals and marks on
 * the filter buttons. Begin loads the user, starts the first list and loads the decks while that
 * list is under way. Filter taps and reloads meet in OnSelectJoinQuestFilterModeButton, which
 * replaces a load still running. Its answer is kept in unitQuestListRes, where the panels and
 * later the confirmation look up what belongs to a room.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.QuestBattle;
using Duzoru.Data.Footer;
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

/// <summary>The rooms that other coaches have opened: everybody's, those of whom the player follows, or her guild's.</summary>
public sealed partial class QuestMenuJoinQuestController : QuestSceneController, IQuestMenuJoinQuestEventHandler
{
    /// <summary>
    /// The first room's panel is "001JoinStruggleQuestInfoPanel".
    /// </summary>
    const string SelectPartsNameFormat = "{0:d3}JoinStruggleQuestInfoPanel";

    JoinFilterModeType filterModeType;
    /// <summary>
    /// Never null: a failed load puts an empty answer here. Its arrays may be null, though, and are
    /// checked wherever they are read.
    /// </summary>
    GetUnitQuestListRes unitQuestListRes = new();
    /// <summary>
    /// Made in Begin before the first load, which clears it and fills it.
    /// </summary>
    ListEntrance rooms = null!;
    Routine? listLoad;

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
        // A value outside the enum falls back to Normal, so that a button is always matched and
        // the filter can be asked for again on reload.
        filterModeType = Enum.IsDefined(type) ? type : JoinFilterModeType.Normal;
        // A button is known by its place alone: the one lit is at the index equal to the filter's
        // number, so reordering the array or the enum breaks this.
        foreach (var (index, button) in filterButtons.Index()) button.Node.ShowChosen(index == (int)filterModeType);
        // only the newest load counts
        listLoad?.Stop();
        listLoad = Run(CorutineUpdateJoinMatchingStatus());
    }

    public void OnReload()
    {
        RefreshJoinQuestBadges();
        OnSelectJoinQuestFilterModeButton(filterModeType);
    }

    protected override void GoBack() => OnTransitionSceneStart(SceneType.QuestMenuTop);

    protected override void OnStarted() => Run(Begin());

    protected override void ShowJoinQuestBadges(FooterBadgeValue marks)
    {
        // The same rule of places holds here, and the array must reach as far as both numbers.
        // Only these two filters carry a mark.
        filterButtons[(int)JoinFilterModeType.Friend].SetAttentionIcon(marks.isQuestFriendBadge);
        filterButtons[(int)JoinFilterModeType.Guild].SetAttentionIcon(marks.isQuestGuildBadge);
    }

    IEnumerator Begin()
    {
        UserModel? user = null;
        rooms = new(roomList);
        systemMessageText.Content = QuestMenuConfig.JoinQuestNoneEntryMessage;
        explainText.Content = QuestMenuConfig.JoinQuestModeBottonExplainMessage;
        yield return SetStage();
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, GiveUp);
        if (user == null) yield break;

        // Not awaited, so the rooms can appear while the decks are still loading.
        OnSelectJoinQuestFilterModeButton(filterModeType);
        // The routine is stored as well as awaited, because a room tapped meanwhile makes Confirm
        // wait for the same load.
        yield return decksLoad = Run(Departure.LoadDecks(GiveUp));
        if (!Departure.HasDecks) yield break;
        MiniTutorialManager.Instance?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.QuestJoinBattle, static () => { });
        QuestBattleController.LoadResourcePreTransition(0);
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
        // The old rooms and the message go before the request, so nothing of the former filter is
        // shown or tapped while it runs.
        rooms.Clear();
        systemMessage.Active = false;
        yield return QuestOutBattleApi.GetUnitQuestList((int)joinStatus, told => answer = told, OnShowErrorPopup);
        // After a failure answer is still null. The empty one in its place lets the setup below
        // run as usual and show the message for no rooms.
        unitQuestListRes = answer ?? new();
        RestartCheckJoinQuestBadge();
        yield return CorutineSetupQuestInfoPanel();
    }

    IEnumerator CorutineSetupQuestInfoPanel()
    {
        var listed = unitQuestListRes.unitQuestStageList ?? [];
        var hasMedalsLeft = unitQuestListRes.leftFriendMedalNum > 0;
        systemMessage.Active = listed.Length == 0;
        friendMedalExplain.Active = hasMedalsLeft;
        // Under Friend with 3 rooms, 0 medals left shows this limit, and 1 left shows the
        // explanation instead. Under Normal, or with no rooms, the limit is never shown.
        friendMedalLimitText.Node.Active = listed.Length > 0 && filterModeType != JoinFilterModeType.Normal && !hasMedalsLeft;
        friendMedalLimitText.Content = QuestMenuConfig.QuestFriendMedalLimitText;
        yield return rooms.Enter(() =>
        {
            foreach (var (index, room) in listed.Index()) AddPanel(room, number: index + 1);
        });
    }

    void AddPanel(UnitQuestStageListRecord room, int number)
    {
        // Campaigns are matched by stage and role counts by room: two rooms of the same stage
        // share the campaign but have counts of their own.
        var campaign = unitQuestListRes.campaignList?.FirstOrDefault(running => running.questStageMstId == room.questStageMstId);
        var roles = unitQuestListRes.jobRoleTypeNum?.FirstOrDefault(counts => counts.questDataId == room.questDataId);
        var panel = rooms.Add(roomPanel, SelectPartsNameFormat.Filled(number));
        panel.SetData(room, TermsOf(room.questDataId), campaign, roles, UserModelRepository.Instance.GetOwn()!);
    }

    /// <summary>
    /// Null means that the list names no terms for this room. Panel and confirmation both ask here,
    /// so they agree.
    /// </summary>
    InPossibleUnitQuestStageListRecord? TermsOf(int questDataId) =>
        unitQuestListRes.inPossibleUnitQuestStageList?.FirstOrDefault(terms => terms.questDataId == questDataId);
}
