/*
 * Receives a burst from the server in steps and turns them into states that the routines wait for.
 * Init and LoadResourceAsync come first, since they supply the sounds and the container's
 * template. TeamBurstContainerInit then makes the container, which Join and Gather both use, and
 * StartTeamBurst begins the course. Join adds the players beside it, and the clips report their
 * ends through the small setters. Reach notes each state in a set and Until waits for one, so a
 * report may come before anyone waits for it.
 */
using System.Collections;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.View.QuestBattle.QuestBattleActionBehaviour.QuestActionType;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Plays a team burst as the server announces it. Who joins and what comes of it isn't decided here.</summary>
public sealed partial class QuestBattleTeamBurstManager : SceneSingleton<QuestBattleTeamBurstManager>
{
    public enum TeamBurstSequenceState
    {
        None = -1, PlayWhiteOut, CompleteWhiteOut, EndWhiteOut, WaitJoinPlayer, CompleteJoinPlayer,
        AttackExecute, PlayTeamBurstTextEnd, PlayAttack, EndAttack,
    }

    /// <summary>All that this burst has reached. One number would forget an attack that comes early, or one of two in a frame.</summary>
    readonly HashSet<TeamBurstSequenceState> reached = [];
    /// <summary>
    /// Filled by Join and cleared at the end of Attack. StartTeamBurst asks it whether the own
    /// player has already chosen.
    /// </summary>
    readonly List<int> joinPlayerUserIdList = [];
    readonly List<AttributeType> attributeTypeList = [];

    [Authored] Node directionContainer = null!, cutinSpriteCamera = null!;

    /// <summary>
    /// The loaded template, which is only copied. The view below belongs to the copy, and its being
    /// null means that no container stands.
    /// </summary>
    Node? teamBurstContainer;
    TeamBurstContainerView? teamBurstContainerView;
    /// <summary>
    /// The last state reached, kept for the log. The waits ask the set instead.
    /// </summary>
    TeamBurstSequenceState currentState = TeamBurstSequenceState.None;
    Action? teamBurstAllSequenceEndCallback;
    IQuestBattleSoundConfig soundConfig = null!;
    /// <summary>
    /// Whether the own player set off the burst. Set by TeamBurstPlayerEffectPlay and read by
    /// StartTeamBurst, so the former has to be called first.
    /// </summary>
    bool isOwnExecute;

    public bool IsPlaySequence { get; private set; }

    static QuestBattleUiManager Ui => QuestBattleUiManager.Instance!;
    static QuestBattleTeamBurstUiContainerView Choice => Ui.GetTeamBurstUiContainerView()!;
    static QuestBattleCharacterManager Characters => QuestBattleCharacterManager.Instance!;
    static QuestBattleActionBehaviour Actions => QuestBattleActionBehaviour.Instance!;
    static int OwnUserId => QuestBattleDataManager.Instance.OwnUserId;
    /// <summary>
    /// Valid only between TeamBurstContainerInit and DestroyTeamBurstContainer.
    /// </summary>
    TeamBurstContainerView Wood => teamBurstContainerView!;

    public void Init() => soundConfig = BattleSounds.Config;

    public IEnumerator LoadResourceAsync()
    {
        yield return null;
        teamBurstContainer = QuestBattleResourceManager.BuiltIn("Template/Duzoru/QuestBattle/TeamBurstContainer");
        World.ExpectPictures(teamBurstContainer);
    }

    public void TeamBurstContainerInit()
    {
        // With a container in place a second call changes nothing, so states already noted, such
        // as an early attack, aren't lost.
        if (teamBurstContainerView != null) return;
        // The set is emptied only here, with a new container. The old one must therefore be
        // destroyed between two bursts, or the waits would find the states of the last one.
        reached.Clear();
        teamBurstContainerView = teamBurstContainer!.Copy(directionContainer).Get<TeamBurstContainerView>()!;
        teamBurstContainerView.Init();
    }

