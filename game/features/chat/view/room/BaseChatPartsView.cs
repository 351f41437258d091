/*
 * Base of a message's row, which shows either words in a bubble or a stamp. Fill goes in a fixed
 * order: it replaces the content of a deleted message, sets the words or the stamp, then the
 * markup and dimming, and measures last. A stamp's picture is loaded by a routine, started from
 * SetMessageText in a running row and otherwise from OnEnabled. Arrive animates a row that has
 * just been added.
 */
using System.Numerics;
using Duzoru.AssetBundle.Chat;
using Duzoru.Config.Common;
using Duzoru.Model.Chat;
using Engine;
using Zephan.Chat;

namespace Duzoru.View.Chat;

/// <summary>A message's row. It takes its size once, from its words, so that a list of fifty has nothing to measure again.</summary>
public abstract class BaseChatPartsView : Component
{
    ChatStampMstModel? stampModel;
    Routine? stampLoad;
    /// <summary>
    /// Says that loading has ended, also when it ended without a sprite; OnEnabled doesn't try
    /// again then.
    /// </summary>
    bool isStampSpriteLoaded;

    [Authored] protected Node messageParts = null!;
    [Authored] protected Node stampImageParts = null!;
    [Authored] Image stampImage = null!;
    [Authored] Text messageValueText = null!;
    [Authored] StampLanding landing = null!;
    /// <summary>Stands at the foot of the bubble or stamp, on the side without the tail.</summary>
    [Authored] Node aside = null!;
    [Authored] float widestLine;

    public int MessageId { get; private set; }

    public void SetMessageText(MessageType messageType, ChatStampMstModel? stampModel, string? text)
    {
        var isStamp = messageType == MessageType.Stamp;
        messageParts.Active = !isStamp;
        stampImageParts.Active = isStamp;
        if (isStamp) this.stampModel = stampModel;
        else messageValueText.Content = text ?? "";
        // A row that isn't running yet leaves the loading to OnEnabled.
        if (isStamp && IsRunning) LoadStampSprite();
    }

    /// <summary>
    /// Overwrites the Message itself, so whoever else holds it sees the notice too. It must run
    /// before the type and data are read: a deleted stamp then becomes a row of words.
    /// </summary>
    public static void CheckKeywordFilter(Message message)
    {
        if (message.status == 0)
        {
            message.data = CommonMessageConfig.ChatDeletedMessage;
            message.messageType = (int)MessageType.Message;
        }
    }

    public void SetRichText(Message message) => messageValueText.Markup = message.Avatar().isRichText;

    public void LoadStampSprite()
    {
        if (stampModel == null) return;
        isStampSpriteLoaded = false;
        // Stops a load still under way, so that an earlier stamp's picture can't come in over the
        // later one.
        stampLoad?.Stop();
        stampLoad = Run(ChatAssetLoader.Instance.LoadStampSprite(stampModel, sprite =>
        {
            (stampImage.Sprite, stampImage.Enabled) = (sprite, sprite != null);
            (isStampSpriteLoaded, stampLoad) = (true, null);
        }));
    }

    /// <summary>It has come just now, while the player looks on.</summary>
    public void Arrive()
    {
        if (!IsRunning) return;
        // Passes a function and not the value, since the picture may arrive only after the landing
        // has begun.
        if (stampImageParts.Active) landing.Play(() => isStampSpriteLoaded);
        else
        {
            messageParts.Scale = new Vector3(0.6f, 0.6f, 1);
            messageParts.ScaleTo(Vector3.One, 0.18f).Ease(Ease.OutBack);
        }
    }

    protected void Fill(Message message, ChatStampMstModel? stamp)
    {
        MessageId = message.messageId;
        CheckKeywordFilter(message);
        SetMessageText((MessageType)message.messageType, stamp, message.data);
        SetRichText(message);
        // CheckKeywordFilter leaves status at 0, so a deleted message can still be told apart
        // here.
        if (message.status == 0) messageValueText.Color = messageValueText.Color.WithAlpha(0.5f);
        Fit();
    }

    protected override void OnEnabled()
    {
        if (!isStampSpriteLoaded) LoadStampSprite();
    }

    /// <summary>Bubble and stamp hang from the row's top, by the corner that is nearest to the sender.</summary>
    void Fit()
    {
        var shown = (stampImageParts.Active ? stampImageParts : messageParts).Area!;
        if (messageParts.Active)
        {
            var words = messageValueText.Measure(widestLine);
            // Taking away the label's SizeDelta adds its margins when that is negative. Words of
            // 120.3 by 40 in a label of (-24, -16) give (122 + 24, 40 + 16), a bubble of 146 by
            // 56.
            shown.SizeDelta = new Vector2(MathF.Ceiling(words.X) + 1, MathF.Ceiling(words.Y)) - messageValueText.Node.Area!.SizeDelta;
        }
        var inwards = shown.Pivot.X == 0 ? 1 : -1;
        // A pivot at the left edge means growing to the right, any other to the left, and -1 leads
        // down to the foot. The offset is added to the authored position, so a second Fit on the
        // same row would move it again.
        aside.Area!.AnchoredPosition += shown.AnchoredPosition + shown.SizeDelta * new Vector2(inwards, -1);
        // A bubble 56 high that hangs 10 below the top has Y at -10 and makes the row 56 + 10 = 66
        // high.
        Node.Area!.SizeDelta = Node.Area.SizeDelta with { Y = shown.SizeDelta.Y - shown.AnchoredPosition.Y };
    }
}
