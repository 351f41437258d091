/*
 * Marks the selected chat tab and its unread dots. Both arrays are indexed by the number of a
 * TabButtonType, so their order must follow that enum. A press doesn't change the selection here;
 * it only reports the tab to the handler.
 */
using Duzoru.EventHandler.Chat;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.View.Chat.NormalChatTopPopupView;

namespace Duzoru.View.Chat;

/// <summary>The three tabs, each with a dot while something in it is unread.</summary>
public sealed class ChatTabPartsView : Component
{
    [Authored, ForEach(typeof(TabButtonType))] ViewChanger[] tabButtonViewChangerList = [];
    [Authored] Node[] tabButtonAttentionIconImageList = [];

    public int SelectedTabButtonIndex
    {
        get;
        // Selecting 2 gives the looks 0, 0, 1. The initial -1 goes straight to the field without
        // running this setter, so the looks stay as authored until the first selection.
        set
        {
            field = value;
            foreach (var (index, look) in tabButtonViewChangerList.Index()) look.Current = index == value ? 1 : 0;
        }
    } = -1;

    public void SetAttentionIcon(TabButtonType tab, bool isShown) => tabButtonAttentionIconImageList[(int)tab].Active = isShown;
}

public sealed class ChatTabButtonView : BaseButton<IChatTabEventHandler>
{
    /// <summary>
    /// Left unset, this is Guild, whose value is 0.
    /// </summary>
    [Authored(Optional = true)] TabButtonType type;

    public override void Execute(IChatTabEventHandler controller) => controller.OnExitToNextTab(type);
}
