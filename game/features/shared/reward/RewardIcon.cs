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
    const float CardTilt = -15;

    Routine? loading;
    bool isPictureDue;

    /// <summary>Grows to the room that its parent gives.</summary>
    [Authored] Image picture = null!;

    /// <summary>For what the game has no picture of.</summary>
    [Authored] Sprite placeholder = null!;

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
        picture.Fit(sprite ?? placeholder);
        picture.Node.Turn = new Vector3(0, 0, isTilted && sprite != null ? CardTilt : 0);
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
