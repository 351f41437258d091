using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Shop;

/// <summary>A scene of the shop or the medal trade: it comes in once it has what it shows, and leads back if it can't get that.</summary>
public abstract class ShopSceneController : BaseController
{
    [Authored] Node commonBackgroundPartsTemplate = null!;

    protected UserModel userModel = null!;

    public override bool IsAutoTransition => false;

    /// <summary>
    /// Runs when the player and her items are known: a page or a banner may lead here before anything has asked for them.
    /// </summary>
    protected abstract IEnumerator Load();

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        BackCanvas.Instance?.Add(commonBackgroundPartsTemplate.Copy(), null);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(user => userModel = user, GiveUp);
        if (!HasGivenUp) yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(null, GiveUp);
        if (!HasGivenUp) yield return Load();
    }
}
