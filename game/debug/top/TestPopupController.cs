/*
 * Gives the popup button a two-line text and callbacks for OK and Cancel that only log the id they
 * receive.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Development.Controller;

public sealed class TestPopupController : DebugSceneController
{
    [Authored] ShowGeneralPagePopupButton popupButton = null!;

    protected override void OnStarted()
    {
        base.OnStarted();
        popupButton.Init(
            "OHhhh!!!!Yeahhhhhhh!!!!\nHeyyyyy!!!!", 3, static id => Log.Debug($"OK {id}"), static id => Log.Debug($"Cancel {id}"));
    }
}
