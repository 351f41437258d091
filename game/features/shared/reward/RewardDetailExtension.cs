using Duzoru.AssetBundle.Object;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Art;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.View.CardDetail;
using Duzoru.View.MedalTrade;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Beside a scene's controller: a tap on any reward opens the popup that tells of it.</summary>
public sealed class RewardDetailExtension : Component, IItemDetailPopupEventHandler
{
    const string CardPopup = "CardDataDetailPopupParts", CostumePopup = "PopupCostumeDetailParts", OtherPopup = "CommonItemDetailPopup";

    public void OnOpenItemDetailPopup(int type, int id) => Show(new(type, id));

    /// <summary>For scenes that hear of the tap themselves. Every scene has these popups. Of gold there is nothing to tell.</summary>
    public static void Show(Reward reward)
    {
        if (BaseController.Instance is not { } scene) return;
        if (reward.Item is { } item) scene.OnShowPopup(OtherPopup, item.ItemMstId, null);
        else if (reward.IsCrystal) scene.OnShowPopup(OtherPopup, new CommonObjectDetailPopupData(ObjectAssetLoader.Type.Crystal), null);
        else if (reward.Costume is { } costume)
            scene.OnShowPopup(CostumePopup, new MedalTradeCostumeDetailPopupParts.InitialData(costume, null), null);
        else if (reward.Card is { } card)
        {
            var model = CardModelRepository.Instance.GetCardModel(card.cardMstRecord);
            scene.OnShowPopup(CardPopup, new CardDataDetailPopupParts.InitData(CardDataDetailPopupParts.ParentSceneType.Other, model, false), null);
        }
        else if (reward.Job is { } ring && ArtOf(ring.JobMstId) is { } art)
            scene.OnShowPopup(OtherPopup, new CommonJobDetailPopupData(ring, art), null);
    }

    static ArtMstModel? ArtOf(int jobMstId) =>
        LumoCommon.Core.Local.Rdb.Instance.GetDataSync<Data.Mst.ArtMstRecord>().Find(row => row.jobMstId == jobMstId) is { } row ? new(row) : null;
}
