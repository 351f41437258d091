using System.Collections;
using System.Globalization;
using System.Numerics;
using Duzoru.AssetBundle.Chat;
using Duzoru.Model.Chat;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>One speech bubble: opens, shows a few words or a stamp, and closes.</summary>
public sealed class CharacterChatPartsView : Component
{
    const int oneLineTextCount = 8, insertBreakCount = 8, stampPadding = -20, textPadding = 12;
    const float stampScale = 0.6f, Distance = 152, Reach = 200;

    static readonly Vector2 textContainerSize = new(200, 120);
    static readonly Vector3 LineScale = new(0.7f, 1, 1);
    static readonly Color Unseen = new(1, 1, 1, 0);

    [Authored] Text chatText = null!;
    [Authored] Image stampImage = null!, baloonBackgroundImage = null!, chatBaloonLineImage = null!;
    [Authored(Optional = true)] float showSecond = 3;

    /// <summary>-1 while it stands to the left of whoever speaks.</summary>
    float Side => Node.Scale.X;

    Row Margins => baloonBackgroundImage.Get<Row>()!;

    /// <summary>Two lines at most. It counts what a reader takes for letters, so that none is cut in two.</summary>
    public static string InTwoLines(string text)
    {
        var letters = new StringInfo(text.ReplaceLineEndings(" "));
        var (count, room) = (letters.LengthInTextElements, oneLineTextCount - 1);
        if (count <= oneLineTextCount) return letters.String;
        var rest = count - insertBreakCount;
        var second = letters.SubstringByTextElements(insertBreakCount, Math.Min(rest, room));
        return $"{letters.SubstringByTextElements(0, insertBreakCount)}\n{second}{(rest > room ? "…" : "")}";
    }

    public void Init() => Node.Active = false;

    public void Stop() => StopRoutines();

    public void ShowText(string text)
    {
        Begin(isStamp: false);
        chatText.Content = InTwoLines(text).Literal();
        Margins.Padding = new Margins(textPadding) with { Bottom = textPadding + 10 };
        Margins.Node.Area!.SizeDelta = textContainerSize;
        Run(Display());
    }

    /// <summary>A stamp whose picture doesn't come isn't shown.</summary>
    public void ShowStamp(ChatStampMstModel stampModel)
    {
        Begin(isStamp: true);
        Run(Steps());

        IEnumerator Steps()
        {
            Sprite? picture = null;
            yield return ChatAssetLoader.Instance.LoadStampSprite(stampModel, found => picture = found);
            stampImage.Sprite = picture;
            stampImage.SetNativeSize();
            Margins.Padding = new Margins(stampPadding) with { Top = stampPadding - 5 };
            if (picture != null) yield return Display();
            else Init();
        }
    }

    public IEnumerator OpenWindowAsync()
    {
        yield return new Sequence()
            .Insert(0, chatBaloonLineImage.FadeTo(1, 0.25f)).Join(chatBaloonLineImage.Node.ScaleTo(LineScale, 0.1f))
            .Insert(0.1f, stampImage.FadeTo(1, 0.15f)).Join(chatText.FadeTo(1, 0.15f))
            .Insert(0.25f, baloonBackgroundImage.FadeTo(1, 0.05f));
    }

    public IEnumerator CloseWindowAsync()
    {
        yield return new Sequence().On(this)
            .Insert(0.15f, chatBaloonLineImage.FadeTo(0, 0.15f))
            .Insert(0.2f, stampImage.FadeTo(0, 0.25f)).Join(chatText.FadeTo(0, 0.25f))
            .Insert(0.3f, baloonBackgroundImage.FadeTo(0, 0.15f));
        baloonBackgroundImage.Color = chatBaloonLineImage.Color = chatText.Color = stampImage.Color = Unseen;
        chatBaloonLineImage.Node.Scale = LineScale;
    }

    void Begin(bool isStamp)
    {
        // two messages may come in one frame; and a closing that went on would fade the new words away
        Stop();
        Tween.Stop(this);
        Node.Active = true;
        StandAt(side: 1);
        Run(StayOnScreen());
        chatText.Node.Active = !isStamp;
        stampImage.Node.Active = isStamp;
        (stampImage.Sprite, stampImage.Color) = (null, Unseen);
        if (isStamp) chatText.Color = Unseen;
    }

    void StandAt(float side)
    {
        // mirrored once more, the words can be read
        Node.Scale = chatText.Node.Scale = new Vector3(side, 1, 1);
        stampImage.Node.Scale = new Vector3(stampScale * side, stampScale, 1);
        Node.Area!.AnchoredPosition = Node.Area.AnchoredPosition with { X = side * Distance };
    }

    /// <summary>At the screen's edge it would be cut off, and a coach may get there while she speaks, as the view moves.</summary>
    IEnumerator StayOnScreen()
    {
        while (Node.Active)
        {
            if (Side * Node.Parent!.Area!.AnchoredPosition.X > Canvas.Width / 2 - Reach) StandAt(-Side);
            yield return null;
        }
    }

    IEnumerator Display()
    {
        yield return OpenWindowAsync();
        yield return Wait.Seconds(showSecond);
        yield return CloseWindowAsync();
        Init();
    }
}
