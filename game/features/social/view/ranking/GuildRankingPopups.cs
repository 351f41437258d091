/*
 * Lets the coach pick a period or a guild rank from a row of chips. Show checks the data, builds
 * the chips through Initialize and only then opens the popup. A pressed chip goes up to its popup,
 * which stores the value in the decide button and repaints the chips. The scene hears of the
 * choice when the decide button is pressed.
 */
using Duzoru.Config.Guild;
using Duzoru.EventHandler.Ranking;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.Ranking;

/// <summary>A popup with a chip for each value. The choice stays within it until its button is pressed.</summary>
public abstract class GuildRankingChoicePopup<T> : PopupView where T : struct
{
    readonly List<GuildRankingChoice<T>> GuildRankingTypeButtonPartsList = [];

    [Authored] Node choices = null!;
    [Authored] Node choice = null!;
    [Authored] Node decideButton = null!;

    /// <summary>
    /// The values in the order in which their chips are laid out.
    /// </summary>
    protected abstract IEnumerable<(T Value, string Label)> Offered { get; }

    /// <summary>
    /// Copies the template once for each value offered, then marks the chosen one. It adds to the
    /// chips that are there, so it's for one call on a fresh popup.
    /// </summary>
    public void Initialize(T chosen)
    {
        foreach (var (value, label) in Offered)
        {
            var chip = choice.Copy(choices).Get<GuildRankingChoice<T>>()!;
            chip.Node.Active = true;
            chip.SetValue(value, label);
            GuildRankingTypeButtonPartsList.Add(chip);
        }
        SetGuildRank(chosen);
    }

    public void SetGuildRank(T chosen)
    {
        // The decide button is found by its generic base, so each popup needs one whose handler
        // and value type match: GuildRankingTypeButton for periods, GuildRankingButton for ranks.
        decideButton.Get<RankingButton<IGuildRankingButtonEventHandler, T>>()!.SetValue(chosen);
        GuildRankingTypeButtonPartsList.ForEach(chip => chip.SetButton(chosen));
    }
}

public sealed class GuildRankingPeriodPopupParts : GuildRankingChoicePopup<GuildRankingPeriodType>
{
    public sealed record InitData(GuildRankingPeriodType guildRankingPeriodType);

    protected override IEnumerable<(GuildRankingPeriodType, string)> Offered =>
        Enum.GetValues<GuildRankingPeriodType>().Select(static period => (period, GetGuildRankingTypeLabel(period)));

    /// <summary>
    /// Data of another type is ignored and the popup stays closed.
    /// </summary>
    public override void Show<TData>(Node container, TData data, Action? action)
    {
        if (data is not InitData given) return;
        Initialize(given.guildRankingPeriodType);
        base.Show(container, data, action);
    }
}

public sealed class GuildRankingRankPopupParts : GuildRankingChoicePopup<GuildRankType>
{
    public sealed record InitData(GuildRankType guildRank);

    /// <summary>
    /// The enum's values come in ascending order, so the reversal puts the highest number first: 1,
    /// 2, 3 become 3, 2, 1. NoRank can't be filtered for and is left out.
    /// </summary>
    protected override IEnumerable<(GuildRankType, string)> Offered =>
        Enum.GetValues<GuildRankType>().Except([GuildRankType.NoRank]).Reverse()
            .Select(static band => (band, GuildConfig.GetGuildRankLabel(band)));

    public override void Show<TData>(Node container, TData data, Action? action)
    {
        if (data is not InitData given) return;
        Initialize(given.guildRank);
        base.Show(container, data, action);
    }
}

/// <summary>A chip of either popup.</summary>
public abstract class GuildRankingChoice<T> : ChoiceParts<T> where T : struct
{
    public void SetButton(T chosen) => SetButtonStatus(chosen);
    /// <summary>
    /// Goes through the popup rather than marking itself, so that the chip chosen before is
    /// unmarked in the same step.
    /// </summary>
    public void OnClick() => Node.FindUp<GuildRankingChoicePopup<T>>()!.SetGuildRank(value);
    public override void OnSetButton() => OnClick();
}

public sealed class GuildRankingTypeButtonParts : GuildRankingChoice<GuildRankingPeriodType>;

public sealed class GuildRankButtonParts : GuildRankingChoice<GuildRankType>;
