using System.Collections;
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.View.Common;
using Duzoru.View.Item;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A reward with its name and amount. A tap tells of it.</summary>
public class GvgBattleEventRewardItemParts : Component
{
    public delegate IEnumerator LookUp(int type, int id, Action<Sprite?, string> callback);

    const float CardRotateZ = -15, CardIconHeight = 256;
    static readonly Vector2 SingleLinePosition = new(515, 90);

    [Authored] Image rewardImage = null!;
    [Authored] Text rewardText = null!;
    [Authored] ItemDetailButton itemDetailButton = null!;

    protected virtual Vector3 CardScale => new(0.25f, 0.25f, 1);

    /// <summary>Copies of this one, two to a row; one that is left alone takes the whole row. Ends when all have their pictures.</summary>
    public IEnumerator Lay(Node grid, IEnumerable<Reward> rewards, string times, LookUp lookUp)
    {
        var items = rewards.Select(reward => (Item: this.Make(grid), Reward: reward)).ToList();
        if (items.Count % 2 == 1) items[^1].Item.SetSingleLine();
        foreach (var (item, reward) in items) yield return item.Load(reward, times, lookUp);
    }

    /// <param name="times">What stands between name and amount.</param>
    public IEnumerator Load(Reward reward, string times, LookUp lookUp) => lookUp((int)reward.Type, reward.Id, (picture, name) =>
    {
        if (this.IsAlive()) SetData(picture, name + times + reward.Amount, (int)reward.Type, reward.Id);
    });

    public void SetData(Sprite? rewardSprite, string rewardString, int objectType, int objectId)
    {
        itemDetailButton.SetData(objectType, objectId);
        rewardImage.Fit(rewardSprite);
        rewardText.Content = rewardString;
        ChangeRotateImage(objectType);
    }

    public void SetSingleLine() => rewardText.Node.Area!.Size = SingleLinePosition;

    /// <summary>A card lies aslant.</summary>
    public void ChangeRotateImage(int objectType)
    {
        if ((ObjectType)objectType is not (ObjectType.Card or ObjectType.RareCard) || rewardImage.Sprite is not { } card) return;
        // the scales are those of a card's icon, whatever size its picture was drawn in
        rewardImage.Node.Area!.Size = card.Size * (CardIconHeight / card.Size.Y);
        rewardImage.Node.Turn = new(0, 0, CardRotateZ);
        rewardImage.Node.Scale = CardScale;
    }
}
