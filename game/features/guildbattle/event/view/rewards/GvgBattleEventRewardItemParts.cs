using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.View.Common;
using Duzoru.View.Item;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A reward with its name and amount. A tap tells of it.</summary>
public class GvgBattleEventRewardItemParts : Component
{
    public delegate IEnumerator LookUp(int type, int id, Action<Sprite?, string> callback);

    const float CardRotateZ = -15;
    static readonly Vector2 SingleLinePosition = new(515, 90);

    [Authored] Image rewardImage = null!;
    [Authored] Text rewardText = null!;
    [Authored] ItemDetailButton itemDetailButton = null!;

    /// <summary>Two to a row. With <paramref name="spreads"/>, one that is left alone takes the whole row.</summary>
    public void Lay(Node grid, IEnumerable<Reward> rewards, string times, LookUp lookUp, bool spreads)
    {
        var all = rewards.ToList();
        foreach (var (index, reward) in all.Index())
        {
            var item = this.Make(grid);
            Pictures.RunWithScene(item.Load(reward, times, lookUp));
            if (spreads && index % 2 == 0 && index == all.Count - 1) item.SetSingleLine();
        }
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

    public void ChangeRotateImage(int objectType) =>
        rewardImage.Node.Turn = new Vector3(0, 0, (ObjectType)objectType is ObjectType.Card or ObjectType.RareCard ? CardRotateZ : 0);
}

/// <summary>What so many battles bring, stamped once she has entered them.</summary>
public sealed class GvgBattleEventTotalPointRewardCell : GvgBattleEventRewardItemParts
{
    [Authored] Text pointText = null!;
    [Authored] Image clearMaskImage = null!;
    [Authored] Image getStampImage = null!;

    public static string Times(int count) => $"<color={TextColorConfig.GetHtmlColor(TextColorConfig.TextColor.Yellow)}>{count}</color>回";

    public void SetData(int participationNum, Sprite? sprite, string itemName, bool isGetReward, int objectType, int objectId)
    {
        pointText.Content = Times(participationNum);
        SetData(sprite, itemName, objectType, objectId);
        SetGetReward(isGetReward);
    }

    public void SetGetReward(bool isGet) => clearMaskImage.Enabled = getStampImage.Enabled = isGet;
}
