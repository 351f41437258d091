/*
 * Writes the newest chat message beside its sender's name and slides the line into place, then
 * scrolls it in a loop if it is wider than the box less its icon. UpdateMessage is an iterator, so
 * calling it changes nothing until the result is run, as Init does.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The chat's newest line, which runs through its box if it is too long.</summary>
public sealed class GvgBattleNewestChatMessagePartsView : Component
{
    const string defaultMessage = "メッセージがありません";
    const float iconImageWidth = 38, margin = 6, textPositionY = -4;
    const float animationStartDelay = 3, animationSpeed = 80, animationStartDuration = 0.5f;

    static readonly Vector2 animationStartPosition = new(0, 27);

    [Authored] Node newestChatMessageTextList = null!;

    // both hang on the line's left edge
    [Authored] Text newestChatMessageNameText = null!, newestChatMessageText = null!;

    Tween? tickkerTween;

    public void Init() => Run(UpdateMessage(defaultMessage, "", isInit: true));

    public IEnumerator UpdateMessage(string message, string name, bool isInit)
    {
        var line = newestChatMessageTextList.Area!;
        tickkerTween?.Stop();
        // Ends the slide of the line before, which would otherwise go on moving the same node.
        Tween.Stop(line.Node);
        // Both positions have X at 0, which also undoes how far the last message had scrolled.
        line.AnchoredPosition = isInit ? new(0, textPositionY) : animationStartPosition;
        if (!isInit) line.SlideYTo(textPositionY, animationStartDuration);

        var nameWidth = Write(newestChatMessageNameText, name, 0);
        // With a name 100 wide, the message begins at 106.
        var width = nameWidth + Write(newestChatMessageText, message.ReplaceLineEndings(" "), nameWidth + margin);
        if (width > Node.Area!.Size.X - iconImageWidth)
        {
            var scroll = Tween.Value(0f, -width, width / animationSpeed, x => line.AnchoredPosition = line.AnchoredPosition with { X = x });
            tickkerTween = new Sequence().On(this).Wait(animationStartDelay).Append(scroll.Ease(Ease.Linear)).Loop(Tween.Endless);
        }
        yield break;
    }

    static float Write(Text text, string words, float x)
    {
        text.Content = words.Literal();
        var area = text.Node.Area!;
        (area.SizeDelta, area.AnchoredPosition) = (area.SizeDelta with { X = text.PreferredWidth }, area.AnchoredPosition with { X = x });
        return text.PreferredWidth;
    }
}
