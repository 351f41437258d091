using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Controller.Shop;
using Duzoru.Data.MedalTrade;
using Duzoru.Model.Item;
using Duzoru.Model.MedalTrade;
using Duzoru.Net.Http.MedalTrade;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.MedalTrade;

/// <summary>Each screen of the medal trade begins with what the player has traded so far.</summary>
public abstract class MedalTradeSceneController : ShopSceneController
{
    protected const int Nothing = -1;
    protected const string LimitAlertText = "交換期間が過ぎています";

    /// <summary>A screen that wasn't told what it is about gives way to the top.</summary>
    protected virtual bool KnowsItsSubject => true;

    protected abstract void Show(List<MedalTradeModel> offers);

    protected sealed override IEnumerator Load()
    {
        if (!KnowsItsSubject)
        {
            // or the way back would lead here again
            RemoveLastInitialData();
            OnTransitionSceneStart(SceneType.MedalTradeTop);
            yield break;
        }
        MedalTradeDataRecord[]? used = null;
        MedalTradeApi.GetMedalTradeData(answer => used = answer.medalTradeData, GiveUp);
        yield return Wait.Until(() => used != null);
        Show(MedalTradeModelRepository.Instance.GetAll(used!));
        StartTransitionInAnimation();
    }

    protected static int Held(int medalItemMstId) => ItemModelRepository.Instance.GetByItemMstId(medalItemMstId)?.Count ?? 0;
}
