using Duzoru.Data.User;

namespace Server;

/// <summary>
/// Shows a fellow as a coach, handing her the call only where the answer hangs on the time.
/// </summary>
sealed class FellowCoach(Call call, Fellow fellow) : Coach(call, fellow.Id)
{
    readonly Call asker = call;

    public override Fellow Fellow => fellow;
    public override string Name => fellow.Row.Name;
    public override int Level => fellow.Row.Level;
    public override int LeaderCardMstId => fellow.Row.CardMstId;
    public override DateTime LastAccess => fellow.LastAccess(asker);
    public override bool IsOnline => fellow.IsOnline(asker);
    public override Lineup Deck => fellow.Deck;
    public override Lineup QuestDeck => fellow.Deck;
    /// <summary>
    /// The fellow keeps this sum once reckoned; the base would add up the deck at every asking.
    /// </summary>
    public override int Power => fellow.Power;

    protected override UserDataRecord Own => fellow.Record;
}
