using Duzoru.View.Common;
using LumoCommon.Util;
using Zephan.Http.Util;

namespace Duzoru.Config.MedalTrade;

public static class MedalTradeConfig
{
    public enum MedalTradeGroup { MemberCard = 1, Costume = 2, Item = 3, Material = 4, Job = 5 }

    /// <summary>A medal that ends within so many days tells how long it still lasts.</summary>
    public const int AfterLimitBaseDay = 5;

    public const string MedalTradeNoticeText = "※一括で交換できる最大個数は{0}個までです";

    public static string ExtractionTimeLimit(TimeSpan timeSpan) => SpanWords.LeftInMinutes.Of(timeSpan);

    /// <summary>What never ends is on before its start, too.</summary>
    public static bool IsUnderLimit(DateTime startTime, DateTime endTime) =>
        !Ends(endTime) || startTime <= ServerTime.Now && ServerTime.Now <= endTime;

    /// <summary>Empty for what never ends.</summary>
    public static string LimitText(DateTime endTime) => Ends(endTime) ? "{0:yyyy/M/d HH:mm}まで".Filled(endTime) : "";

    static bool Ends(DateTime endTime) => endTime != default && !DateUtil.IsInfinite(endTime);
}
