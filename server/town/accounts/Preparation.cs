namespace Server;

/// The order in which an account comes about. Within a stage nothing may count on another feature's share.
enum Stage
{
    /// name, level, first favourite, the tutorial done
    Coach,
    /// purse, items, cards, rings, favourites
    Belongings,
    Decks,
    /// guild, friends
    Company,
    /// quests, chat, board, bonuses, purchases
    Play,
    /// what depends on all the rest: missions, the present box
    Last,
}

/// Marks a feature's share of the prepared accounts: `static void Prepare(Call call, Account account)`. It plays by the feature's own
/// rules, in the past through `call.At`, so that an account can't hold what a player couldn't. The newcomer has no shares.
[AttributeUsage(AttributeTargets.Method)]
sealed class PreparesAttribute(Stage stage) : Attribute
{
    public Stage Stage => stage;
}

static class Preparation
{
    /// For a player who has just been settled.
    public static void Run(Call call, AccountKind kind, bool firstVisits)
    {
        if (kind == AccountKind.Newcomer) return;
        var account = new Account(kind, firstVisits, call.Now.DateTime);
        foreach (var share in Marked.With<PreparesAttribute, Action<Call, Account>>().OrderBy(share => share.Mark.Stage))
        {
            share.Function(call, account);
        }
    }
}
