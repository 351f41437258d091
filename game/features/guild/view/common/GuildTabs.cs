using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>
/// Tabs and their pages, numbered from 1. Each tab is a button while it is shut, and only a picture while it is open. Scenes show
/// them as a part of theirs; they can also open as a popup.
/// </summary>
public abstract class GuildTabs : PopupView
{
    [Authored] protected Node[] tabs = [], views = [];

    protected Node EnableButton(int tabId) => tabs[tabId - 1].Find("Off")!;
    protected Node DisableButton(int tabId) => tabs[tabId - 1].Find("On")!;

    protected void Select(int tabId)
    {
        for (var id = 1; id <= tabs.Length; id++)
        {
            EnableButton(id).Active = id != tabId;
            DisableButton(id).Active = id == tabId;
            views[id - 1].Active = id == tabId;
        }
    }

    protected void Number<TButton>(Action<TButton, int> give) where TButton : class
    {
        for (var id = 1; id <= tabs.Length; id++) give(EnableButton(id).Get<TButton>()!, id);
    }
}
