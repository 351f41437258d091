using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>Stands beside the controller of a scene that uses cards up, and chooses them for the player, by kinds that the player has agreed to.</summary>
public sealed class CardRecommendExtension : Component, ICardMaterialRecommendEventHandler, ICardRecommendSettingEventHandler
{
    const int MaxCount = 20;
    const string NothingFits = "「おすすめ」で選択可能なカードがありません\n「おすすめ」条件、「絞り込み」条件を\nご確認ください";

    CardListSettingModel setting = null!;
    IReadOnlyList<CardModel> cardModelList = [];
    UserModel? userModel;
    bool isSale;

    /// <summary>Cards were chosen, in the order of the list.</summary>
    public event Action<List<int>>? Picked;

    /// <summary>The player has changed what may be chosen.</summary>
    public event Action? Changed;

    BaseController Controller => Get<BaseController>()!;

    /// <param name="setting">Of the list that is filtered along with it.</param>
    /// <param name="cards">All that may be used here, as the player got them.</param>
    /// <param name="isSale">Cards that are only there to be sold are always chosen.</param>
    public void Open(CardListSettingModel setting, IReadOnlyList<CardModel> cards, UserModel userModel, bool isSale) =>
        (this.setting, cardModelList, this.userModel, this.isSale) = (setting, cards, userModel, isSale);

    public void OnRecommend()
    {
        // as many as fit are taken first: what the filter then hides isn't replaced
        var fitting = cardModelList.Where(card => !card.IsLocked && (isSale && card.IsSellMaterial() || setting.IsRecommended(card))).Take(MaxCount);
        var seen = CardLineup.Sort(fitting, setting.SortingType, setting.SortingOrderType).Where(card => setting.IsRefined(card, userModel));
        List<int> picked = [.. seen.Select(static card => card.CardDataId)];
        if (picked.Count > 0) Picked?.Invoke(picked);
        else Controller.OnShowOkPopup(NothingFits, null, null);
    }

    public void OnRecommendSettingOpen() => Controller.OnShowPopup(nameof(CardRecommendPopupParts), new CardRecommendPopupParts.InitialData(setting), null);

    public void OnRecommendSettingClose(PopupView popupView)
    {
        CardListSettingModelRepository.Instance.SetCardListSettingModel(setting);
        Changed?.Invoke();
        Controller.OnHidePopup(popupView, OnRecommend);
    }
}
