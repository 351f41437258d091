using System.Numerics;
using System.Text.Json.Nodes;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using LumoCommon.Config;
using LumoCommon.Core.Local;
using Zephan.Http;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// All that can happen to a state, and what it does about it unless it knows better.
public abstract partial class QuestBattleFsmBase
{
    const string NotEnoughSp = "SPが不足しています";
    const string NotInRoom = "通信が切れています。つながるまでお待ちください。";

    /// <summary>What the player chose in earlier battles.</summary>
    internal static QuestBattleLocalConfigValue LocalConfig => Kvs.Instance.GetDataSync<QuestBattleLocalConfigValue>() ?? new();

    // from the relay

    public virtual void OnJoin(JsonNode? json) { }
    public virtual void OnLeave(JsonNode? json) { }
    public virtual void OnJoinRoomMe(QuestBattleJoinRoomMeRes res) { }
    public virtual void OnChangeSharedFromUser(QuestBattleSharedFromUserRes res) { }
    public virtual void OnSystemBattleOuttime(QuestBattleSystemBattleOuttimeRes res) { }
    public virtual void OnSystemScheduleInfo(QuestBattleSystemScheduleInfoRes res) { }
    public virtual void OnUserAct(QuestBattleUserActRes res) { }
    public virtual void OnPrepareTeamBurstInfluence(QuestBattlePrepareTeamBurstRes res) { }
    public virtual void OnQuestContinue(QuestBattleQuestContinueRes res) => this.OnQuestContinueGeneral(res);
    public virtual void OnCauseError(JsonNode? payload) => this.OnCauseErrorGeneral(payload);

    /// <summary>The server refused an act or a call.</summary>
    public virtual void OnCauseAppError(NubboResError? error) { }

    public virtual void OnJoinRoomMember(QuestBattleJoinRoomMemberRes res)
    {
        if (res is { showEffect: true, member: { } member }) JoinNewMemberList.Add(member.userId);
    }

    public virtual void OnUserRetire(QuestBattleUserRetireRes res)
    {
        if (!res.success || Members.FindByUserIdAndSide(res.userId, SideType.Lhs) is not { } coach) return;
        coach.Retire();
        if (coach.IsOwn()) TransitionDirect(QuestBattleState.GameOverTextDrama);
        // in these two states the coach hasn't been seen yet
        if (this is not (QuestBattleInitialStageFsm or QuestBattleJoinMeDramaFsm)) Run(this.ShowRetire(res.userId));
    }

    // from the player

    public virtual void OnClickUseSkillCard(int cardDataId, Vector3 cardPosition) { }
    public virtual void OnClickNormalAttack() { }
    public virtual void OnClickSupplyCard() { }
    public virtual void OnClickShowSkillDetail(int cardDataId) { }
    public virtual void OnClickContinue() { }
    public virtual void OnClickTeamBurst() { }
    public virtual void OnSelectTeamBurstSymbol(int symbolId) { }
    public virtual void OnEndTutorialMiniConversation() { }
    public virtual void OnClickEnoughSpMask()
    {
        if (!Ui.IsRowResting && CanSend()) Ui.ShowSystemMessage(NotEnoughSp);
    }

    public virtual void OnClickChangeAiMode(bool? isAi)
    {
        PlayClick();
        // the toggle goes by what the server last said of the player, which may be long past on a silent line
        if (!Ui.LineSign.IsShown || CanSend()) this.ToggleAiMode(isAi);
    }

    public virtual void OnClickRetire()
    {
        if (CanSend()) Session.Room!.UserRetire();
    }

    public virtual void OnClickFinishNotification(bool isEnable) =>
        ChangeLocalConfig(config => config.isFinishNotificationEnable = isEnable);

    // from the stage and the machine

    public virtual void OnEnemyDeadProcess(int actionUserId, int receivedUserId) => this.EnemyDeadProcess(actionUserId, receivedUserId);
    public virtual void OnTargetEnemyKill(int memberRank) { }
    public virtual void OnEndJoinMeGlow() { }
    public virtual void OnFocusChanged(bool hasFocus) { }
    public virtual void OnPauseChanged(bool isPaused) { }
    public virtual void StartTeamBurst() { }
    public virtual void DebugTeamBurstEffect(TeamBurstEffectType type) { }

    internal static void ChangeLocalConfig(Action<QuestBattleLocalConfigValue> change)
    {
        var config = LocalConfig;
        change(config);
        Kvs.Instance.SetData(config);
    }

    /// <summary>Outside the room or on a silent line nothing would arrive. The player is told so, and the caller changes nothing.</summary>
    protected static bool CanSend()
    {
        if (Session.IsInRoom && !Ui.LineSign.IsShown) return true;
        Ui.ShowSystemMessage(NotInRoom);
        return false;
    }

    protected static void PlayClick() => BattleSounds.Play(SoundCommonConfig.GetSoundPlayData(CommonSeType.SeButtonClick));
}
