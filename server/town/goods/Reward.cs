using Duzoru.Config;

namespace Server;

/// So many of one thing, as three cells of a table name it. A price is the same thing going the other way.
readonly record struct Reward(ObjectType Type, int Id, int Number)
{
    public Reward(int type, int id, int number) : this((ObjectType)type, id, number) { }

    public static Reward Item(int itemMstId, int number = 1) => new(ObjectType.Item, itemMstId, number);
    public static Reward Card(int cardMstId, int number = 1) => new(ObjectType.Card, cardMstId, number);
    public static Reward Gold(int amount) => new(ObjectType.Money, 0, amount);
    public static Reward Crystals(int amount) => new(ObjectType.FreeCoin, 0, amount);
    public static Reward Ring(int jobMstId) => new(ObjectType.Job, jobMstId, 1);
    public static Reward Costume(int costumeMstId) => new(ObjectType.Costume, costumeMstId, 1);
}
