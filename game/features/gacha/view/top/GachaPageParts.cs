using Duzoru.Config.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The page of one tab. It is built when the tab is first opened.</summary>
public sealed class GachaScrollView : Component
{
    [Authored] ScrollView scrollRect = null!;

    [Authored] public GachaBaseContentGroup GachaBaseContentGroup { get; private set; } = null!;

    public bool Initialized { get; set; }

    public void ResetScroll()
    {
        scrollRect.Velocity = default;
        scrollRect.Content.Area!.AnchoredPosition = default;
    }
}

/// <summary>Stands where a tab has nothing on offer.</summary>
public sealed class GachaCloseView : Component
{
    [Authored] Text gachaCloseText = null!;

    public void SetGachaCloseView(GachaGroupModel? group)
    {
        gachaCloseText.Content = GachaConfig.CloseMessage.Filled(group?.Name);
        Node.Active = true;
    }
}

/// <summary>The small print.</summary>
public sealed class GachaNoteScrollView : Component
{
    [Authored] Text gachaNoteScrollView = null!;

    public void SetGachaNoteScrollView(string? text) => gachaNoteScrollView.Content = RegexUtil.ReplaceNewLine(text ?? "");
}
