using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>Opens pages, conversations and whatever else covers a scene for a while, to look at and to try.</summary>
public sealed class StoryGalleryController : BaseController
{
    [Authored] Node rows = null!;
    [Authored] Node row = null!;

    protected override void OnStarted()
    {
        Add("おしらせのページ", () => OnShowWebView(CommonWebViewPopupWithTitlePartsName, "/web/announce/body", null, "おしらせ"));
        Add("ないページ", () => OnShowWebView(CommonWebViewPopupWithTitlePartsName, "/web/nowhere", null, ""));
    }

    void Add(string title, Action open)
    {
        var added = row.Copy(rows);
        added.Name = title;
        added.Find("Title")!.Get<Text>()!.Content = title;
        added.Get<Button>()!.OnClick.Add(open);
    }
}
