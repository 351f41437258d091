/*
 * Sums up a deck as an item in a list, with its name, power, cost, card count and role. SetView
 * keeps the deck and fills the texts and buttons; it must come first, since derived parts go on
 * from deckModel and totalPower. DeckTopItemParts adds the choice of the deck for guild battles.
 * DeckTopItemButton collects the deck's number, id and bonus data until a press hands them to the
 * controller in one call.
 */
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>A deck in short, as one of several to choose from.</summary>
public class DeckBaseParts : Component
{
    [Authored] Text deckNameText = null!, totalPowerValueText = null!, totalCostValueText = null!, totalSetValueText = null!;
    [Authored] DeckAttributeParts attributeParts = null!;
    [Authored] protected DeckTopItemButton deckButton = null!;
    [Authored] DeckStatusViewButton statusViewButton = null!;
    [Authored, ForEach(typeof(CardRoleType))] ViewChanger roleTypeIcon = null!;

    /// <summary>
    /// Null for a place without a deck; derived classes have to check it.
    /// </summary>
    protected DeckModel? deckModel;

    /// <summary>With what the coach's rings add.</summary>
    public int totalPower { get; private set; }

    /// <param name="index">Its number in the list, from 1.</param>
    public virtual void SetView(int index, DeckModel? deckModel, UserModel userModel, JobBonusModel? jobBonusModel)
    {
        this.deckModel = deckModel;
        statusViewButton.SetInteractable(deckModel != null);
        // Without a deck only the status button is switched off. The texts, totalPower and the id
        // in deckButton stay as they were.
        if (deckModel == null) return;
        // Kept as a number because DeckQuestParts compares it with the power that a quest needs.
        totalPower = deckModel.TotalPower + jobBonusModel.Power();
        deckNameText.SetLine(deckModel.DeckName);
        totalPowerValueText.Content = Number(totalPower);
        totalCostValueText.Content = $"{Number(deckModel.TotalDeckCost)}/{Number(userModel.DeckCost)}";
        totalSetValueText.Content = $"{Number(deckModel.DeckCardNum)}/{Number(userModel.MaxDeckCardNum)}";
        attributeParts.SetView(deckModel);
        roleTypeIcon.Current = deckModel.RoleType;
        statusViewButton.SetView(deckModel.DeckDataId);
        deckButton.SetDeckId(index, deckModel.DeckDataId);
    }
}

/// <summary>A row in the list of the player's decks.</summary>
public sealed class DeckTopItemParts : DeckBaseParts
{
    [Authored] DeckEditSetGvgButton SettingGuildBattleButton = null!;
    [Authored] Node currentSettingGuildBattleButton = null!;
    [Authored] Text currentSettingGuildBattleText = null!;

    /// <summary>
    /// Call it after SetView, which supplies the deck; without one nothing changes.
    /// </summary>
    public void SetGuildBattleButton()
    {
        if (deckModel == null) return;
        SettingGuildBattleButton.SetDeckId(deckModel.DeckDataId);
        currentSettingGuildBattleButton.Active = deckModel.IsGvg || deckModel.IsGvgCurrentSet;
        // One of the two is shown at a time: the mark for a deck in use, or the button that
        // chooses it.
        SettingGuildBattleButton.Node.Active = !currentSettingGuildBattleButton.Active;
        currentSettingGuildBattleText.Content = DeckWords.InUse(deckModel);
    }
}

/// <summary>Without a deck's id it asks for a new one.</summary>
public sealed class DeckTopItemButton : BaseButton<IDeckTopItemEventHandler>
{
    int index, deckDataId;
    bool isViewBonusIcon;
    List<int> questEventCardSeriesBonusMstIdList = [];

    public void SetDeckId(int index, int deckDataId) => (this.index, this.deckDataId) = (index, deckDataId);

    /// <summary>
    /// A null list becomes an empty one, so the handler gets a list in either case. This is set
    /// apart from the id, as only quest offers call it.
    /// </summary>
    public void SetBunusData(bool isViewBonusIcon, List<int>? seriesMstIds)
    {
        this.isViewBonusIcon = isViewBonusIcon;
        questEventCardSeriesBonusMstIdList = seriesMstIds ?? [];
    }

    public override void Execute(IDeckTopItemEventHandler controller) =>
        controller.OnClickDeckTopItemButton(index, deckDataId, isViewBonusIcon, questEventCardSeriesBonusMstIdList);
}
