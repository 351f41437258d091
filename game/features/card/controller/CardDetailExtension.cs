using Duzoru.Controller.Common;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Net.Http.Card;
using Duzoru.View.Card;
using Duzoru.View.CardDetail;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.ControllerExtension.Card;

/// <summary>Stands beside a controller and opens the details of the player's card under her finger. There she can protect it.</summary>
public sealed class CardDetailExtension : Component, ICardViewPressEventHandler, ICardProtectEventHandler
{
    static readonly Popup<CardDataDetailPopupParts.InitData> Details = new(nameof(CardDataDetailPopupParts));

    CardModel? selectedCardModel;
    CardViewParts? selectedCardViewParts;

    /// <summary>The server has protected or released the card.</summary>
    public event Action<CardModel>? Protected;

    public event Action? Closed;

    /// <summary>For which cards, by their ids, the protection may be changed here.</summary>
    public Func<int, bool> CanProtect { get; set; } = static _ => true;

    BaseController Controller => Get<BaseController>()!;

    public void OnPressCard(int cardMstId, int cardDataId, Node? view)
    {
        if (cardDataId == 0 || CardModelRepository.Instance.GetByCardDataId(cardDataId) is not { } card) return;
        selectedCardModel = card;
        selectedCardViewParts = view?.Get<CardViewParts>();
        var data = new CardDataDetailPopupParts.InitData(CardDataDetailPopupParts.ParentSceneType.Card, card, CanProtect(cardDataId));
        Controller.Open(Details, data.SetVoiceButtonVisibility(true).SetCloseAction(() => Closed?.Invoke()));
    }

    public void OnCardProtect(bool isProtect)
    {
        if (selectedCardModel is not { } card) return;
        CardApi.ProtectCard(card.CardDataId, isProtect, answer =>
        {
            if (answer is not { isSuccess: true })
            {
                TurnButtonBack(card);
                Controller.OnShowOkPopup(answer?.message ?? "", null, null);
                return;
            }
            card.IsProtect = isProtect;
            if (selectedCardViewParts.IsAlive()) selectedCardViewParts.SetProtect(isProtect);
            Protected?.Invoke(card);
        }, errors =>
        {
            TurnButtonBack(card);
            Controller.OnShowErrorPopup(errors);
        });
    }

    /// <summary>It has changed its look at the tap.</summary>
    void TurnButtonBack(CardModel card) => World.Find<CardProtectButton>()?.SetValue(card.IsProtect);
}
