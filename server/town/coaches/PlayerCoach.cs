using Duzoru.Data.User;

namespace Server;

/// <param name="call">One of the player's own.</param>
sealed class PlayerCoach(Call call) : Coach(call, call.UserId)
{
    readonly Call hers = call;

    public override string Name => Own.name ?? "";
    public override int Level => Own.level;
    public override int LeaderCardMstId => Cards.Find(Cards.Box.Leader)?.CardMstId ?? 0;
    public override DateTime LastAccess => IsOnline ? hers.Now.DateTime : Own.lastAccessTime;
    // one who was given up stays in the save, and the next player may meet her
    public override bool IsOnline => hers.Sessions.Has(hers.UserId);

    public override Lineup Deck => Decks.Lineup(Decks.ForGuild);
    public override Lineup QuestDeck => Decks.Lineup(Decks.ForQuests);

    protected override UserDataRecord Own => hers.User;

    Cards.Cards Cards => field ??= new(hers);
    Decks.Decks Decks => field ??= new(hers);
}
