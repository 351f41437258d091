using System.Numerics;
using Duzoru.Config.QuestBattle;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.EventHandler.QuestBattle;

/// <summary>What the battle's buttons and views tell the scene's controller. A gallery answers only what it shows.</summary>
public interface IQuestBattleUIEventHandler
{
    void OnClickShowSkillDetail(int cardDataId) { }

    /// <param name="cardPosition">Where the card's button stands: the effect of the skill's start is shown there.</param>
    void OnClickUseSkillAttack(int cardDataId, Vector3 cardPosition) { }

    void OnClickUseNormalAttack() { }
    void OnClickSupplyCard() { }
    void OnClickEnoughSpMask() { }
    void OnClickChangeTarget(int memberRank, bool isOwnSide) { }

    /// <param name="isAi">Nothing to switch to the other mode.</param>
    void OnClickChangeAiMode(bool? isAi) { }

    void OnClickFinishNotification(bool isEnable) { }

    void OnClickRetire() { }
    void OnClickConfirmRetireNo() { }
    void OnClickConfirmContinueYes() { }
    void OnClickRetireOnDeathPopupClose() { }

    void OnClickTeamBurst() { }
    void OnClickTeamBurstAttributeButton(AttributeType attributeType) { }
    void OnClickTeamBurstTeamButton(int symbolId) { }
    void OnDebugTeamBurstEffectPlay(TeamBurstEffectType type) { }

    // what the stage reports

    void OnTargetEnemyKill(int memberRank) { }
    void OnEnemyDeadProcess(int receiveUserId, int actionUserId) { }
    void OnEndJoinMeGlow() { }
}
