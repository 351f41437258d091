/*
 * Tracks which card of a draggable row is chosen and keeps the arrow buttons and slide dots in
 * step with it. Cards are handed in through Add, and their order in the list is the index that
 * arrows, dots and steps share. An arrow step goes through TranslateOneStep, which locks input,
 * asks the target card to glide to the middle and then moves the dots. After a drag, Reorganize
 * picks the card to settle on. CurrentSelected changes in UpdateSlideIconGroupView alone, so the
 * dots and the chosen card cannot part.
 */
using System.Collections;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>Keeps the arrows and dots of a row of pickups true to the card in front.</summary>
public sealed class GachaCoverFlowPool : Component
{
    const float StepTime = 0.5f;

    [Authored] GachaSlideIconGroupView gachaSlideIconGroupView = null!;
    [Authored] Button gachaCoverFlowLeftArrow = null!, gachaCoverFlowRightArrow = null!;

    [Authored] public GachaCoverFlow GachaCoverFlow { get; private set; } = null!;

    public List<GachaCoverFlowElement> GachaCoverFlowElementList { get; } = [];
    /// <summary>
    /// Null until UpdateSlideIconGroupView is first called; GetIndice then gives -1.
    /// </summary>
    public GachaCoverFlowElement? CurrentSelected { get; private set; }

    public void Add(GachaCoverFlowElement card) => GachaCoverFlowElementList.Add(card);

    public int GetIndice() => GachaCoverFlowElementList.IndexOf(CurrentSelected!);

    public void SetLeftArrows(bool enable) => gachaCoverFlowLeftArrow.Node.Active = enable;
    public void SetRightArrows(bool enable) => gachaCoverFlowRightArrow.Node.Active = enable;

    public void SetArrows(bool enable)
    {
        SetLeftArrows(enable);
        SetRightArrows(enable);
    }

    /// <summary>Those that lead anywhere from this card.</summary>
    public void SetArrows(int indice)
    {
        // With three cards, index 0 shows the right arrow alone, 1 shows both and 2 the left
        // alone.
        SetLeftArrows(indice > 0);
        SetRightArrows(indice < GachaCoverFlowElementList.Count - 1);
    }

    public void CheckArrows()
    {
        // Hides but never shows, so arrows set earlier stay as they are when there are two or more
        // cards.
        if (GachaCoverFlowElementList.Count <= 1) SetArrows(false);
    }

    /// <summary>
    /// The caller must pass an index inside the list, as no range check is made here.
    /// </summary>
    public void TranslateOneStep(bool toLeft, int nextIndice)
    {
        // by the scene, which goes on when the tab is left meanwhile
        Controller.Common.BaseController.Instance?.Run(TemporaryStopCoverFlow());
        GachaCoverFlowElementList[nextIndice].AutomaticMove(0);
        UpdateSlideIconGroupView(GachaCoverFlowElementList[nextIndice]);
    }

    public IEnumerator TemporaryStopCoverFlow()
    {
        Allow(false);
        yield return Wait.Seconds(StepTime);
        // The row may have been destroyed during the wait, while the scene kept this routine
        // going.
        if (this.IsAlive()) Allow(true);

        void Allow(bool isAllowed) =>
            gachaCoverFlowLeftArrow.Interactable = gachaCoverFlowRightArrow.Interactable = GachaCoverFlow.TakesDrags = isAllowed;
    }

    /// <summary>Brings the nearest card to the middle.</summary>
    /// <param name="offset">From one card to the next.</param>
    public void Reorganize(float offset)
    {
        // Takes the first card in list order that is no more than half a step left of the middle.
        // With an offset of 300 and cards at -400, -100 and 200, the limit is -150 and index 1
        // wins.
        var nearest = Math.Max(GachaCoverFlowElementList.FindIndex(card => card.X >= -offset / 2), 0);
        GachaCoverFlowElementList[nearest].AutomaticMove(0);
        SetArrows(nearest);
    }

    public void StopAllMouvement() => GachaCoverFlowElementList.ForEach(static card => card.CancelAutomaticMove());

    public void InitSlideIconGroupView(int pickupNumber) => gachaSlideIconGroupView.InitGachaSlideIconGroupView(pickupNumber, 0);

    public void UpdateSlideIconGroupView(GachaCoverFlowElement card)
    {
        CurrentSelected = card;
        gachaSlideIconGroupView.SetGachaSlideIconGroupView(GetIndice());
    }
}
