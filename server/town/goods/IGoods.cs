using Duzoru.Config;

namespace Server;

/// One kind of thing that players own. Its feature writes the class, which is found by itself; all others go through `Exchange`.
interface IGoods
{
    IEnumerable<ObjectType> Types { get; }

    /// How many more the player has room for now.
    int Room(Call call, int id) => int.MaxValue;

    /// How many the player could ever have at once: no present is larger.
    int Most(Call call, int id) => int.MaxValue;

    /// How many the player could pay with.
    int Held(Call call, int id) => 0;

    /// Never more than there is room for.
    void Give(Call call, int id, int number, string reason);

    /// Never more than the player holds.
    void Take(Call call, int id, int number, string reason) => throw new InvalidOperationException($"Nobody pays with {GetType().Name}");
}
