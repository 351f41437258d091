/*
 * Shows the main deck's name, cost and power and the bonuses from the running Gvg and quest
 * events. Init hides the bonus panels; SetView of the base class must then store the models before
 * SetMainDeckView writes the texts. SetMainDeckView also looks up both events and moves the total
 * rows to make room. The quest bonus is worked out from the deck at once, while the Gvg bonus is
 * downloaded first and appears when its callback runs.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Model.Card;
using Duzoru.Model.GvgEvent;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.TextColorConfig;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>The main deck, with the totals of the whole deck and what the running events give for it.</summary>
public sealed class MainDeckEditParts : DeckEditParts
{
    /// <summary>
    /// The numbers are used as positions in SubDeckButtonViewChanger, so they must match the order
    /// of its views.
    /// </summary>
    public enum SubDeckButtonStatus { Disable = 0, Enable = 1 }

    // the two rows move together to make room for the bonuses
    static readonly Vector2 MainTotalPartsDefaultPos = new(50, 34), SubTotalPartsDefaultPos = new(50, -34);
    /// <summary>
    /// Each row moves 7 towards the middle, from 34 to 27 and from -34 to -27.
    /// </summary>
    static readonly Vector2 MainTotalPartsCardBonusPos = new(50, 27), SubTotalPartsCardBonusPos = new(50, -27);

    [Authored] Text deckNameValueText = null!, totalDeckCostValueText = null!;
    [Authored] Text totalPowerValueText = null!, mainTotalValueText = null!, subTotalValueText = null!;
    [Authored] DeckAttributeParts attributeParts = null!;
    [Authored, ForEach(typeof(CardRoleType))] ViewChanger deckRoleTypeViewChanger = null!;
    [Authored] ViewChanger SubDeckButtonViewChanger = null!;
    [Authored] Node DeckLineImageParts = null!, MainTotalParts = null!, SubTotalParts = null!;
    [Authored] Node cardBonusParts = null!, cardBonusSeparator = null!;
    [Authored] DeckBonusParts gvgCardBonus = null!, questCardBonus = null!;

    public override void Init()
    {
        // The panels stay hidden until ShowBonus has a value for them.
        gvgCardBonus.Node.Active = questCardBonus.Node.Active = cardBonusParts.Active = false;
        Arrange(hasBonus: false);
    }

    /// <summary>After <see cref="DeckEditParts.SetView"/>.</summary>
    public void SetMainDeckView(int deckDataId)
    {
        // A limit of 0 means that there are no sub decks: their total reads "-" and their button
        // takes the Disable view.
        var hasSubDecks = userModel.MaxTeamSubDeckCardNum > 0;
        var cost = $"<color={GetHtmlColor(TextColor.Yellow)}>{Number(deckModel.TotalDeckCost)}</color>";
        totalDeckCostValueText.Content = DeckWords.OutOf(cost, userModel.DeckCost);
        attributeParts.SetView(deckModel);
        // The job bonus is added to the whole total only, so with a bonus this number isn't the
        // plain TotalPower of the deck.
        totalPowerValueText.Content = Number(deckModel.TotalPower + jobBonusModel.Power());
        mainTotalValueText.Content = Number(deckModel.MainToralPower);
        subTotalValueText.Content = hasSubDecks ? Number(deckModel.SubToralPower) : "-";
        deckRoleTypeViewChanger.Current = deckModel.RoleType;
        SubDeckButtonViewChanger.Current = (int)(hasSubDecks ? SubDeckButtonStatus.Enable : SubDeckButtonStatus.Disable);
        SetDeckName(deckModel.DeckName);

        var gvg = GvgEventMstModelRepository.Instance.GetGvgEventMstModel();
        var quest = QuestEventMstModelRepository.Instance.GetOpenEvent();
        // Goes by the events and not by the loaded bonuses, so the rows already stand in place
        // when the Gvg panel appears later.
        Arrange(hasBonus: gvg != null || quest != null);
        // The separator is needed only between two panels.
        cardBonusSeparator.Active = gvg != null && quest != null;
        if (gvg != null) SetGvgCardBonus(deckDataId, gvg);
        if (quest != null) SetQuestCardBonus(deckDataId, quest);
    }

    public void SetDeckName(string? deckName) => deckNameValueText.SetLine(deckName);

    /// <summary>The scene runs the request: this side may be hidden meanwhile.</summary>
    public void SetGvgCardBonus(int deckDataId, GvgEventMstModel gvgEventMstModel)
    {
        BaseController.Instance?.StartCoroutineFromController(ShowStored());

        IEnumerator ShowStored()
        {
            var (bonuses, contest) = (GvgEventCardBonusDataModelRepository.Instance, gvgEventMstModel.GvgEventMstId);
            // The download has to finish before the next step reads the bonus for this deck and
            // event.
            yield return bonuses.Download(contest, null);
            yield return bonuses.GetGvgEventCardBonusDataModel(deckDataId, contest,
                found => ShowBonus(gvgCardBonus, Percent(found.Bonus), Percent(gvgEventMstModel.MaxRatio)));
        }
    }

    /// <summary>
    /// Needs the deck from SetView. Unlike the Gvg ratios, this bonus is passed on as a whole
    /// percentage without conversion.
    /// </summary>
    public void SetQuestCardBonus(int deckDataId, QuestEventMstModel questEventMstModel) =>
        ShowBonus(questCardBonus, deckModel.GetQuestPointBonus(questEventMstModel.QuestEventMstId), LoadedConfig.QuestEventMaxBonus);

    public void ReloadMainDeckCardBonusBadgeTween() => ReloadBadges();

    /// <summary>
    /// Switches on the shared frame together with the panel, since Init has hidden both.
    /// </summary>
    void ShowBonus(DeckBonusParts panel, int percent, int most)
    {
        cardBonusParts.Active = panel.Node.Active = true;
        panel.SetCurrentBonus(percent);
        panel.SetMaxBonus(most);
    }

    void Arrange(bool hasBonus)
    {
        DeckLineImageParts.Active = !hasBonus;
        MainTotalParts.Area!.AnchoredPosition = hasBonus ? MainTotalPartsCardBonusPos : MainTotalPartsDefaultPos;
        SubTotalParts.Area!.AnchoredPosition = hasBonus ? SubTotalPartsCardBonusPos : SubTotalPartsDefaultPos;
    }

    /// <summary>
    /// Rounds, where a bare cast would cut off: 0.375 becomes 37.5 and then 38. MathF.Round takes
    /// an exact half to the even neighbour, so 0.125 gives 12.
    /// </summary>
    static int Percent(float fraction) => (int)MathF.Round(fraction * 100);
}

/// <summary>What an event gives for the deck, and the most that it gives.</summary>
public sealed class DeckBonusParts : Component
{
    [Authored] Text cardBonusValueText = null!, cardBonusMaxValueText = null!;

    public void SetCurrentBonus(int bonusPercent) => cardBonusValueText.Content = $"+{bonusPercent}%";
    public void SetMaxBonus(int maxBonus) => cardBonusMaxValueText.Content = $"+{maxBonus}%";
}
