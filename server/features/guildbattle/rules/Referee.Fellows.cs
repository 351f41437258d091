using Duzoru.Data.GvgBattle;
using Duzoru.Data.Mst;
using Duzoru.Model.QuestBattle;
using Server.Battles;

namespace Server.GuildBattle;

// How the server plays: the fellows, and the player on auto or away. It keeps to the rules that she has.
sealed partial class Referee
{
    const int AutoPace = 4, RestSeconds = 20, RestSp = 100, SecondsFallen = 20, BetweenRaises = 7, BetweenReliefs = 60;

    void Invite()
    {
        const int lastArrival = 90;
        foreach (var member in Members)
        {
            member.Wait = dice.Between(3, 10);
            var comes =
                dice.Next() * 3 < member.Entrant.Temper switch { Temper.Eager => 3, Temper.Steady => 2, Temper.Silent => 1, _ => 0 };
            if (comes) member.Arrives = dice.Between(Meeting.DoorsOpen + 1, lastArrival);
        }
        foreach (var side in Sides)
        {
            side.NextArt = dice.Between(60, 120);
            side.NextRelief = BetweenReliefs / 2;
        }
    }

    void Summon(Side side)
    {
        const int most = 3, within = 20;
        var absent = side.Members.Where(member => member.IsFellow && member.Arrives > Second + within);
        foreach (var fellow in dice.Shuffled(absent).Take(most)) fellow.Arrives = Second + dice.Between(3, within);
    }

    void LetFellowsIn()
    {
        foreach (var member in Members)
            if (member.Arrives == Second) Admit(member);
    }

    static void Admit(Member member) => member.IsPresent = member.HasEntered = true;

    /// What a guild's fellows decide among themselves.
    void PlanTogether()
    {
        if (IsSiegeDue || Second - modeSince < ShortestField) return;
        foreach (var side in Sides)
        {
            if (Second >= side.NextRelief) Relieve(side);
            if (Second >= side.NextArt && side.Art == null) ChooseArt(side);
        }
    }

    /// By a fellow, or by the player if she is there and has agreed to it.
    void Relieve(Side side)
    {
        const double weak = 0.3, fresh = 0.7;
        if (side.Standing.Find(member => member is { IsFellow: true, Health: < weak, Sp: >= SwapSp }) is not { } tired) return;
        var relief = side.Members.Find(member => member.Health > fresh && (member.IsFellow || member.IsPresent) && MaySwap(tired, member));
        if (relief == null) return;
        Swap(tired, relief);
        side.NextRelief = Second + BetweenReliefs;
    }

    void ChooseArt(Side side)
    {
        const int lookAgain = 10;
        var ready = (
            from member in side.Members
            where member is { IsFellow: true, IsPresent: true, Stands: true, UsedArt: 0 }
            from art in member.Entrant.Arts
            where !HasUsed(side, art)
            select (member, art)).ToList();
        side.NextArt = Second + (ready.Count > 0 ? dice.Between(90, 150) : lookAgain);
        if (ready.Count == 0) return;
        var (caller, artMstId) = dice.Pick(ready);
        CallArt(caller, master.Row<ArtMstRecord>(artMstId));
    }

    void PlayFellows()
    {
        foreach (var member in Members)
        {
            if (member.PlaysByHand || member.RestsUntil != null || --member.Wait > 0) continue;
            var hasActed = Mode == GvgBattleSiegeMode.Field ? !IsSiegeDue && PlayField(member) : Siege!.Hp > 0 && PlaySiege(member);
            if (!hasActed) continue;
            member.Wait = member.IsAuto ? AutoPace : Paced(member, member.IsPresent ? dice.Between(4, 7) : dice.Between(10, 14));
        }
    }

    /// A guild that is behind pulls itself together, and one that leads takes its time, so that a battle stays open to its end.
    static int Paced(Member member, int seconds)
    {
        var lead = (member.Side.Points + 1.0) / (member.Side.Enemy.Points + 1.0);
        return (int)Math.Round(seconds * Math.Clamp(Math.Sqrt(lead), 0.5, 2));
    }

    bool PlayField(Member member)
    {
        if (!member.Stands)
        {
            if (Second - member.Fell < SecondsFallen || !Affords(member, RaiseSp)) return false;
            Raise(member, member);
            return true;
        }
        if (member.Cards.Count > 0 && !member.Cards.Hand.Any()) member.Cards.Deal(dice);
        var card = Choose(member);
        if (!HasReceivers(member, card) || !Affords(member, Cost(member, card))) return false;
        Sing(member, card);
        return true;
    }

    /// Null for a plain attack.
    BattleCard? Choose(Member member)
    {
        const double hurt = 0.7;
        var isNeeded = member.Side.Members.Exists(static mate => mate is { IsFront: true, Stands: true, Health: < hurt });
        return (isNeeded ? First(heals: true) : null) ?? First(heals: false);

        BattleCard? First(bool heals) =>
            member.Cards.Find(card => card.Status == CardPlace.Hand && (RoleOf(member, card) == RoleType.Recovery) == heals);
    }

    /// Fellows take turns at raising, so that it is the player who decides a siege.
    bool PlaySiege(Member member)
    {
        var side = member.Side;
        if (IsStriking(side))
        {
            if (!member.Stands || !Affords(member, StrikeSp)) return false;
            Strike(member);
            return true;
        }
        if (!member.IsAuto && Second < side.NextRaise || NextToRaise(side) is not { } fallen || !Affords(member, RaiseSp)) return false;
        if (!member.IsAuto) side.NextRaise = Second + BetweenRaises;
        Raise(member, fallen);
        return true;
    }

    /// If not, the member rests. A player who is away keeps half of her SP, so that it is worth joining late.
    bool Affords(Member member, int sp)
    {
        var free = member.IsFellow || member.IsPresent ? member.Sp : member.Sp - Member.MostSp / 2;
        if (free < sp) member.RestsUntil = Second + (member.IsAuto ? RestSeconds : Paced(member, RestSeconds));
        return free >= sp;
    }

    static void EndRest(Member member)
    {
        member.RestsUntil = null;
        member.GainSp(RestSp);
    }
}