    public void DestroyTeamBurstContainer()
    {
        teamBurstContainerView?.Node.Destroy();
        teamBurstContainerView = null;
    }

    /// <summary>
    /// Several joiners in one answer enter one after another, so this returns before they are all
    /// in. The container must already stand.
    /// </summary>
    public void JoinPlayer(QuestBattlePrepareTeamBurstRes res) => Run(Join(res.prepareTeamBurstInfluence));

    public void TeamBurstPlayerEffectPlay(int userId)
    {
        isOwnExecute = userId == OwnUserId;
        Actions.Enqueue(ActionPlayerTeamBurstMotion, SideType.Lhs, userId);
    }

    public void StartTeamBurst(Action teamBurstEndCallback)
    {
        // Three cases: the own player who set off the burst has nothing left to choose, one who
        // hasn't joined yet is offered the choice, and one who has already joined sees no change.
        if (isOwnExecute) CloseChoice();
        else if (!joinPlayerUserIdList.Contains(OwnUserId))
        {
            Ui.InitTeamBurstUi();
            Ui.ShowTeamBurstUi();
        }
        CharacterChatPartsListView.Instance?.DisplayEnable(false);
        CutinSpriteCameraSetActive(false);
        // While this is true, the closing animation of the choice doesn't bring the cards back.
        IsPlaySequence = true;
        teamBurstAllSequenceEndCallback = teamBurstEndCallback;
        Run(Gather());
    }

    public void LoadCardSprite(int cardMstId, Action<Sprite?> callback) =>
        Run(QuestBattleResourceCacheManager.Instance.LoadCardSSprite(cardMstId, callback));

    // what the clips report
    public void SetPlayTeamBurstTextEnd() => Reach(TeamBurstSequenceState.PlayTeamBurstTextEnd);
    public void SetIsBurstStartSequenceEnd() => Reach(TeamBurstSequenceState.PlayAttack);
    public void OnEndTeamBurstAttackEndEffectPlay() => Reach(TeamBurstSequenceState.EndAttack);
    /// <summary>
    /// Does nothing once the container is destroyed, where a call through Wood would throw.
    /// </summary>
    public void PlayLastWhiteOut() => teamBurstContainerView?.PlayWhiteOutEnd(1.5f);
    public void CutinSpriteCameraSetActive(bool isActive) => cutinSpriteCamera.Active = isActive;

    IEnumerator Join(QuestBattlePrepareTeamBurstInfluenceData[] joiners)
    {
        foreach (var joiner in joiners)
        {
            var (userId, symbol) = (joiner.actionUserId, joiner.teamBurstSymbolMstId);
            Choice.SetSelectedIconImage(symbol);
            attributeTypeList.Add(QuestBattleTeamBurstViewUtil.GetAttributeFromSymbolId(symbol));
            joinPlayerUserIdList.Add(userId);
            Wood.PlayTeamBurstJoinPlayerItem(joiner.selectIndex, userId, symbol, joiner.teamBurstCardMstId);
            // Or-assigned, so that a later joiner doesn't take back what the own player has set.
            Wood.IsJoinMe |= userId == OwnUserId;
            // on auto the server has chosen for the player
            if (userId == OwnUserId && (joiners.Length > 1 || Ui.IsOpenTeamBurstUi)) CloseChoice();
            // Five joiners in one answer take a second in all.
            yield return Wait.Seconds(0.2f);
        }
    }

    static void CloseChoice()
    {
        Ui.HideCardButton();
        Ui.HideTeamBurstUi(0);
    }

    /// <summary>
    /// States are only added, never taken out, and noting one twice has no further effect.
    /// </summary>
    void Reach(TeamBurstSequenceState state) => reached.Add(currentState = state);

    IWait Until(TeamBurstSequenceState state)
    {
        Log.Debug($"Debug_currentState_check->{currentState}");
        // Asks for the state itself and not for the latest one: if AttackExecute came during
        // WaitJoinPlayer, a later wait for it still succeeds.
        return Wait.Until(() => reached.Contains(state));
    }
}
