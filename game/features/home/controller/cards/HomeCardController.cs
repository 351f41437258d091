using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.ControllerExtension.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.HomeCard;

/// <summary>What the three screens of the home cards load. The details of a card are up to the extension beside them.</summary>
public abstract class HomeCardController : BaseController, ICardViewClickEventHandler
{
    protected const CardListSettingMstId cardExtensionMstId = CardListSettingMstId.HomeCard;

    protected List<CardModel> cardModelList = [];

    /// <summary>The filled slots, in their order.</summary>
    protected List<HomeCardModel> homeCardModelList = [];

    /// <summary>Nothing until all is loaded.</summary>
    protected UserModel? userModel;

    protected CardDetailExtension Details => Get<CardDetailExtension>()!;

    public abstract void OnClickCard(int cardMstId, int cardDataId, Node view);

    /// <summary>Stops at the first failure, whose popup leads back.</summary>
    protected IEnumerator Load()
    {
        UserModel? user = null;
        List<CardModel>? cards = null;
        List<HomeCardModel>? slots = null;
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => user = found, GiveUp);
        if (user != null)
            yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, GiveUp, isBlock: true);
        if (cards != null) yield return HomeCardModelRepository.Instance.GetAllFromCacheOrDownload(found => slots = found, GiveUp);
        if (cards == null || slots == null) yield break;
        homeCardModelList = [.. slots.Where(static slot => slot.CardDataId > 0).OrderBy(static slot => slot.Index)];
        (cardModelList, userModel) = (cards, user);
        LabelByName();
    }

    /// <summary>At home it matters who a card shows, not what it can do. Each visit begins without a filter.</summary>
    static void LabelByName()
    {
        var setting = CardListSettingModelRepository.Instance.GetByCardListSettingMstId(cardExtensionMstId, initRefine: true);
        setting.InfoType = CardInfoType.MemberName;
        CardListSettingModelRepository.Instance.SetCardListSettingModel(setting);
    }
}
