using System.Collections;
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

/// <summary>All the player's cards, to look at and to choose some of: for selling, or as material for another card.</summary>
public sealed partial class CardMaterialSelectionController : BaseController, ICardViewClickEventHandler
{
    public enum PageType { Sale = 0, Merge = 1, LimitBreak = 2 }

    /// <param name="cardDataIdList">What is chosen already. The scene changes this very list, so that it comes back with its choice.</param>
    public sealed record InitialData(PageType pageType, List<int> cardDataIdList, int baseCardDataId) : BaseInitialData;

    static readonly CardRefineType[] refineTypes =
    [
        CardRefineType.Attribute, CardRefineType.Role, CardRefineType.Rarity, CardRefineType.FavoriteMember, CardRefineType.CardType, CardRefineType.Voice, CardRefineType.Team,
    ];

    const int MaxSelectCount = 20;

    [Authored] Text titleText = null!;

    InitialData initial = new(PageType.Sale, [], 0);
    CardListControllerExtension list = null!;
    List<CardModel> cardModelList = [];
    UserModel? userModel;

    List<int> Chosen => initial.cardDataIdList;

    public override void Initialize(BaseInitialData data) => initial = data as InitialData ?? initial;

    /// <summary>A card in use opens its details instead: there it can be released.</summary>
    public void OnClickCard(int cardMstId, int cardDataId, Node view)
    {
        var card = cardModelList.Find(card => card.CardDataId == cardDataId);
        if (card is null or { IsLocked: true })
        {
            list.OnPressCard(cardMstId, cardDataId, view);
            return;
        }
        if (!Chosen.Remove(cardDataId) && Chosen.Count < MaxSelectCount) Chosen.Add(cardDataId);
        list.SetCountValueView(Chosen);
    }

    public override void OnPressAndroidBackKey()
    {
        if (popupParts?.Popup is { } popup) popup.Close();
        else OnTransitionSceneBackStart();
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        titleText.Content = "一覧・売却";
        list = Get<CardListControllerExtension>()!;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => userModel = found, OnLoadFailed);
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cardModelList = found, OnLoadFailed, isBlock: true);
        yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(null, OnLoadFailed);
        if (userModel == null) yield break;

        list.Open(CardListSettingMstId.Sale, refineTypes);
        list.SetCardCount(cardModelList.Count, userModel.MaxCard);
        list.SetCardList(cardModelList, userModel, new() { IsGrayout = true }, Chosen);
        list.SetCountValueView(Chosen);
    }

    void OnLoadFailed(IEnumerable<NubboResError> errors) => OnShowErrorPopup(errors, () => OnTransitionSceneStart(SceneType.CardMenu), null);
}
