/*
 * Formats the lottery's dates, names and promises, and writes them into texts. DateTime.MinValue
 * stands for an end that isn't set: WriteEnd hides the line for it, and NearerEnd prefers the
 * other date.
 */
using System.Globalization;
using Duzoru.Config.Gacha;
using Duzoru.Model.Gacha;
using Duzoru.Model.QiraMember;
using Engine;
using static Duzoru.Config.Gacha.GachaConfig;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Gacha;

/// <summary>How the lottery writes numbers, dates and names.</summary>
static class GachaWords
{
    public const string NoValue = "値が存在しない";

    public static string Yellow => GetHtmlColor(TextColor.Yellow);

    /// <summary>
    /// The invariant culture keeps the slashes and the colon, which a device's own culture could
    /// replace. Hours run from 0 to 23 without a leading zero.
    /// </summary>
    public static string Date(DateTime time) => time.ToString("yyyy/M/d H:mm", CultureInfo.InvariantCulture);

    /// <summary>Without words the text stays as it is.</summary>
    public static void Write(this Text text, string? words)
    {
        // Only null is refused and logged; an empty string is written and clears the text.
        if (words == null) Log.Error(NoValue);
        else text.Content = words;
    }

    /// <summary>What never ends has no line.</summary>
    public static void WriteEnd(this Text text, string format, DateTime end)
    {
        // The node is switched on again for a real end, so a reused line recovers after it was
        // hidden.
        text.Node.Active = end != DateTime.MinValue;
        text.Content = format.Filled(Date(end));
    }

    /// <summary>An end that isn't set is the farthest.</summary>
    public static DateTime NearerEnd(DateTime one, DateTime other) =>
        one == DateTime.MinValue || other != DateTime.MinValue && other <= one ? other : one;

    /// <summary>"★4以上1枚確定!!"</summary>
    public static string Promise(int rarity, int count) => GachaButtonText.Filled(
        TextInlineColor.Filled(GetHtmlColor(TextColor.BadgeYellow), BadgeTextRarity.Filled(rarity)),
        TextInlineColor.Filled(GetHtmlColor(TextColor.Pink), BadgeTextRarityMin.Filled(count)));

    /// <summary>A birthday is called after its member.</summary>
    public static string NameOf(GachaSeriesModel series, GachaModel gacha) =>
        gacha.GachaType == GachaType.Birthday && series.QiraMemberMstId > 0
            ? series.Name.Replace("#NAME#", MemberName(series.QiraMemberMstId), StringComparison.Ordinal)
            : series.Name;

    /// <summary>
    /// Spaces within the name are taken out, so "A B" becomes "AB". An unknown member or one
    /// without a name gives an empty string.
    /// </summary>
    public static string MemberName(int qiraMemberMstId) =>
        QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId)?.Name?.Replace(" ", "", StringComparison.Ordinal) ?? "";
}
