/*
 * Carries a side's art from its call to its end. `CallArt` puts it on the side, and `CarryArtOn`
 * then moves it along by the clock in `Second`: `Announce` notes what it will do, and `Land`
 * applies the damage and healing when the cut-in is over. The art stays on the side until then, or
 * longer if it lasts.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;

namespace Server.GuildBattle;

// An art is called, prepared, announced with a cut-in, and then either strikes or lasts.
sealed partial class Referee
{
    const int CutInSeconds = 5;

    /// At any of its levels.
    public bool HasUsed(Side side, int artMstId) => side.UsedArts.Contains(master.Row<ArtMstRecord>(artMstId).artUniqueId);

    /// <summary>
    /// An art that is called but not yet announced has no lasting effect.
    /// </summary>
    ArtMstRecord? Lasting(Side side, DurationEffectType effect) =>
        side.Art is { Announced: not null } art && art.Row.durationEffectType == (int)effect ? art.Row : null;

    void CallArt(Member caller, ArtMstRecord row)
    {
        caller.UsedArt = row.artMstId;
        caller.Side.UsedArts.Add(row.artUniqueId);
        // At least one second of lead: called at 40 with a `leadTime` of 0, it starts at 41. The
        // act and the side share one `Art`, so a later start shows in both.
        Begin(ActKind.ArtCall, caller).Art = caller.Side.Art = new(row, caller, Second + Math.Max(row.leadTime, 1));
    }

    void CarryArtOn(Side side, bool mayAnnounce)
    {
        if (side.Art is not { } art || Second < art.Starts) return;
        if (art.Announced == null)
        {
            // While it can't be announced the start moves on by a second, so the cut-in is counted
            // from the real announcement.
            if (mayAnnounce && !Home.IsDown && !Away.IsDown) Announce(art);
            else art.Starts = Second + 1;
            return;
        }
        // Tested for equality, so this has to run once in each second: announced at 41, the art
        // lands at 46. Landing comes before the release below.
        if (Second == art.Starts + CutInSeconds) Land(art.Announced);
        if (Second >= art.Starts + CutInSeconds && Second > art.Ends) side.Art = null;
    }

    void Announce(Art art)
    {
        var move = master.Row<ArtMoveMstRecord>(art.Row.artUniqueId);
        var side = art.Caller.Side;
        var act = art.Announced = Begin(ActKind.Art, art.Caller);
        act.Art = art;
        List<Member> receivers = [.. move.OnOwn ? side.Standing : [], .. move.OnEnemy ? side.Enemy.Standing : []];
        foreach (var receiver in receivers)
        {
            // A share of the receiver's full HP, but at least 1: 25 percent of 1200 is 300.
            var hp = Math.Max(receiver.MaxHp * move.Percent / 100, 1);
            switch (move.Effect)
            {
                case ArtEffect.Damage: act.Note(receiver, ActionFlag.Damage, hp, receiver.Hp); break;
                case ArtEffect.Heal: act.Note(receiver, ActionFlag.Recovery, hp, receiver.Hp); break;
                case ArtEffect.Weaken: Shift(act, receiver, ActionFlag.AttackBuff, -1); break;
                // only for the eye: what it does lasts with the art
                case ArtEffect.Lasting: act.Note(receiver, ActionFlag.AttackBuff, 1, receiver.Hp); break;
            }
        }
    }

    /// Gauges move when the cut-in ends, so only then do the numbers.
    void Land(Act art)
    {
        foreach (var effect in art.Effects)
        {
            // Receivers were chosen when the art was announced; whoever has fallen or left the
            // front during the cut-in is passed over.
            if (effect.Receiver is not { IsFront: true, Stands: true } receiver) continue;
            if (effect.Flag == ActionFlag.Damage) effect.Fells = Wound(art.Actor, receiver, effect.Value);
            if (effect.Flag == ActionFlag.Recovery) Mend(art.Actor, receiver, effect.Value);
        }
    }
}
