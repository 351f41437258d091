/*
 * Lists received items under an opening parcel. Show picks the plain or the scrolling text, writes
 * all lines unseen, then joins their fade to the parcel's sequence, which OnFrame can finish
 * early.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.PresentBox;

/// <summary>Tells what came out of the box: a parcel opens, and the lines settle below it. A tap ends all motion at once.</summary>
public sealed class PresentBoxGainPopupView : PopupView
{
    public sealed record InitData(List<string> itemNameList, string noticeMessage, Action? closeAct);

    const int ScrollableLineCount = 7;
    const float FirstLineAt = 0.55f, SecondsPerLine = 0.11f;

    Sequence? motion;

    [Authored] ScrollView scrollRect = null!;
    [Authored] Text getItemListScrollText = null!;
    [Authored] Text getItemListNoScrollText = null!;
    [Authored] Text noticeText = null!;
    [Authored] HidePagePopupButton closeButton = null!;
    [Authored] Parcel parcel = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the call before base.Show, so nothing of the popup is set up.
        if (data is not InitData(var lines, var notice, var closed)) return;
        base.Show(container, data, action);
        closeButton.SetAction(closed);
        noticeText.Content = notice;
        // Six lines still use the plain text; the seventh switches to the scrolling one.
        var scrolls = lines.Count >= ScrollableLineCount;
        scrollRect.Node.Active = scrolls;
        getItemListNoScrollText.Node.Active = !scrolls;

        var list = scrolls ? getItemListScrollText : getItemListNoScrollText;
        Write(list, lines, 0);
        // The value counts settled lines: at 2.5 two are plain and the third has alpha 7f. Five
        // lines take 0.55 seconds, so they are done 1.1 seconds after the parcel starts.
        var settling = Tween.Value(0f, lines.Count, SecondsPerLine * lines.Count, settled => Write(list, lines, settled));
        motion = parcel.Open().Insert(FirstLineAt, settling.Ease(Ease.Linear)).On(this);
    }

    protected override void OnFrame()
    {
        if (World.Pointer.WentDown && motion is { IsPlaying: true }) motion.Finish();
    }

    /// <summary>Lines that haven't come yet are there, but clear, so that none moves.</summary>
    static void Write(Text text, List<string> lines, float settled) => text.Content = string.Join('\n', lines.Select((line, index) =>
        settled >= index + 1 ? line : $"<color=#ff4f8b{(int)(Math.Max(settled - index, 0) * byte.MaxValue):x2}>{line}</color>"));
}
