using System.Collections;
using Duzoru.Util.Extensions;
using Duzoru.View.Common.Footer;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Common;

/// <summary>What the screens about members share: their background, and the tab that they were reached by.</summary>
public abstract class MemberSceneController : BaseController
{
    [Authored] Node commonBackgroundPartsPrefab = null!;

    protected IEnumerator ShowBackground() => SetBackground(commonBackgroundPartsPrefab.Copy(), null);

    /// <summary>These screens belong to no tab: the one that led here stays lit, and leads back.</summary>
    protected static void LightTab(FooterButtonType type)
    {
        FooterCanvas.Instance?.SetFooter(type);
        FooterCanvas.Instance?.SetFooterButtonInteractable(true);
    }

    /// <returns>Lets it slide in.</returns>
    protected static Action Conceal(Node element, bool isLeft)
    {
        var area = element.Area!;
        var entrance = area.ElementsConceal(new() { defaultPosition = area.AnchoredPosition, isLeft = isLeft });
        return () => area.ElementsEnter(entrance);
    }
}
