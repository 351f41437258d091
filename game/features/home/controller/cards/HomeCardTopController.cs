/*
 * Shows the filled home card slots and opens the selection screen for the one that is tapped.
 * Begin loads the data through the base class, starts the transition and then fills the view.
 */
using System.Collections;
using Duzoru.Model.Card;
using Duzoru.View.Card;
using Duzoru.View.HomeCard;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.HomeCard;

/// <summary>Shows which card stands in which slot; a tap changes one.</summary>
public sealed class HomeCardTopController : HomeCardController
{
    [Authored] HomeCardParts homeCardParts = null!;

    /// <summary>
    /// The screen starts its own transition in Begin, once the data is there, so that it doesn't
    /// slide in empty.
    /// </summary>
    public override bool IsAutoTransition => false;

    public void UpdateView()
    {
        homeCardParts.SetView(homeCardModelList.Count);
        homeCardParts.SetDeckCard(homeCardModelList, cardModelList, CardInfoType.MemberName);
    }

    /// <summary>
    /// The slot number comes from the tapped view, because the card's ids don't tell where it
    /// stands.
    /// </summary>
    public override void OnClickCard(int cardMstId, int cardDataId, Node view) =>
        GoTo(SceneType.HomeCardSelect, new HomeCardSelectController.InitialData(view.Get<CardViewParts>()!.Index, cardDataId));

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Load();
        // After a failed load the transition isn't started either; the error popup leads back.
        if (userModel == null) yield break;
        StartTransitionInAnimation();
        UpdateView();
    }
}
