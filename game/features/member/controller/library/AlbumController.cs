/*
 * Shows the cards that the caller hands over in InitialData, and opens a card's detail on a tap.
 * OnStarted checks the data first: with a member and at least one entry, Fill looks the cards up,
 * sorts them and shows the count; otherwise the player is sent to the members' top page.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Controller.Common;
using Duzoru.Data.MemberLibrary;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Collection;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Duzoru.View.MemberLibrary;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.MemberLibrary;

/// <summary>The cards of one member that the player has ever had, in the order they came out.</summary>
public sealed class AlbumController : MemberSceneController, ICardViewClickEventHandler, ICardViewPressEventHandler
{
    public sealed record InitialData(
        int qiraMemberMstId, List<CollectionDataModel>? collectionDataList, FooterButtonType type) : BaseInitialData;

    static readonly Popup<CardDataDetailPopupParts.InitData> Detail = new(nameof(CardDataDetailPopupParts));

    [Authored(Optional = true)] Text? albumCountText;
    [Authored] AlbumViewList albumViewList = null!;

    InitialData? album;

    /// <summary>
    /// Data of another kind becomes null, which OnStarted treats like an empty album.
    /// </summary>
    public override void Initialize(BaseInitialData data) => album = data as InitialData;

    /// <summary>Only the way back finds the member's page as it was left.</summary>
    public override void OnTransitionSceneStart(string sceneName)
    {
        Kvs.Instance.Delete<LibraryMemberDetailBaseValue>();
        base.OnTransitionSceneStart(sceneName);
    }

    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        // A card that the repository doesn't know opens nothing.
        if (CardModelRepository.Instance.GetCardModel(cardMstId) is { } card)
            Open(Detail, new(CardDataDetailPopupParts.ParentSceneType.MemberLibrary, card,
                isShowProtectButton: false)
            { voiceButtonVisibility = true });
    }

    public void OnPressCard(int cardMstId, int cardDataId, Node view) { }

    protected override void OnStarted()
    {
        Run(ShowBackground());
        if (album is { qiraMemberMstId: not 0, collectionDataList: { Count: > 0 } collection })
        {
            LightTab(album.type);
            Run(Fill(collection));
            return;
        }
        Log.Debug("No such params");
        // Goes through the override above, so the saved state of the member's page is dropped here
        // too.
        OnTransitionSceneStart(nameof(SceneType.MemberTop));
    }

    IEnumerator Fill(List<CollectionDataModel> collection)
    {
        var cards = CardModelRepository.Instance.GetCardModelList(collection.Select(static entry => entry.collectionDataRecord!));
        // OrderBy is stable: cards of the same time keep the order they were looked up in.
        yield return this.Await(albumViewList.SetCardList([.. cards.OrderBy(static card => card.MstCreatedTime)]));
        // Counts the entries handed over, not the cards found. The text is optional, and without
        // one nothing is written.
        albumCountText?.Content = $"{collection.Count}";
    }
}
