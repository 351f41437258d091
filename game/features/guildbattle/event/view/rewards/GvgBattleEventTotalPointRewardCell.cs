using System.Numerics;
using Duzoru.Config;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>What so many battles bring, stamped once the player has entered them.</summary>
public sealed class GvgBattleEventTotalPointRewardCell : GvgBattleEventRewardItemParts
{
    /// <summary>How far the count stands from its plate's middle: alone, and below a line that says that it repeats.</summary>
    public const float PointTextPosY = -1, LoopPointTextPosY = -8;

    [Authored] Text pointText = null!;
    [Authored] Image clearMaskImage = null!;
    [Authored] Image getStampImage = null!;

    protected override Vector3 CardScale => new(0.35f, 0.35f, 1);

    public static string Times(int count) => $"<color={TextColorConfig.GetHtmlColor(TextColorConfig.TextColor.Yellow)}>{count}</color>回";

    public void SetData(int participationNum, Sprite? sprite, string itemName, bool isGetReward, int objectType, int objectId)
    {
        pointText.Content = Times(participationNum);
        pointText.Node.Area!.AnchoredPosition = new(0, PointTextPosY);
        SetData(sprite, itemName, objectType, objectId);
        SetGetReward(isGetReward);
    }

    public void SetGetReward(bool isGet) => clearMaskImage.Enabled = getStampImage.Enabled = isGet;
}
