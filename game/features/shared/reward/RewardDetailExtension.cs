using Duzoru.AssetBundle.Object;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Art;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.View.CardDetail;
using Duzoru.View.MedalTrade;
using Engine;
using static Duzoru.View.CardDetail.CardDataDetailPopupParts;

namespace Duzoru.View.Common;

/// <summary>Beside a scene's controller: a tap on any reward opens the popup that tells of it.</summary>
public sealed class RewardDetailExtension : Component, IItemDetailPopupEventHandler
{
    const string CommonPopup = "CommonItemDetailPopup";

    static readonly Popup<InitData> CardPopup = new(nameof(CardDataDetailPopupParts));
    static readonly Popup<MedalTradeCostumeDetailPopupParts.InitialData> CostumePopup = new("PopupCostumeDetailParts");

    public void OnOpenItemDetailPopup(int type, int id) => Show(new(type, id));

    /// <summary>For scenes that hear of the tap themselves. Every scene has these popups. Of gold there is nothing to tell.</summary>
    public static void Show(Reward reward)
    {
        if (BaseController.Instance is not { } scene) return;
        if (reward.Item is { } item) scene.OnShowPopup(CommonPopup, item.ItemMstId, null);
        else if (reward.IsCrystal) scene.OnShowPopup(CommonPopup, new CommonObjectDetailPopupData(ObjectAssetLoader.Type.Crystal), null);
        else if (reward.Costume is { } costume) scene.Open(CostumePopup, new(costume, null));
        else if (reward.Card is { } card)
            scene.Open(CardPopup, new(ParentSceneType.Other, CardModelRepository.Instance.GetCardModel(card.cardMstRecord), false));
        else if (reward.Job is { } ring && ArtMstModelRepository.Instance.GetArtMst(ring.JobMstId) is { } art)
            scene.OnShowPopup(CommonPopup, new CommonJobDetailPopupData(ring, art), null);
    }
}
