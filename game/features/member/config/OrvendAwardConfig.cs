/*
 * Defines the medals and report kinds of an award and supplies the Japanese texts that its pages
 * show. The formats get their values later, from whoever shows them; the two coloured ones have
 * their colour filled in here and keep a slot for the value alone.
 */
using LumoCommon.Util;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.Config.OrvendAward;

/// <summary>The player's medal in an award.</summary>
public enum OrvendType
{
    [EnumString("未達成")] None = 0,
    [EnumString("ブロンズ")] Bronze = 1,
    [EnumString("シルバー")] Silver = 2,
    [EnumString("ゴールド")] Gold = 3,
}

public enum OrvendAwardReportType { Weekly = 0, Result = 1 }

public static class OrvendAwardConfig
{
    public const int FavoriteQiraMemberVoiceComment = 67;

    public const string OrvendAwardNameFormat = "ORVEND勲章 {0}-{1}-";
    public const string OrvendAwardNameClosed = "ORVEND勲章 非開催";
    public const string OrvendAwardNameShortFormat = "ORVEND勲章 {0}";
    public const string OrvendAwardTopPeriodFormat = "開催期間：{0:yyyy/M/d} 〜 {1:yyyy/M/d HH:mm} まで";
    public const string OrvendAwardTopPeriodClosed = "開催期間：-";
    public const string RankDetailLastUpdateFormat = "※ランキングは1日毎に更新されます(最終更新日時 {0:M/d HH:mm})";
    public const string RankDetailLastUpdateText = "※ランキングは1日毎に更新されます";
    public const string RankDetailRankLowFormat = "<size=24>上位</size>{0}<size=24>%</size>";

    /// <summary>
    /// Filled in twice: the colour goes into {0} now, and the doubled braces come out as {0}, where
    /// the rank goes later.
    /// </summary>
    public static readonly string RankDetailRankHighFormat = "<color={0}>{{0}}</color><size=24>位</size>".Filled(
        GetHtmlColor(TextColor.Red));
    public static readonly string OrvendAwardTopBalloonTextFormat = "ゲージMaxで\n<color={0}>{{0}}</color>に昇格".Filled(
        GetHtmlColor(TextColor.Red));

    internal static string MedalText(this OrvendType type) => $"勲章：{EnumString.ToLabel(type)}";
}
