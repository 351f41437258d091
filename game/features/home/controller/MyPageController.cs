using Duzoru.View.Common;

namespace Duzoru.Controller.Common;

/// <summary>The player's home, where all ways begin.</summary>
public sealed class MyPageController : BaseController
{
    /// <summary>There is nothing behind the home: going back means leaving.</summary>
    public override void OnPressAndroidBackKey()
    {
        if (popupParts?.Popup is { } popup) popup.Close();
        else OnShowAppQuitPopup();
    }
}
