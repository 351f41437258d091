using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.View.Card;
using Duzoru.View.Card.RecommendPopup;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>Stands beside the controller of a scene that uses cards up, and picks them, by kinds that the player has agreed to.</summary>
public sealed class CardRecommendExtension : Component, ICardMaterialRecommendEventHandler, ICardRecommendSettingOpenEventHandler,
    ICardRecommendSettingCloseEventHandler, ICardRecommendSettingResetEventHandler
{
    const int MaxCount = 20;
    const string NothingFits = "「おすすめ」で選択可能なカードがありません\n「おすすめ」条件、「絞り込み」条件を\nご確認ください";

    static readonly Popup<CardRecommendPopupParts.InitialData> SettingPopup = new(nameof(CardRecommendPopupParts));

    CardListSettingModel? setting;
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
    public void Open(CardListSettingModel setting, IReadOnlyList<CardModel> cards, UserModel userModel, bool isSale)
    {
        this.setting = setting;
        cardModelList = cards;
        this.userModel = userModel;
        this.isSale = isSale;
    }

    /// <param name="okAct">Runs when nothing fits and the player has read so.</param>
    /// <returns>Whether cards were picked.</returns>
    public bool OnRecommend(Action? okAct)
    {
        if (setting == null) return false;
        // as many as fit are taken first: what the filter then hides isn't replaced
        var fitting = cardModelList.Where(card => !card.IsLocked && (isSale && card.IsSellMaterial() || setting.IsRecommended(card)));
        var picked = CheckInRefineCardModelList([.. fitting.Take(MaxCount).Select(static card => card.CardDataId)]);
        if (picked.Count > 0) Picked?.Invoke(picked);
        else Controller.OnShowOkPopup(NothingFits, okAct, null);
        return picked.Count > 0;
    }

    /// <summary>Those that pass the filter, as they stand on the screen, or would if the scene had a list.</summary>
    public List<int> CheckInRefineCardModelList(IReadOnlyCollection<int> cardDataIds)
    {
        var seen = Get<CardListControllerExtension>()?.GetRefineCardList(setting!, userModel) is { Count: > 0 } listed
            ? listed
            : CardLineup.PinnedFirst(cardModelList, [], setting!, userModel);
        return [.. seen.Select(static card => card.CardDataId).Where(cardDataIds.Contains)];
    }

    public void OnRecommendSettingOpen()
    {
        if (setting != null) Controller.Open(SettingPopup, new(setting, Enum.GetValues<CardRecommendType>(), CardRefinePopupType.None));
    }

    public bool OnRecommendSettingClose(PopupView popupView, Action? okAct)
    {
        setting!.KeepDictionary();
        CardListSettingModelRepository.Instance.SetCardListSettingModel(setting);
        Changed?.Invoke();
        Controller.OnHidePopup(popupView, null);
        return OnRecommend(okAct);
    }

    public void OnClickRecommendSettingReset(CardRecommendPopupParts popup) => popup.OnSetAllResetButton();
}
