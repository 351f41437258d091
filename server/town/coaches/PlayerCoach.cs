using Duzoru.Data.User;

namespace Server;

/// <param name="call">One of the player's own.</param>
sealed class PlayerCoach(Call call) : Coach(call, call.UserId)
{
    static readonly TimeSpan StillHere = TimeSpan.FromMinutes(30);

    readonly Call hers = call;

    public override string Name => Own.name ?? "";
    public override int Level => Own.level;
    public override int LeaderCardMstId => Cards.Find(Cards.Box.Leader)?.CardMstId ?? 0;
    public override DateTime LastAccess => Own.lastAccessTime;
    public override bool IsOnline => hers.Now.DateTime - LastAccess < StillHere;

    public override Lineup Deck => Decks.Lineup(Decks.ForGuild);
    public override Lineup QuestDeck => Decks.Lineup(Decks.ForQuests);

    protected override UserDataRecord Own => hers.User;

    Cards.Cards Cards => field ??= new(hers);
    Decks.Decks Decks => field ??= new(hers);
}
