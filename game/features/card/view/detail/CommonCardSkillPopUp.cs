/*
 * Shows a popup with a card's header and its quest, front, back and auto skills. Show takes the
 * card out of InitialData, fills the header, opens the popup through the base class and then fills
 * the four skill views through Initialize.
 */
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.CardDetail;

/// <summary>The skills of a card, without the rest of its details.</summary>
public sealed partial class CommonCardSkillPopUp : PopupView
{
    public sealed record InitialData(int cardMstId, CardModel cardModel);

    [Authored] CardHeaderParts headerParts = null!;
    [Authored] SkillDetailPartsView questSkillDetailParts = null!, frontSkillDetailParts = null!;
    [Authored] SkillDetailPartsView backSkillDetailParts = null!, autoSkillDetailParts = null!;

    CardModel cardModel = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the call before base.Show, so the base class receives neither
        // the container nor the action.
        if (data is not InitialData initial) return;
        // Must be stored first, because SetHeaderParts takes no argument and reads the card from
        // this field.
        cardModel = initial.cardModel;
        SetHeaderParts();
        base.Show(container, data, action);
        Initialize(cardModel);
    }

    public void SetHeaderParts() => headerParts.SetView(cardModel);

    public void Initialize(CardModel? card)
    {
        // Without a card the skill views keep what they showed before.
        if (card == null) return;
        SetSkillDetailParts(questSkillDetailParts, card.QuestSkillMst, card.QuestSkillMaxLevel, card.QuestSkillLevel);
        SetSkillDetailParts(frontSkillDetailParts, card.FrontSkillMst, card.FrontSkillMaxLevel, card.FrontSkillLevel);
        SetSkillDetailParts(backSkillDetailParts, card.BackSkillMst, card.BackSkillMaxLevel, card.BackSkillLevel);
        SetSkillDetailParts(autoSkillDetailParts, card.AutoSkillMst, card.AutoSkillMaxLevel, card.AutoSkillLevel);
    }

    /// <summary>
    /// The level reads as current/maximum, such as 3/10. For a missing skill the view ignores this
    /// text and writes a hyphen.
    /// </summary>
    public static void SetSkillDetailParts(SkillDetailPartsView view, SkillMstRecord? skill, int skillMaxLevel, int skillLevel) =>
        view.SetView(skill, SkillDetailPartsView.TextSkillLevelHeading, $"{skillLevel}/{skillMaxLevel}");
}
