using Duzoru.Config.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server.Battles;

namespace Server.QuestBattle;

/// A fellow has joined in person.
sealed record Arrival(Singer Guest);

/// A guest has reason to send a stamp.
sealed record Cheer(Singer Guest);

// The coaches whom the server plays: fellows, and the player on auto.
sealed partial class Referee
{
    const int AutoSeconds = 5;

    /// Seconds that a second counts for the coaches' pauses.
    int Speed => Has(TeamBurstEffectType.AttackSpeedUp) ? 2 : 1;

    bool IsFighting => battle.Status == QuestBattleStatus.InBattle;

    /// Guests first: their acts go out before this second's push, and history ids must rise in the order in which they are heard.
    void PlayCoaches()
    {
        if (Player.Stands) battle.Unled++;
        foreach (var singer in battle.Party.OrderBy(singer => singer.Presence != Presence.Guest))
        {
            if (!IsFighting || !singer.Stands || (singer == Player && !singer.IsAuto)) continue;
            if (singer == Player) AwaitHerHand();
            else if (IsHesitant) continue;
            if ((singer.Wait -= Speed) > 0) continue;
            singer.Wait += singer == Player ? AutoSeconds : Dice.Between(6, 9);
            PlayFor(singer);
        }
    }

    /// The others go by the player: when she has sung nothing for ten seconds, only every fourth counts for them. In a lesson
    /// she may be reading.
    bool IsHesitant => !IsLesson && battle.Unled > 10 && battle.Fought % 4 != 0;

    /// On auto the client asks for the new hand, so that its row and the server's agree.
    void AwaitHerHand()
    {
        const int patience = 5;
        Player.EmptyHandedFor = Player.Cards.Hand.Any() ? 0 : Player.EmptyHandedFor + 1;
        if (Player.EmptyHandedFor > patience) Player.Cards.Deal(Dice);
    }

    void PlayFor(Singer singer)
    {
        if (singer != Player && !singer.Cards.Hand.Any()) singer.Cards.Deal(Dice);
        var card = Choice(singer);
        if (singer.Sp < Cost(card)) return;
        singer.OwnTarget = IsHeal(card) ? battle.Party.MinBy(other => other.Health)!.Rank : Dice.Pick(battle.Party).Rank;
        var act = Sing(singer, card);
        if (singer.Presence == Presence.Guest) PushAtOnce(act);
        else serverActs.AddRange(act.Records);
    }

    /// A heal when somebody is below half, else the leftmost other card that the singer can pay, else a plain attack (null).
    /// A hand of nothing but heals is played too, or it would never change.
    BattleCard? Choice(Singer singer)
    {
        var payable = singer.Cards.Hand.Where(card => Cost(card) <= singer.Sp).ToList();
        var heals = battle.Party.Exists(other => other.Health < 0.5) || singer.Cards.Hand.All(IsHeal);
        return (heals ? payable.Find(IsHeal) : null) ?? payable.Find(card => !IsHeal(card));
    }

    bool IsHeal(BattleCard? card) => card != null && Skill(card).roleType == (int)RoleType.Recovery;

    void ComeAndGo()
    {
        if (battle.Fought == battle.Leaving && battle.Party.Find(MayLeave) is { } leaver)
        {
            battle.Party.Remove(leaver);
            News.Add(new QuestBattleUserRetireRes { success = true, userId = leaver.Id });
        }
        if (battle.Expected is [var next, ..] && battle.Fought >= next.Wait) Admit(next);

        // never the last who stands
        bool MayLeave(Singer singer) => singer is { Presence: Presence.Guest, Temper: Temper.Silent }
            && singer.Id != battle.Outset.HostId && battle.Party.Exists(other => other != singer && other.Stands);
    }

    /// Into a free place, else into a helper's.
    void Admit(Singer guest)
    {
        const int secondsOfArriving = 5;
        battle.Expected.Remove(guest);
        if (battle.Party.Count == Battle.Places)
        {
            if (battle.Party.FindLast(singer => singer.Presence == Presence.Helper) is not { } helper) return;
            battle.Party.Remove(helper);
        }
        guest.Rank = Enumerable.Range(1, Battle.Places).First(rank => battle.Party.TrueForAll(singer => singer.Rank != rank));
        guest.Wait = secondsOfArriving + 1;
        battle.Party.Insert(battle.Party.Count(singer => singer.Rank < guest.Rank), guest);
        News.Add(new Arrival(guest));
    }

    void AwaitContinue()
    {
        const int patience = 8;
        if (++battle.AllDownFor < patience || battle.HasFellowPaid) return;
        if (battle.Party.Find(singer => singer is { Presence: Presence.Guest, Temper: Temper.Eager }) is not { } payer) return;
        battle.HasFellowPaid = true;
        Revive(payer);
    }
}
