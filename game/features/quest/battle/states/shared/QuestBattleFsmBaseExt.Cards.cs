using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Util;
using static Duzoru.Controller.QuestBattle.QuestBattleFsm.QuestBattleFsmBase;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// The hand. The client draws ahead of the server, in the same order, and asks for the cards whenever the two may have parted.
public static partial class QuestBattleFsmBaseExt
{
    /// <summary>Shows on the card row which card the server has played on auto.</summary>
    public static void AutoUseSkillCardMovement(this QuestBattleFsmBase fsm, QuestBattleUserActInfluenceData? ownAiAction)
    {
        if (ownAiAction?.actionType != (int)ActionType.Skill) return;
        if (Cards.FindByStatus(StatusType.Active).Find(card => card.CardMstId == ownAiAction.cardMstId) is not { } card)
        {
            fsm.ReloadCards();
            return;
        }
        fsm.PlayCard(card, Ui.GetCardPosition(card.CardDataId));
        if (Cards.GetCardCountByStatusType(StatusType.Active) == 0) fsm.SupplyCard();
    }

    public static void CoolTimeCardAndRefresh(this QuestBattleFsmBase fsm)
    {
        fsm.CoolDown();
        Ui.RefreshDeck();
    }

    public static void UpdateCardSpMask(this QuestBattleFsmBase fsm) => Ui.SetCardSpMask(Own.QuestSp);

    /// <summary>Asks for a new hand. Whether the player can pay for it is the server's to say.</summary>
    public static void SupplyCard(this QuestBattleFsmBase fsm)
    {
        Ui.SetSupplyCardInteractable(false);
        Ui.SetCardSpMask(Own.QuestSp - LoadedConfig.QuestSupplyCardUseSp);
        fsm.CoolDown();
        QuestBattleApi.ReloadDeck(_ =>
        {
            if (!fsm.IsBattleOn) return;
            Ui.HideSupplyCardButton();
            Ui.RefreshDeck();
        }, errors =>
        {
            if (fsm.IsBattleOn) fsm.CurrentBehaviour?.OnCauseAppError(errors.FirstOrDefault());
        });
    }

    /// <summary>The card leaves the hand, and the next one takes its place.</summary>
    internal static void PlayCard(this QuestBattleFsmBase fsm, QuestBattleCardModel card, Vector3 cardPosition)
    {
        card.Use();
        Cards.FindLeastViewSequenceByStatusType(StatusType.SubActive)?.PullFromDeck();
        Ui.HideSkillCard(card.CardDataId);
        Ui.SlideSkillCard();
        Ui.PlaySkillStart(card.CardDataId, cardPosition);
        fsm.RestAfterAct(card.Sp);
    }

    /// <summary>The cards are masked by the SP that will be left: the push that tells so comes later.</summary>
    internal static void RestAfterAct(this QuestBattleFsmBase fsm, int spentSp)
    {
        QuestBattleWaveFsm.DisableDelayButton();
        fsm.CoolTimeCardAndRefresh();
        Ui.SetCardSpMask(Math.Max(Own.QuestSp - spentSp, 0));
    }

    /// <summary>Takes the hand as the server has it. While that is on its way, asking again adds nothing.</summary>
    internal static void ReloadCards(this QuestBattleFsmBase fsm)
    {
        if (Session.ReloadCardsRoutine is not { Ended: false }) Session.ReloadCardsRoutine = fsm.Run(Steps());

        IEnumerator Steps()
        {
            yield return Again.UntilAnswered((done, failed) => QuestBattleApi.GetCurrentDeckData(_ => done(), failed));
            Ui.RefreshDeck();
            fsm.UnmaskInWave();
            if (Cards.GetCardCountByStatusType(StatusType.Active) > 0) Ui.HideSupplyCardButton();
        }
    }

    static void CoolDown(this QuestBattleFsmBase fsm)
    {
        Ui.AllActionButtonActivate(false);
        fsm.Run(Ui.CardCoolTimeEffectAsync(fsm.UnmaskInWave));
    }

    /// <summary>For what ends at some later time: a drama that has begun meanwhile keeps all cards masked.</summary>
    static void UnmaskInWave(this QuestBattleFsmBase fsm)
    {
        if (fsm.CurrentBehaviour is QuestBattleWaveFsm) fsm.UpdateCardSpMask();
        else Ui.AllActionButtonSetMask(true);
    }
}
