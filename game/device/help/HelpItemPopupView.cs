/*
 * Shows the title and the text of one help entry in a popup.
 */
using Duzoru.Model.Help;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Help;

public sealed class HelpItemPopupView : PopupView
{
    public const string TemplateName = "HelpItemPopup";

    public sealed record HelpItemPopupData(HelpMstModel helpMstModel);

    [Authored] Text helpItemTitle = null!;
    [Authored] HyphenationTextComponent helpItemContent = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type, or null, leaves the popup closed, as only the base call at the end
        // shows it.
        if (data is not HelpItemPopupData(var entry)) return;
        helpItemTitle.Content = entry.Title ?? "";
        helpItemContent.SetText(entry.Content);
        base.Show(container, data, action);
    }
}
