using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.Model.MyPage;

namespace Duzoru.View.MyPage;

// How a day's rewards are worded. Slots count from 0, and what has no words gives nothing.
public abstract partial class BaseLoginBonusPopup
{
    public const string Currency = "G", CrystalUnit = "個";

    public static ObjectType TodayRewardType(LoginBonusRewardMstModel day, int n) => day.Slot(n).Type;

    public static int TodayRewardValue(LoginBonusRewardMstModel day, int n) => day.Slot(n).Id;

    public static int TodayRewardNum(LoginBonusRewardMstModel day, int n) => day.Slot(n).Count;

    /// <summary>For the head of a popup, where gold is told by its picture.</summary>
    public static string? TodayRewardText(LoginBonusRewardMstModel day, ObjectType type, int n) => RewardOf(day, type, n) switch
    {
        { Type: ObjectType.Money } gold => $"×{gold.Amount}",
        { Type: ObjectType.Pickup, Card: { } card } => $"{card.SeriesName}\n{card.Name}★{card.Rarity}",
        { Type: ObjectType.Job } or { Name: "" } => null,
        var named => named.Counted,
    };

    /// <summary>For a cell of a sheet, which pictures the first slot.</summary>
    public static string? StampRewardText(LoginBonusRewardMstModel day, ObjectType type, int n) => RewardOf(day, type, n) switch
    {
        var reward when IsItemOrCard(reward) => n == 0 ? $"×{reward.Amount}" : reward.Name + reward.Amount,
        var reward when reward.IsCrystal || reward.Type == ObjectType.Money => $"×{reward.Amount}",
        _ => null,
    };

    protected static bool IsItemOrCard(Reward reward) => reward.IsItem || reward.Type is ObjectType.Card or ObjectType.RareCard;

    static Reward RewardOf(LoginBonusRewardMstModel day, ObjectType type, int n) =>
        new(type, TodayRewardValue(day, n), TodayRewardNum(day, n));
}
