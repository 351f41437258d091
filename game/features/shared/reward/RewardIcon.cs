using System.Numerics;
using Duzoru.Model.Common;
using Duzoru.View.Item;
using Engine;

namespace Duzoru.View.Common;

/// <summary>
/// Shows a reward at any size: its picture, and where the template has them its amount and name. It can be given another
/// reward at any time, as rows of long lists are; only the last one's picture arrives.
/// </summary>
public sealed class RewardIcon : Component
{
    /// <summary>At a scale of 1. Its picture is drawn finer.</summary>
    const float CardWidth = 161;

    Routine? loading;
    bool isPictureDue;

    /// <summary>Grows to the room that its parent gives.</summary>
    [Authored] Image picture = null!;

    /// <summary>For what the game has no picture of.</summary>
    [Authored] Sprite placeholder = null!;

    /// <summary>In place of the room's size: how large all but cards are, and at which scale a card is shown.</summary>
    [Authored(Optional = true)] float itemSize, cardScale;

    [Authored(Optional = true)] float cardTilt = -15;

    /// <summary>Hidden for a single one.</summary>
    [Authored(Optional = true)] Text? amount;

    [Authored(Optional = true)] Text? caption;

    public Reward Reward { get; private set; }

    /// <summary>Nothing until it has arrived.</summary>
    public Sprite? Sprite => picture.Enabled ? picture.Sprite : null;

    public void Show(Reward reward)
    {
        var isShown = (Reward.Type, Reward.Id) == (reward.Type, reward.Id) && picture.Enabled;
        Reward = reward;
        Get<ItemDetailButton>()?.SetData((int)reward.Type, reward.Id);
        caption?.Content = reward.Name;
        amount?.Content = reward.Count > 1 ? $"×{reward.Amount}" : "";
        if (isShown) return;
        picture.Enabled = false;
        isPictureDue = true;
        if (IsRunning) Load();
    }

    /// <summary>With a picture that the caller has at hand.</summary>
    public void SetPicture(Sprite? sprite, bool isTilted)
    {
        loading?.Stop();
        isPictureDue = false;
        var card = isTilted ? sprite : null;
        picture.Fit(sprite ?? placeholder);
        picture.Node.Turn = new Vector3(0, 0, card != null ? cardTilt : 0);
        if (itemSize > 0) picture.Node.Area!.Size = card != null ? card.Size * (cardScale * CardWidth / card.Size.X) : new(itemSize);
    }

    // popups are filled before they are awake, and a load ends when its list is hidden
    protected override void OnEnabled()
    {
        if (isPictureDue) Load();
    }

    void Load()
    {
        loading?.Stop();
        loading = Run(Reward.LoadPicture(sprite => SetPicture(sprite, Reward.IsCard)));
    }
}
