using Duzoru.Data.Card;

namespace Server.Cards;

static class GrowthLog
{
    /// The logs of growth repeat a card's figures by name: `beforeFrontSkillExp` is the `frontSkillExp` that it had.
    public static T Of<T>(CardDataRecord before, CardDataRecord after) where T : class, new()
    {
        var log = new T();
        foreach (var figure in typeof(CardDataRecord).GetProperties())
        {
            var name = figure.Name == nameof(before.cardExpPercent)
                ? "ExpPercent"
                : char.ToUpperInvariant(figure.Name[0]) + figure.Name[1..];
            typeof(T).GetProperty($"before{name}")?.SetValue(log, figure.GetValue(before));
            typeof(T).GetProperty($"after{name}")?.SetValue(log, figure.GetValue(after));
        }
        return log;
    }
}
