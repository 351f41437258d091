using System.Collections;
using Duzoru.Util.Extensions;
using Duzoru.View.Common.Footer;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Common;

/// <summary>What the screens about members share: their background, the tab that they were reached by, and how they give up.</summary>
public abstract class MemberSceneController : BaseController
{
    [Authored] Node commonBackgroundPartsPrefab = null!;

    /// <summary>A call failed that the screen can't do without.</summary>
    protected bool HasGivenUp { get; private set; }

    protected IEnumerator ShowBackground() => SetBackground(commonBackgroundPartsPrefab.Copy(), null);

    /// <summary>These screens belong to no tab: the one that led here stays lit, and leads back.</summary>
    protected static void LightTab(FooterButtonType type)
    {
        FooterCanvas.Instance?.SetFooter(type);
        FooterCanvas.Instance?.SetFooterButtonInteractable(true);
    }

    /// <summary>Tells the reason, once also when several calls fail, and then leads back.</summary>
    protected void GiveUp(IEnumerable<NubboResError> errors)
    {
        if (HasGivenUp || !this.IsAlive()) return;
        HasGivenUp = true;
        StartTransitionInAnimation();
        OnShowErrorPopup(errors, OnTransitionSceneBackStart, null);
    }

    /// <returns>Lets it slide in.</returns>
    protected static Action Conceal(Node element, bool isLeft)
    {
        var area = element.Area!;
        var entrance = area.ElementsConceal(new() { defaultPosition = area.AnchoredPosition, isLeft = isLeft });
        return () => area.ElementsEnter(entrance);
    }
}
