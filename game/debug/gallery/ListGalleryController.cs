using Engine;

namespace Duzoru.Controller.Common;

/// <summary>A gallery that is a list of things to try, a row for each.</summary>
public abstract class ListGalleryController : BaseController
{
    [Authored] Node rows = null!;
    [Authored] Node row = null!;

    protected void Add(string title, Action open)
    {
        var added = row.Copy(rows);
        added.Name = title;
        added.Find("Title")!.Get<Text>()!.Content = title;
        added.Get<Button>()!.OnClick.Add(open);
    }
}
