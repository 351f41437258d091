/*
 * Declares the calls by which deck views pass a player's choice to the scene controller that
 * implements them. The interfaces are small, so a controller takes on only what its scene offers:
 * the top scene implements the first three, the gallery the first two with answers of its own. No
 * method returns a value, so whatever follows from a choice has to reach the view by another call.
 */
using Duzoru.Model.Deck;
using Duzoru.Model.Skill;
using Duzoru.View.Common;
using Duzoru.View.Deck;

namespace Duzoru.EventHandler.Deck;

// What the buttons of decks ask of their scene. The quest menu answers the first two as well.

public interface IDeckTopItemEventHandler
{
    /// <summary>
    /// A deckDataId of 0 means that no deck exists yet; the top scene then opens card selection
    /// instead of the editor.
    /// </summary>
    void OnClickDeckTopItemButton(int index, int deckDataId, bool isViewBonusIcon, List<int> questEventCardSeriesBonusMstIdList);
}

public interface IDeckStatusViewEventHandler
{
    void OnDeckStatusView(int deckDataId);
}

public interface IDeckEditSetGvgEventHandler
{
    void OnSetGvgDeck(int deckId);
}

public interface IDeckEventHandler
{
    void OnViewChangeDeck();
    void OnChangeTab(QiraTeam team);
    void OnClickSetRecommendAll();
    void OnClickResetAll();
    void ShowCardInfoTypePopup(DeckType type);
    void OnClickMiniTutorialButton();
    void OnClickDeckMenuPopup();
}

public interface IDeckEditCardEventHandler
{
    void OnEditDeck();
}

public interface IDeckEditCopyEventHandler
{
    void OnDeckCopy();
}

public interface IDeckEditDeleteEventHandler
{
    void OnDeleteDeck();
}

public interface IDeckEditNameEventHandler
{
    /// <summary>
    /// deckName may be null, and an implementer has to cope with that.
    /// </summary>
    void OnEditDeckName(string? deckName, PopupView popupView);
}

public interface IDeckSkillListSkillTabEventHandler
{
    void OnSelect(SkillCategory skillCategory);
}

public interface IDeckSetEventHandler
{
    void OnClickDeckSet();
}

public interface IDeckCardResetEventHandler
{
    void OnReset();
}

public interface IDeckRecommendShowPopupEventHandler
{
    void OnShowDeckRecommendShowPopup();
}

public interface IDeckRecommendEventHandler
{
    void OnRecommend(DeckRecommendType recommendType, DeckRecommendPopup deckRecommendPopup);
}
