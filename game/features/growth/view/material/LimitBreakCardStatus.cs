/*
 * Shows a card before and after a limit break, side by side, from values the caller has already
 * worked out. Texts go through Labels.Write, each with its own message for a missing value, and
 * both gauges go through Fill. Nothing is compared between the two sides except the limit break
 * counts.
 */
using Duzoru.View.CardDetail;
using Engine;

namespace Duzoru.View.Card;

/// <summary>A card's levels before and after a limit break, from plain values.</summary>
public sealed class LimitBreakCardStatus : Component
{
    [Authored] Text cardNameValueText = null!, shortNameValueText = null!;
    [Authored] Text beforeLevelValueText = null!, beforelevelMaxValueText = null!;
    [Authored] Text afterLevelValueText = null!, afterlevelMaxValueText = null!;
    [Authored] GrowthGaugeParts gauge = null!;
    [Authored] CardHeaderParts header = null!;

    public void SetCardNameValueText(string? text) => Labels.Write(cardNameValueText, text, Labels.NoName);
    public void SetShortNameValueText(string? text) => Labels.Write(shortNameValueText, text, "名前が存在いない");
    public void SetBeforeLevelValueText(string? text) => Labels.Write(beforeLevelValueText, text, "限界突破前レベル値が存在いない");
    public void SetAfterLevelValueText(string? text) => Labels.Write(afterLevelValueText, text, "限界突破後レベル値が存在いない");
    public void SetBeforeLevelMaxlValueText(string? text) => Labels.Write(beforelevelMaxValueText, Of(text), "限界突破前レベル最大値が存在いない");
    public void SetAfterLevelMaxlValueText(string? text) => Labels.Write(afterlevelMaxValueText, Of(text), "限界突破後レベル最大値が存在いない");
    public void SetBeforeExpPercentGaugeBar(float value, float total) => Fill(gauge.SetBefore, value, total);
    public void SetAfterExpPercentGaugeBar(float value, float total) => Fill(gauge.SetAfter, value, total);

    /// <summary>
    /// The header gets the counts only if both are at least 1 and differ. Otherwise an error is
    /// logged and the icons stay as they were.
    /// </summary>
    public void SetlimitBreakIcon(int beforeLimitBreakValue, int afterLimitBreakValue)
    {
        if (beforeLimitBreakValue < 1 || afterLimitBreakValue < 1) Log.Error(Labels.NoName);
        else if (beforeLimitBreakValue == afterLimitBreakValue) Log.Error("進化前後の値が同じ");
        else header.SetLimitBreakCount(beforeLimitBreakValue, afterLimitBreakValue);
    }

    /// <summary>
    /// Null stays null, so that Labels.Write still sees a missing value and not a lone slash.
    /// </summary>
    static string? Of(string? most) => most == null ? null : $"/{most}";

    /// <summary>
    /// Turns a value into a share for the given bar, so 30 of 120 gives 0.25. A total of 0 gives an
    /// empty bar instead of a division by zero, and a negative number leaves the bar untouched.
    /// </summary>
    static void Fill(Action<float> bar, float value, float total)
    {
        if (value < 0 || total < 0) Log.Error("値が存在いない");
        else bar(total > 0 ? value / total : 0);
    }
}
