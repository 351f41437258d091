using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Development.Controller;

/// <summary>A tool's scene: the dark bar takes the header's place.</summary>
public class DebugSceneController : BaseController
{
    [Authored] Node commonBackgroundPartsPrefab = null!;

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    /// <summary>Runs when the background, the popups and the sounds are there.</summary>
    protected virtual IEnumerator Begin()
    {
        yield break;
    }

    protected override void OnStarted() => Run(StartUp());

    IEnumerator StartUp()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        BackCanvas.Instance?.Add(commonBackgroundPartsPrefab.Copy(), null);
        yield return Begin();
    }
}
