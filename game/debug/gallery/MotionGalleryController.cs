using Duzoru.Util.Extensions;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>Shows what moves by itself on screens, to look at and to try.</summary>
public sealed class MotionGalleryController : BaseController
{
    [Authored] ScrollView list = null!;

    UIScrollRectExtParam hidden = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        hidden = list.ElementsConceal();
    }

    protected override void OnStarted() => list.ElementsEnter(hidden);

    /// <summary>Bound to the button beside the list.</summary>
    void EnterAgain()
    {
        list.ElementsConceal(hidden);
        list.ElementsEnter(hidden);
    }
}
