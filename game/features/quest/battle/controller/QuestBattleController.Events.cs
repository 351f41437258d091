/*
 * Passes taps, reports from the stage and failed calls on to the battle's current state, held in
 * Behaviour. Without a state, most of them do nothing. What concerns only the screen goes through
 * Ui instead, which is null while the first state loads the battle. Failed calls take one of two
 * ways: a state that allows questions shows the retry popup, and otherwise a single delayed retry
 * is made.
 */
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.QuestBattle.QuestBattleFsm;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.View.Common;
using Engine;
using Zephan;
using Zephan.Http;

namespace Duzoru.Controller.QuestBattle;

// What the player, the stage and failed calls tell the battle. Nearly all of it is the current state's business.
public sealed partial class QuestBattleController : IQuestBattleUIEventHandler
{
    const string MenuPopup = "MenuPopup";
    const float SilentRetryDelay = 1;

    /// <summary>
    /// True from the first silent failure until its retry starts; failures in between schedule
    /// nothing of their own.
    /// </summary>
    bool isRetryDue;

    /// <summary>Nothing while the battle loads, and once it is being left.</summary>
    QuestBattleUiManager? Ui => Behaviour is null or QuestBattleInitialStageFsm ? null : QuestBattleUiManager.Instance;

    public void OnClickShowSkillDetail(int cardDataId) => Behaviour?.OnClickShowSkillDetail(cardDataId);
    public void OnClickUseSkillAttack(int cardDataId, Vector3 cardPosition) => Behaviour?.OnClickUseSkillCard(cardDataId, cardPosition);
    public void OnClickUseNormalAttack() => Behaviour?.OnClickNormalAttack();
    public void OnClickSupplyCard() => Behaviour?.OnClickSupplyCard();
    public void OnClickEnoughSpMask() => Behaviour?.OnClickEnoughSpMask();
    public void OnClickChangeTarget(int memberRank, bool isOwnSide) => Behaviour?.ChangeTarget(memberRank, isOwnSide, fromUserAction: true);
    public void OnClickChangeAiMode(bool? isAi) => Behaviour?.OnClickChangeAiMode(isAi);
    public void OnClickFinishNotification(bool isEnable) => Behaviour?.OnClickFinishNotification(isEnable);

    public void OnClickRetire() => Behaviour?.OnClickRetire();
    public void OnClickConfirmContinueYes() => Behaviour?.OnClickContinue();
    public void OnClickRetireOnDeathPopupClose() => Ui?.HideRetireOnDeathPopup();

    /// <summary>Back to where the question came from.</summary>
    public void OnClickConfirmRetireNo()
    {
        // A player whose own member is dead returns to the death popup. One who is alive, or whose
        // member isn't found, returns to the menu.
        if (QuestBattleMemberModelRepository.Instance.FindOwn()?.IsDead() == true) Ui?.ShowRetireOnDeathPopup();
        else OnShowPopup(MenuPopup, null);
    }

    public void OnClickTeamBurst() => Behaviour?.OnClickTeamBurst();
    public void OnClickTeamBurstTeamButton(int symbolId) => Behaviour?.OnSelectTeamBurstSymbol(symbolId);
    public void OnDebugTeamBurstEffectPlay(TeamBurstEffectType type) => Behaviour?.DebugTeamBurstEffect(type);

    public void OnClickTeamBurstAttributeButton(BattleConfig.AttributeType attributeType)
    {
        // A tap that arrives after the burst choice has closed, or while there is no Ui, is
        // dropped here.
        if (Ui is { IsOpenTeamBurstUi: true } ui) ui.PlayTeamBurstUiTeamButtonList(attributeType);
    }

    public void OnTargetEnemyKill(int memberRank) => Behaviour?.OnTargetEnemyKill(memberRank);
    /// <summary>
    /// The order changes here: the stage names the receiver first, the state expects the one who
    /// acted first. Both are plain ints, so the compiler won't notice a mix-up.
    /// </summary>
    public void OnEnemyDeadProcess(int receiveUserId, int actionUserId) => Behaviour?.OnEnemyDeadProcess(actionUserId, receiveUserId);
    public void OnEndJoinMeGlow() => Behaviour?.OnEndJoinMeGlow();

    public void OnChangeSharedFromUser(QuestBattleSharedFromUserRes? res)
    {
        // An answer without a user changes nothing.
        if (res?.user is { } user) QuestBattleDataManager.Instance.ShareTarget(user);
    }

    public override void EndMiniConversation(MiniConversationPopup? popup)
    {
        // The flag is cleared and the state told even without a popup; only the base class needs
        // one.
        IsShowTutorialPopup = false;
        if (popup != null) base.EndMiniConversation(popup);
        Behaviour?.OnEndTutorialMiniConversation();
    }

    /// <summary>The key never leaves the battle.</summary>
    public override void OnPressAndroidBackKey()
    {
        // An open popup takes the key first, then the chat if it has something to go back from.
        // Only when neither does, and the menu button could be pressed, does the menu open. A
        // missing chat counts as not having used the key.
        if (popupParts?.Popup is { } popup) popup.OnClickAndroidBackKey();
        else if (chat?.GoBack() != true && Ui?.IsMenuButtonInteractable() == true) OnShowPopup(MenuPopup, null);
    }

    /// <summary>
    /// Only the first error is passed on; without a list the state receives null.
    /// </summary>
    public override void OnShowErrorPopup(IEnumerable<NubboResError>? errors) => Behaviour?.OnCauseAppError(errors?.FirstOrDefault());

    /// <summary>While the battle runs no question may cover it: the call is simply made again.</summary>
    public override void OnShowErrorRetryPopup(string message, Action okAct, bool isLock)
    {
        // Without a state there is nobody to ask, so the silent retry is used then too. If three
        // calls fail within the one-second delay, only the first okAct is kept and run.
        if (Behaviour is { AsksBeforeRetry: true }) base.OnShowErrorRetryPopup(message, okAct, isLock);
        else if (!isRetryDue)
        {
            // one retry sends all calls that have failed meanwhile; it must come even if the scene has been left by then
            isRetryDue = true;
            ZephanCoroutine.Process(Wait.Seconds(SilentRetryDelay), () =>
            {
                // Cleared before the call, so that a retry which fails at once can schedule the
                // next one.
                isRetryDue = false;
                okAct();
            });
        }
    }
}
