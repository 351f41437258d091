using Duzoru.Model.Deck;

namespace Server.Decks;

/// Cards by their ids. What they add up to is worked out at every answer, so that growth shows at once.
sealed class Deck
{
    public static readonly IReadOnlyList<QiraTeam> Teams = Enum.GetValues<QiraTeam>();

    public int Id { get; set; }
    public string Name { get; set; } = "";
    public List<int> Main { get; set; } = [];

    /// In the order of the teams.
    public List<int>[] Subs { get; set; } = [[], [], [], [], []];

    public List<int> Sub(QiraTeam team) => Subs[(int)team - 1];
    public void SetSub(QiraTeam team, IEnumerable<int> cardIds) => Subs[(int)team - 1] = [.. cardIds];

    public bool Holds(int cardId) => Main.Contains(cardId) || Array.Exists(Subs, sub => sub.Contains(cardId));
}
