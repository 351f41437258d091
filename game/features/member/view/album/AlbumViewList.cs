/*
 * Fills an album with copies of a prefab, one per card, and then loads their pictures in turn.
 * SetCardList adds to the views already there, so ClearCard has to run before another album is
 * shown.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.MemberLibrary;

/// <summary>The grid of an album.</summary>
public sealed class AlbumViewList : Component
{
    List<AlbumCardParts> albumViewList = [];

    [Authored] Node cardViewPrefab = null!;

    /// <summary>The pictures come one after the other, as if they were being dealt.</summary>
    public IEnumerator SetCardList(List<CardModel> cardModelList)
    {
        // The views are all made before the first picture loads, so the grid has its full length
        // and order from the start.
        var views = cardModelList.ConvertAll(card =>
        {
            var view = cardViewPrefab.Copy(Node).Get<AlbumCardParts>()!;
            view.Init(card);
            return view;
        });
        albumViewList.AddRange(views);
        foreach (var view in views) yield return CardAssetLoader.Instance.LoadCardSSprite(view.CardMstId, view.SetCardImage);
    }

    /// <summary>
    /// Hands out the list itself, not a copy, so ClearCard empties it for the caller too.
    /// </summary>
    public List<AlbumCardParts> GetCardViews() => albumViewList;

    public void SetSortingCardViewList(List<AlbumCardParts> list)
    {
        // The place among the sibling nodes follows the place in the list.
        foreach (var (place, view) in list.Index()) view.Node.Index = place;
        albumViewList = list;
    }

    [Spare] public void SetRefineCardViewList(List<AlbumCardParts> list) => albumViewList = list;

    public void ClearCard()
    {
        // Reaches only the views in the present list; one that a new list has left out stays on
        // the screen.
        foreach (var view in albumViewList) view.Node.Destroy();
        albumViewList.Clear();
    }
}
