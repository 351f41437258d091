using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Duzoru.View.Chat;
using Server.Battles;
using Server.Chat;
using Server.Decks;
using Server.Halls;
using Server.Rings;

namespace Server.GuildBattle;

/// Opens a battle: copies all that the referee will need of both guilds, so that it never has to ask the world.
static class Doors
{
    const int ArtProper = 1;

    /// Null if one of the guilds has nobody left to send.
    public static Meeting? Meet(Call call, Fixture fixture)
    {
        var guilds = new Guilds(call);
        var (home, away) = (guilds.Find(fixture.HomeId)!, guilds.Find(fixture.AwayId)!);
        var (own, others) = (RosterOf(call, home, fixture), RosterOf(call, away, fixture));
        if (own.Entrants.Length == 0 || others.Entrants.Length == 0) return null;
        return new()
        {
            Fixture = fixture,
            Luck = BattleDice.For(call, "guild battle", fixture.Id).State,
            Term = fixture.TermOf(home),
            Home = own,
            Away = Evened(others, own.Entrants),
            PlayerId = call.UserId,
        };
    }

    /// Makes it the player's latest battle, which ends by itself.
    public static void Open(Call call, Meeting meeting)
    {
        var latest = call.Player.Get<LatestMeeting>();
        meeting.ChatRoomId = latest.Meeting?.ChatRoomId ?? 0;
        // one that is only made up needs no chat
        if (meeting.HasPlayer && WorldTime.Now(call.Server.Options.Clock).DateTime < meeting.Fixture.End)
        {
            meeting.ChatRoomId = BattleChat.Open(call, ChatRoomType.GVG, replacing: meeting.ChatRoomId);
            call.World.Shared<ChatRooms>().Find(meeting.ChatRoomId).Members.Add(call.UserId);
        }
        // the one before stays among the past battles, and is worked out again if the player asks for its log
        latest.Meeting?.Referee = null;
        latest.Meeting = meeting;
        call.Player.Put(new Heard());
        call.Appoint(meeting.Fixture.End, new TimeLimit(meeting.Id));
    }

    /// For the battle that is on at a login. If the clock was ahead before, it had gone further by then, or even ended, or another one was
    /// the latest. It goes on from now; if it was the latest, with what the player had done in it until now.
    public static void OpenAgain(Call call, Fixture running)
    {
        var latest = call.Player.Get<LatestMeeting>().Meeting;
        if (latest?.Id != running.Id) latest = Meet(call, running);
        else
        {
            var now = latest.SecondAt(call.Now.DateTime);
            latest.Referee = null;
            if (!latest.IsSettled && call.Player.Get<Heard>().Second <= now) return;
            latest.Inputs.RemoveAll(input => input.Second > now);
            (latest.Fixture, latest.IsSettled) = (running, false);
        }
        if (latest != null) Open(call, latest);
    }

    /// If the doors opened now.
    public static bool BeginsInFront(Call call, Fixture fixture) =>
        new Side(RosterOf(call, new Guilds(call).Find(fixture.HomeId)!, fixture), largerSize: 0)
            .Front.Any(member => member.Id == call.UserId);

    /// Whose cards bring a bonus. Null in a battle that counts for no event, where a bonus would change nothing.
    public static GvgEventMstRecord? ContestOf(Call call, Fixture fixture) => fixture.Event == null ? null : DeckTotals.GuildEvent(call);

    public static Kit KitOf(Call call, Fixture fixture, Coach coach, Lineup deck)
    {
        var rings = coach.RingBonus(call);
        var bonus = ContestOf(call, fixture) is { } running ? deck.GuildEventBonus(running) : 0;
        var cards = coach.Fellow == null ? deck.Main.Select(BattleCard.Of).ToArray() : null;
        return new(deck.Attack + rings.attackBonus, deck.Defence + rings.defenceBonus, bonus, cards);
    }

    /// A guild sends no more, in number or in power, than make an even battle: those first who are most like its opponents. With the
    /// little that it has over them, their battle isn't won by itself.
    static Roster Evened(Roster guild, Entrant[] opponents)
    {
        const double edge = 1.1;
        var power = opponents.Sum(entrant => entrant.Kit.Power);
        var alike = guild.Entrants.OrderBy(entrant => Math.Abs(entrant.Kit.Power - power / opponents.Length));
        List<Entrant> sent = [];
        foreach (var entrant in alike.Take(opponents.Length))
            if (sent.Sum(before => before.Kit.Power) < edge * power) sent.Add(entrant);
        return guild with { Entrants = [.. sent] };
    }

    static Roster RosterOf(Call call, Guild guild, Fixture fixture)
    {
        var members = guild.Members.Where(member => Town.Of(call.Master).Fellow(member.UserId) != null || MayFight(call, member, fixture));
        int[] subMasters = [.. guild.Members.Where(member => member.Role == GuildRoleMstEnum.SubMaster).Select(member => member.UserId)];
        return new(guild.Id, guild.Name, guild.FavoriteMember, guild.MasterId, subMasters,
            [.. members.Select(member => EntrantOf(call, fixture, call.Coach(member.UserId)))]);
    }

    /// A player who joins a guild has no part in the battles that it fought earlier that day, and in those to come only if it is her first.
    static bool MayFight(Call call, Membership player, Fixture fixture) => player.Since < fixture.Start
        && (player.Since <= fixture.Day + Calendar.MainMatchingEnd || call.World.Player(player.UserId).Get<FirstGuild>().Joinings == 1);

    static Entrant EntrantOf(Call call, Fixture fixture, Coach coach)
    {
        var (user, hp) = (coach.User, Fighter.HpOf(call, coach, coach.RingBonus(call)));
        var isRearGuard = (GuildWishes.Of(call, coach).rearguardGvgTimeType & fixture.Slot.Bit) != 0;
        var arts = coach.Learned(call).Where(row => row.kind == ArtProper).GroupBy(row => row.artUniqueId)
            .Select(levels => levels.MaxBy(row => row.level)!.artMstId);
        return new(coach.Id, coach.Name, coach.Fellow?.Temper, coach.Level, hp, KitOf(call, fixture, coach, coach.Deck), [.. arts])
        {
            Role = user.currentJobRoleType,
            Ring = user.currentJobMstId,
            Costume = user.currentCostumeMstId,
            Favorite = user.favoriteQiraMember1,
            LeaderCard = coach.LeaderCardMstId,
            IsRearGuard = isRearGuard,
            ComesForward = coach.Fellow == null ? user.isFrontRowChange : !isRearGuard,
        };
    }
}

/// Settles a battle at its end, whether the player came or not.
sealed record TimeLimit(int BattleId) : Appointment
{
    internal override bool IsOfItsHour => true;

    public override void Keep(Call call)
    {
        if (call.Player.Get<LatestMeeting>().Meeting is { IsSettled: false } meeting && meeting.Id == BattleId)
            _ = new Arena(call, meeting);
    }
}
