using System.Globalization;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Bbs;
using Engine;

namespace Duzoru.View.Bbs.Common;

/// <summary>First, previous, a field for any page, next and last. The scene turns the pages and tells it where it stands.</summary>
public sealed class BbsPagerView : Component
{
    [Authored] TextInput pageInputField = null!;
    [Authored] Text pagerPlaceholder = null!;
    [Authored] BbsPagingButton[] prevPageButtons = [];
    [Authored] BbsPagingButton[] nextPageButtons = [];

    public int CurrentPage { get; private set; } = 1;

    public void SetPage(int max, int current)
    {
        CurrentPage = current;
        foreach (var button in prevPageButtons) button.SetUsable(current > 1);
        foreach (var button in nextPageButtons) button.SetUsable(current < max);
        pagerPlaceholder.Content = $"{current} / {max}";
    }

    /// <summary>Also when the field is left without Enter: a page that turned then would turn under the finger that taps a post.</summary>
    public void Blank() => pageInputField.Value = "";

    /// <summary>Where it stands changes only when the page has come.</summary>
    /// <returns>Whether the text was a number.</returns>
    public bool AskForPage(string text)
    {
        Blank();
        if (!int.TryParse(text, CultureInfo.InvariantCulture, out var page)) return false;
        BaseController.Tell<IBbsPagingEventHandler>(scene => scene.OnPaging(page));
        return true;
    }

    protected override void OnCreated() =>
        pageInputField.Validate = static letter => char.IsDigit(letter) ? TextInput.PlainDigit(letter) : '\0';
}
