/*
 * Lists the skills of one deck's cards by category. Initialize keeps the deck's id, then Begin
 * loads the deck and puts its cards into cardModelList. Each tab press afterwards redraws the
 * parts from that list.
 */
using System.Collections;
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Skill;
using Duzoru.View.Deck;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Deck;

/// <summary>The skills of all cards of one deck, sub decks included, to compare at a glance.</summary>
public sealed class DeckSkillListController : DeckSceneController, IDeckSkillListSkillTabEventHandler
{
    public sealed record InitialData(int index, int deckDataId) : BaseInitialData;

    [Authored] DeckSkillListParts deckSkillListParts = null!;

    List<CardModel> cardModelList = [];
    int deckDataId;

    /// <summary>
    /// Null or data of another type leaves the id as it was; on a new controller that is 0, which
    /// makes Begin return to the top scene.
    /// </summary>
    public override void Initialize(BaseInitialData data) => deckDataId = (data as InitialData)?.deckDataId ?? deckDataId;

    public void OnSelect(SkillCategory skillCategory) => deckSkillListParts.UpdateDeckSkillPartsView(skillCategory, cardModelList);

    protected override IEnumerator Begin()
    {
        if (deckDataId == 0)
        {
            OnTransitionSceneStart(SceneType.DeckTop);
            yield break;
        }
        var load = new DeckLoad(this, GiveUp);
        yield return load.All(deckDataId);
        if (load.HasFailed) yield break;
        // Takes slots of main deck and sub decks alike, in slot order.
        cardModelList = load.Slots.CardsIn(load.Cards);
        deckSkillListParts.SetView(SkillCategory.Quest, cardModelList);
        StartTransitionInAnimation();
    }
}
