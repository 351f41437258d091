using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Server.Battles;
using Server.Quest;
using Server.Rings;

namespace Server.QuestBattle;

/// Who stands on the stage with the player, and who will come later.
sealed class Cast(Call call, Battle battle, Ticket ticket)
{
    const int MostVisitors = 2, PlacesForFollowed = 2, PercentWithALeaver = 10;

    /// The power of a deck that fits a stage, in defences of its boss.
    const int FittingPower = 25;

    BattleDice Dice => battle.Dice;

    /// With the attack, defence and HP that the deck screens show.
    public static Singer Singer(Call call, Coach coach, Presence presence)
    {
        var user = coach.User;
        var deck = coach.QuestDeck;
        var rings = coach.RingBonus(call);
        var hp = Fighter.HpOf(call, coach, rings);
        return new()
        {
            Id = coach.Id,
            Name = coach.Name,
            Presence = presence,
            Temper = coach.Fellow?.Temper ?? default,
            Role = user.currentJobRoleType,
            Costume = user.currentCostumeMstId,
            Favorite = user.favoriteQiraMember1,
            Hp = hp,
            MaxHp = hp,
            Attack = deck.Attack + rings.attackBonus,
            Defence = deck.Defence + rings.defenceBonus,
            Cards = [.. deck.Main.Select(BattleCard.Of)],
        };
    }

    public void Gather(Singer player)
    {
        var willing = Willing(player);
        battle.Party = ticket.Room is { } room
            ? [.. room.Coaches.Select(coach => Fellow(coach, Presence.Guest, player)), player]
            : [player, .. willing.Take(Battle.Places - 1).Select(coach => Fellow(coach, Presence.Helper, player))];
        foreach (var (place, singer) in battle.Party.Index()) (singer.Rank, singer.Wait) = (place + 1, Dice.Between(2, 8));
        if (battle.Outset.Lesson > 0) Prepare(player);
        player.Cards.Deal(Dice);
        if (battle.Outset.Lesson > 0) return;

        var fought = 0;
        foreach (var coach in willing.Where(coach => coach.IsOnline).ExceptBy(battle.Party.Select(s => s.Id), c => c.Id).Take(MostVisitors))
        {
            battle.Expected.Add(Fellow(coach, Presence.Guest, player));
            battle.Expected[^1].Wait = fought += Dice.Between(20, 40);
        }
        if (Dice.Hits(PercentWithALeaver)) battle.Leaving = Dice.Between(25, 55);
    }

    /// The first two lessons go through a hand that runs out: of attacks, then with a heal and a support among them, and coaches to heal.
    void Prepare(Singer player)
    {
        const int percentOfTheirHp = 60;
        if (battle.Outset.Lesson > 2) return;
        var byRole = player.Cards.ToLookup(card => (CardRoleType)call.Master.Row<CardMstRecord>(card.CardMstId).role);
        var (attacks, heals, supports) = (byRole[CardRoleType.Attack], byRole[CardRoleType.Recovery], byRole[CardRoleType.SupportBuff]);
        var wanted = battle.Outset.Lesson == 1 ? attacks : [.. heals.Take(1), .. supports.Take(1), .. attacks];
        player.Cards = [.. wanted.Union(player.Cards).Take(Hands.Size)];
        if (battle.Outset.Lesson == 2) foreach (var singer in battle.Party) singer.Hp = singer.MaxHp * percentOfTheirHp / 100;
    }

    /// In no order, except that two whom the player follows come first, and those last who would be out of their depth.
    /// What the player has set about helpers holds in her own quests only.
    List<Coach> Willing(Singer player)
    {
        var company = new Company(call);
        var admitted = ticket.Room == null && battle.Outset.Lesson == 0
            ? new JoinSetting(call).Admitted
            : call.Fellows.Where(coach => !company.IsBlocked(coach.Id));
        var enough = Math.Min(player.Attack + player.Defence, FittingPower * ticket.Stage.Boss.defence);
        Coach[] able = [.. Dice.Shuffled(admitted).OrderBy(coach => Math.Max(enough - coach.Power, 0))];
        return [.. Varied(Varied(able.Where(coach => company.Follows(coach.Id))).Take(PlacesForFollowed).Union(able))];

        // those first who bring a member whom nobody before them brings
        static IEnumerable<Coach> Varied(IEnumerable<Coach> coaches) =>
            coaches.DistinctBy(coach => coach.User.favoriteQiraMember1).Union(coaches);
    }

    /// Weaker than the player, so that her songs and her growth decide. None has more HP than she, or seasoned helpers would win any
    /// stage for a beginner while she lies on the floor.
    Singer Fellow(Coach coach, Presence presence, Singer player)
    {
        const int percentOfHerAttack = 70;
        var singer = Singer(call, coach, presence);
        singer.Attack = Math.Min(singer.Attack, player.Attack) * percentOfHerAttack / 100;
        singer.Defence = Math.Min(singer.Defence, player.Defence);
        singer.Hp = singer.MaxHp = Math.Min(singer.MaxHp, player.MaxHp);
        singer.Cards.Deal(Dice);
        return singer;
    }
}
