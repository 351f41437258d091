using Engine;
using LumoCommon;

namespace Duzoru.View.Common;

/// <summary>The popups that every scene can open.</summary>
public sealed class PopupManager : SceneSingleton<PopupManager>
{
    [Authored] PopupView[] popupViewList = [];

    public PopupView[] GetPopupViewList() => popupViewList;
}
