/*
 * Loads the player's cards on start, takes the one with the highest rarity and hands it to the
 * status, skill, sheet and slot views. That card is kept and serves both gestures: a tap lays a
 * made-up growth preview over the two status views and runs the particles, a long press opens the
 * skill popup with it.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.CardMerge;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>What the scenes need in which cards grow. A tap on the card grows it, a long press tells of its skills.</summary>
public sealed class CardGalleryController : BaseController, ICardViewClickEventHandler, ICardViewPressEventHandler
{
    [Authored] CardStatus cardStatus = null!;
    [Authored] SkillStatus skillStatus = null!;
    [Authored] SkillDetailScrollView sheets = null!;
    [Authored] SimpleCardView slot = null!;

    CardModel? card;

    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        // Taps do nothing until a card has been loaded, or if the player has none.
        if (card == null) return;
        // The record is filled here and not by a merge: attack and defence are the card's own plus
        // 66, so 1000 becomes 1066, while levels and percentages are fixed. The card itself keeps
        // its values.
        var preview = CardPreMergeDataModelRepository.Instance.GetByRecord(new()
        {
            level = 7, afterAttack = card.Attack + 66, afterDefence = card.Defence + 66, afterExpPercent = 40,
            frontSkillLevel = 1, backSkillLevel = 3, autoSkillLevel = 1, questSkillLevel = 20,
            frontSkillExpPercent = 70, backSkillExpPercent = 20,
        });
        cardStatus.SetPreMergeView(preview, card);
        skillStatus.SetPreMergeView(preview, card);
        Run(view.Get<CardParticleEffectParts>()!.ParticleStart(1, 0, 1));
    }

    public void OnPressCard(int cardMstId, int cardDataId, Node view) =>
        OnShowPopup("CommonCardSkillPopUpParts", new CommonCardSkillPopUp.InitialData(cardMstId, card!), null);

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        List<CardModel> cards = [];
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, OnShowErrorPopup, isBlock: true);
        // MaxBy gives null for an empty list, and the views are then left untouched. Among cards
        // of equal rarity the first one wins.
        if (cards.MaxBy(static found => found.Rarity) is not { } best) yield break;
        card = best;
        cardStatus.SetViewForMerge(best);
        skillStatus.SetSkillView(best);
        // The quest skill comes first and is the only one marked as new; the auto skill gets no
        // sheet.
        sheets.SetView(Sheet(best.QuestSkill, isNew: true), Sheet(best.FrontSkill), Sheet(best.BackSkill), null, null);
        slot.Init(best);
        // Waits for the picture last, so that the views above are filled before it has loaded.
        yield return CardAssetLoader.Instance.LoadCardSSprite(best.CardMst, slot.SetCardImage);
    }

    static SkillDetailScrollView.SkillDetailData Sheet(CardSkill skill, bool isNew = false) =>
        new(skill.RoleType, skill.Name, skill.Sp, skill.Description, skill.Level, skill.MaxLevel, isNew);
}
