using Duzoru.Config;
using Duzoru.Model.Common;

namespace Duzoru.View.PresentBox;

/// <summary>What the box and its history call a present.</summary>
static class PresentNames
{
    /// <summary>Rings and costumes go without a count, and what the game doesn't know without a word.</summary>
    public static string Of(Reward present) => present switch
    {
        { Card: { } card } => $"[{card.SeriesName}]{card.Name}×{present.Amount}",
        { Type: ObjectType.Job or ObjectType.Costume } or { Name: "" } => present.Name,
        _ => present.Counted,
    };
}
