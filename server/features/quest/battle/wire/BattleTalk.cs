using Server.Battles;

namespace Server.QuestBattle;

/// What the guests write into the battle's chat. Helpers aren't there to read it, and the silent only read.
static class BattleTalk
{
    const int MostAnswers = 2;

    /// Once the guest has come onto the stage.
    public static void Greet(Call call, Battle battle, Singer guest) => Say(call, battle, guest, "quest.greeting", TimeSpan.FromSeconds(3));

    /// Once the stage is seen again.
    public static void Cheer(Call call, Battle battle, Singer guest) => Say(call, battle, guest, occasion: null, Referee.Finale);

    [Hears(Deed.Chatted)]
    static void Answer(Call call, Announcement news)
    {
        if (call.Player.Get<LatestBattle>().Battle is not { } battle || battle.ChatRoomId != news.Subject) return;
        foreach (var guest in battle.Party.Where(singer => singer.Presence == Presence.Guest).OrderBy(g => g.Temper).Take(MostAnswers))
        {
            Say(call, battle, guest, "quest.answer", TimeSpan.FromSeconds(2));
        }
    }

    static void Say(Call call, Battle battle, Singer guest, string? occasion, TimeSpan earliest)
    {
        if (guest.Temper == Temper.Silent) return;
        var typing = TimeSpan.FromSeconds((guest.Temper == Temper.Eager ? 0 : 3) + guest.Rank / 2.0);
        call.Appoint(earliest + typing, new Remark(battle.ChatRoomId, guest.Id, occasion));
    }
}
