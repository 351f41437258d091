/*
 * Stands in for the battle's logic behind the HUD: the clicks arrive here as event handlers and
 * are answered from the local snapshot. The base class builds stage, HUD and coaches, then calls
 * AddButtons, which prepares popups and snapshot, deals a hand and adds the shows. A played card
 * leaves the hand in OnClickUseSkillAttack, then Sing takes its SP, raises the combo and lets Act
 * strike the shadows. ShowHand brings the HUD in line with the new SP.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Common;
using Duzoru.View.QuestBattle;
using Engine;
using Zephan;

namespace Duzoru.Controller.Common;

/// <summary>The quest battle's HUD without a server. Its cards can be played, and a button shows each of the other things.</summary>
public sealed partial class QuestHudGalleryController : QuestStageGalleryController, IQuestBattleUIEventHandler
{
    const int MaxSp = 20, Boost = 21;

    [Authored] PopupView skillNote = null!;

    /// <summary>
    /// Grows with every attack and is never set back.
    /// </summary>
    int combo;

    static QuestBattleMemberModel Own => QuestBattleMemberModelRepository.Instance.FindOwn()!;
    static QuestBattleCardModelRepository Cards => QuestBattleCardModelRepository.Instance;

    public void ToggleButtons() => buttons.Active = !buttons.Active;

    public void OnClickShowSkillDetail(int cardDataId) => OnShowPopup("SkillDetailPopup", Cards.FindById(cardDataId), null);
    public void OnClickEnoughSpMask() => Ui.ShowSystemMessage("SPが不足しています");
    public void OnClickChangeTarget(int memberRank, bool isOwnSide) => Ui.ChangeOwnTarget(memberRank, isOwnSide);
    /// <summary>
    /// Null means the other mode: with AI off, it is switched on and the HUD gets 1.
    /// </summary>
    public void OnClickChangeAiMode(bool? isAi) => Ui.ChangeAiMode((Own.IsAi = isAi ?? !Own.IsAi) ? 1 : 0, Own);
    /// <summary>
    /// Card 0 and no SP, so the attack is free and does the base damage of 120.
    /// </summary>
    public void OnClickUseNormalAttack() => Sing(0, 0);
    public void OnClickRetireOnDeathPopupClose() => Ui.HideRetireOnDeathPopup();
    public void OnClickConfirmContinueYes() => SetHp(Coaches, FullHp);

    /// <summary>
    /// A dead player returns to the retire popup, a living one to the menu.
    /// </summary>
    public void OnClickConfirmRetireNo()
    {
        if (Own.IsDead()) Ui.ShowRetireOnDeathPopup();
        else OnShowPopup("MenuPopup", null);
    }

    public void OnClickUseSkillAttack(int cardDataId, Vector3 cardPosition)
    {
        var card = Cards.FindById(cardDataId)!;
        card.Use();
        // The waiting card with the lowest viewSequence moves up; with none waiting, nothing is
        // drawn.
        Cards.FindLeastViewSequenceByStatusType(StatusType.SubActive)?.PullFromDeck();
        Ui.HideSkillCard(cardDataId);
        Ui.SlideSkillCard();
        Ui.PlaySkillStart(cardDataId, cardPosition);
        Sing(card.CardMstId, card.Sp);
    }

    /// <summary>Also fills the player's SP.</summary>
    public void OnClickSupplyCard()
    {
        // Five cards replace the whole hand: places 1 to 4 are active, place 5 waits as SubActive.
        Snapshot.QuestBattleCard = [.. Enumerable.Range(1, 5).Select(place => new QuestBattleCardRecord
        {
            cardDataId = place, cardMstId = NextCard(), viewSequence = place, roleType = place % 4 + 1,
            skillLevel = place, skillMaxLevel = 15,
            status = (int)(place <= 4 ? StatusType.Active : StatusType.SubActive),
        })];
        ShowHand(sp: MaxSp);
    }

    protected override void AddButtons()
    {
        // The HUD brings its own popup list. The scene's list is destroyed and the field changed
        // before the views are added, so that they land in the new one.
        popupParts!.Node.DestroyNow();
        popupParts = Ui.Node.FindDown<PopupList>()!;
        popupParts.Init(null);
        AddPopupViewList([skillNote, .. PopupManager.Instance!.GetPopupViewList()]);

        Snapshot.QuestBattle = new() { currentWaveNum = 1, totalWaveNum = 3 };
        Snapshot.QuestBattleGeneral = new() { gainBronzeTreasureNum = 3, gainSilverTreasureNum = 1 };
        Snapshot.QuestBattleBoostItem = [new() { effectItemMstId = Boost }, new() { effectItemMstId = Boost + 1 }];
        (Own.OwnTargetMemberRank, Own.EnemyTargetMemberRank) = (2, 1);
        foreach (var coach in Coaches.Skip(3))
        {
            // Set before ReInit, so the status display is built anew with the flag in place.
            coach.Member.IsAi = true;
            coach.StatusPartsView!.ReInit();
        }
        Ui.InitWaveChange();
        Ui.UpdateTimer(TimeSpan.FromSeconds(545));
        Ui.SetRewardCount(gold: 0, silver: 1, bronze: 3);
        Ui.ChangeAiMode(0, Own);
        Ui.AllActionButtonActivate(true);
        // Deals the first hand and fills the SP, just as the supply button does.
        OnClickSupplyCard();
        AddShows();
    }

    void Sing(int cardMstId, int sp)
    {
        UserActionTimer.Instance!.StartDelay(Ui.ActionDelayTime);
        Run(Ui.CardCoolTimeEffectAsync(null));
        ShowHand(Own.QuestSp - sp);
        // One hit for each living shadow. With three of them the combo goes 3, 6, 9, 12, 15, and
        // the fifth attack is the first above 12 and counts as maximum. The rate is a whole
        // division: 3 gives 1.
        Ui.SetCurrentComboCount(combo += Shadows.Count);
        Ui.ComboCounter.UpdateComboRate(combo / 2, isMax: combo > 12);
        Ui.ComboCounter.UpdateComboLimitMater(default, default(DateTime).AddSeconds(10));
        // A card of 4 SP does 120 + 4 * 70 = 400 damage.
        Act(Coaches[0], cardMstId, ActionFlag.Damage, 120 + sp * 70, Shadows);
    }

    static void ShowHand(int sp)
    {
        Ui.UpdateOwnSp(Own.QuestSp = sp, MaxSp);
        Ui.RefreshDeck();
        Ui.SetCardSpMask(sp);
        Ui.UpdateCardSupllyButtonStatus(true);
    }

    /// <summary>
    /// Writes the HP without the lower limit of 1 that Act keeps, which is how a coach can be dead
    /// in the gallery.
    /// </summary>
    static void SetHp(IEnumerable<QuestBattleCharacterBase> coaches, int hp)
    {
        foreach (var coach in coaches) coach.Member.Hp = hp;
        if (Own.IsDead()) Ui.ShowRetireOnDeathPopup();
    }
}
