using Duzoru.Data.Mst;

namespace Server.Members;

/// A step of an award.
/// <param name="Type">As clients number it.</param>
sealed record Medal(int Type, string Name, int Points, int Crystals)
{
    public static readonly Medal None = new(0, "", 0, 0), Bronze = new(1, "ブロンズ", 1000, 50);
    public static readonly Medal Silver = new(2, "シルバー", 6000, 100), Gold = new(3, "ゴールド", 20_000, 300);
    public static readonly IReadOnlyList<Medal> All = [None, Bronze, Silver, Gold];

    public static Medal Of(int points) => All.Last(medal => medal.Points <= points);

    /// What stands on the present of its crystals.
    public string Comment(OrvendMstRecord award) => $"{award.name} {Name}勲章のごほうび";

    /// How far these points reach within their step, and how long it is. At gold the last step stays full.
    public static (int View, int Max) Gauge(int points)
    {
        var from = All[Math.Min(Of(points).Type, Silver.Type)];
        var length = All[from.Type + 1].Points - from.Points;
        return (Math.Min(points - from.Points, length), length);
    }
}
