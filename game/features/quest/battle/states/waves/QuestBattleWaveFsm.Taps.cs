/*
 * Answers the player's taps during a wave: cards, attacks, supply, continue and the team burst.
 * Skill cards and normal attacks pass through BeginAct, which refuses them during a rest and
 * otherwise starts the next one through UserActionTimer. What is allowed goes to the room, and the
 * outcome comes back with the server's messages.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Common;
using Zephan;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// What the player does in a wave.
public abstract partial class QuestBattleWaveFsm
{
    /// <summary>Long enough to see which symbol was chosen.</summary>
    const float SymbolLingers = 0.4f;

    public override void OnClickUseSkillCard(int cardDataId, Vector3 cardPosition)
    {
        // The card is checked first, because BeginAct already starts the rest: a card that can't
        // be played must not cost the player her turn.
        if (Cards.FindById(cardDataId) is not { Status: StatusType.Active } card || !BeginAct()) return;
        Session.Room!.SkillExecPlayer(cardDataId, Own.OwnTargetMemberRank, Own.EnemyTargetMemberRank);
        this.PlayCard(card, cardPosition);
    }

    public override void OnClickNormalAttack()
    {
        if (!BeginAct()) return;
        Session.Room!.AttackPlayer(Own.OwnTargetMemberRank, Own.EnemyTargetMemberRank);
        // The attack has a price in SP, which is handed on for the rest that follows.
        this.RestAfterAct(LoadedConfig.QuestNormalAttackUseSp);
    }

    /// <summary>
    /// Shares the rest with the other acts but doesn't pass through BeginAct, so it neither closes
    /// the guide's popup nor resets the silence.
    /// </summary>
    public override void OnClickSupplyCard()
    {
        if (IsResting) return;
        UserActionTimer.Instance!.StartDelay(DefaultActionDelay);
        this.SupplyCard();
        PlayClick();
    }

    public override void OnClickShowSkillDetail(int cardDataId)
    {
        if (Cards.FindById(cardDataId) is { } card) Controller.OnShowPopup("SkillDetailPopup", card, null);
    }

    public override void OnClickContinue()
    {
        if (!CanSend()) return;
        // Raised before the request, so that the pushes that come before the answer don't offer
        // the continue again.
        Session.IsWaitingQuestContinue = true;
        Session.Room!.QuestContinue();
    }

    /// <summary>
    /// Only opens the panel. Nothing is sent until a symbol has been chosen.
    /// </summary>
    public override void OnClickTeamBurst()
    {
        if (Own.IsDead()) return;
        Ui.InitTeamBurstUi();
        PlayClick();
    }

    public override void OnSelectTeamBurstSymbol(int symbolId)
    {
        // She may have fallen while the panel was open, and then it closes at once without a
        // choice.
        if (Own.IsDead()) Ui.HideTeamBurstUi(0);
        // the panel lingers after the player's choice
        else if (Ui.IsOpenTeamBurstUi && CanSend())
        {
            BattleSounds.Play(sounds => sounds.SeTeamBurstUiTeamButtonClick);
            Ui.HideTeamBurstUi(SymbolLingers);
            Session.Room!.SelectTeamBurstCard(symbolId);
        }
    }

    internal static void DisableDelayButton() => Ui.SetAttackActionButtonInteractable(false);

    /// <summary>False while the player rests from her last act, or is out of the room.</summary>
    bool BeginAct()
    {
        // doing what the guide says is an answer too
        if (Controller.IsShowTutorialPopup)
            Controller.EndMiniConversation(Controller.PopupParts?.CurrentPopupList.OfType<MiniConversationPopup>().FirstOrDefault());
        // The guide's popup has been ended by now, so even a tap that is refused here dismisses
        // it.
        if (IsResting || !CanSend()) return false;
        HearPlayer();
        // From here IsResting is true, and a quick second tap is turned away until the delay is
        // over.
        UserActionTimer.Instance!.StartDelay(DefaultActionDelay);
        BattleSounds.Play(sounds => sounds.SeClickCard);
        return true;
    }

    /// <summary>
    /// Any accepted act starts the count towards the reminder anew and takes the pointer away. The
    /// end of the wave does the same, so nothing carries over.
    /// </summary>
    void HearPlayer()
    {
        silence = 0;
        Ui.PointToCards(false);
    }
}
