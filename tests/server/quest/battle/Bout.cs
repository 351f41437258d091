using System.Runtime.CompilerServices;
using Duzoru.Model.QuestBattle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server;
using Server.Battles;
using Server.Quest;
using Server.QuestBattle;

namespace Tests;

public enum Playing { HandsOff, OnAuto, ByHand }

/// A battle before the referee alone, on a clock of its own, with all that its room would have heard.
sealed class Bout
{
    readonly Master master;

    /// With the caller's deck, on any stage, open to her or not.
    public Bout(Call call, int stageId, int id = 1)
    {
        (master, Now) = (call.Master, call.Now.DateTime);
        var ticket = new Ticket(call.Atlas.Stage(stageId), null, 0, null);
        Battle = new Staging(call, ticket).Battle(id, Cast.Singer(call, call.Me, Presence.Player));
    }

    public Battle Battle { get; private set; }

    /// By the battle's clock, which stands between waves.
    public DateTime Now { get; set; }
    public List<object> Heard { get; } = [];
    public Singer Player => Battle.Player;

    public QuestBattleSystemScheduleInfoRes Schedule => Heard.OfType<QuestBattleSystemScheduleInfoRes>().Last();

    public IEnumerable<QuestBattleUserActInfluenceData> Acts => Heard
        .Select(news => news is QuestBattleSystemScheduleInfoRes schedule ? schedule.systemAiAct : news)
        .OfType<QuestBattleUserActRes>().SelectMany(push => push.influence);

    public void Do(Action<Referee> rules)
    {
        var referee = new Referee(Battle, master, Now);
        rules(referee);
        Heard.AddRange(referee.News);
    }

    /// It is refused with this code, and nothing has changed.
    public void Refused(int code, Action<Referee> rules, [CallerArgumentExpression(nameof(rules))] string asked = "")
    {
        var before = Saved();
        var refusal = Record.Exception(() => Do(rules)) as Refusal;
        Assert.True(refusal?.Code == code, $"{asked} was answered with {refusal?.Code ?? 0} {refusal?.Message}, not with {code}");
        Assert.True(before.SequenceEqual(Saved()), $"{asked} was refused, but has changed the battle");
    }

    public void Pass(int seconds = 1)
    {
        for (var i = 0; i < seconds; i++)
        {
            var stood = Battle.StoodStill;
            Now = Now.AddSeconds(1);
            Do(referee => referee.Tick());
            Now -= Battle.StoodStill - stood;
        }
    }

    /// Whether the player wins without continuing.
    public bool IsWon(Playing how)
    {
        while (Battle is { HasEnded: false, AllDownFor: 0 }) Step(how);
        return Battle is { HasEnded: true, Result: QuestBattleResultType.Win };
    }

    /// One second as a client plays it.
    public void Step(Playing how = Playing.OnAuto)
    {
        if (how == Playing.ByHand) Sing();
        Do(referee =>
        {
            referee.SetAuto(how == Playing.OnAuto);
            if (Battle.Burst == null) referee.ClearWave(Battle.WaveId);
            referee.StartWave(Battle.WaveId);
            referee.ReloadDeck();
        });
        Pass();
    }

    /// What a player does in this second who knows the game: the burst when its gauge is full, a heal for whoever is low, else the song
    /// that suits a shadow best, at that shadow.
    void Sing()
    {
        const int readyToSing = 2;
        if (Battle is not { Burst: null, Status: not QuestBattleStatus.WaveClear, HasEnded: false } || !Player.Stands) return;
        if (Now - Player.LastAct < TimeSpan.FromSeconds(readyToSing)) return;
        if (Battle.Gauge == Referee.FullGauge)
        {
            var symbols = Player.Cards.Select(card => Server.QuestBattle.Symbol.Of(Kind(card).atr, Kind(card).team)).OfType<Symbol>();
            Do(referee => referee.ChooseSymbol(symbols.MaxBy(symbol => Battle.Shadows.Sum(shadow => Suits(symbol.Attribute, shadow))).Id));
            return;
        }
        Do(referee => referee.ReloadDeck());
        var isLow = Battle.Party.Exists(singer => singer.Health < 0.5);
        var choices =
            from card in Player.Cards.Hand
            let skill = master.Row<SkillMstRecord>(Kind(card).quest)
            where skill.sp <= Player.Sp
            let isWanted = skill.roleType == (int)RoleType.Recovery == isLow
            from shadow in Battle.Shadows
            where shadow.Stands
            orderby isWanted descending, skill.roleType, Suits(Kind(card).atr, shadow) descending, skill.sp descending, shadow.Hp
            select (card, shadow);
        if (choices.FirstOrDefault() is ({ } song, { } target))
            Do(referee => referee.Play(song.Id, Battle.Party.MinBy(singer => singer.Health)!.Rank, target.Rank));
    }

    CardMstRecord Kind(BattleCard card) => master.Row<CardMstRecord>(card.CardMstId);

    /// Fire suits shadows of wind, wind those of water, water those of fire.
    int Suits(int attribute, Shadow shadow)
    {
        var other = master.Row<QuestEnemyMstRecord>(shadow.RowId).attribute;
        return attribute == 0 || other == 0 || attribute == other ? 0 : attribute == other % 3 + 1 ? 1 : -1;
    }

    public void SaveAndLoad() => Battle = PartForm.Read<Battle>(Saved(), out _);

    /// Everybody gets the strength of a deck that fits the stage, or a share of it.
    public Bout Fitting(double share = 1)
    {
        var boss = Battle.Waves[^1][0];
        var hp = master.Rows<UserLevelupMstRecord>().LastOrDefault(row => row.level <= boss.Defence / 20)?.maxHp ?? 1000;
        foreach (var singer in Battle.Party.Concat(Battle.Expected))
        {
            (singer.Attack, singer.Defence) = ((int)(12.5 * boss.Defence * share), (int)(10 * boss.Defence * share));
            singer.Hp = singer.MaxHp = hp;
        }
        return this;
    }

    /// The first wave runs, its shadows can't be beaten, and nobody moves but the player.
    public Bout Still()
    {
        Battle.Expected.Clear();
        Do(referee =>
        {
            referee.StartWave(Battle.WaveId);
            referee.SetHp(SideType.Rhs, 10_000_000);
            referee.HoldBack(SideType.Lhs);
            referee.HoldBack(SideType.Rhs);
        });
        return this;
    }

    /// She plays a card of this kind as soon as she may, with full SP, and this is what it did.
    public QuestBattleUserActInfluenceData[] Play(int cardMstId, int own = 0, int enemy = 0, int level = 1)
    {
        Player.Cards.Insert(0, new() { Id = 9999, CardMstId = cardMstId, SkillLevels = [level, level, level, level] });
        Player.Cards[0].Status = CardPlace.Hand;
        (Player.Sp, Player.LastAct) = (Singer.MostSp, default);
        Do(referee => referee.Play(9999, own, enemy));
        return ((QuestBattleUserActRes)Heard[^1]).influence;
    }

    /// Each coach holds one card, which gives her one symbol.
    public void Hold(params int[] cardMstIds)
    {
        foreach (var (singer, kind) in Battle.Party.Zip(cardMstIds))
            singer.Cards = [new BattleCard { Id = 1, CardMstId = kind, Level = 1, SkillLevels = [1, 1, 1, 1] }];
    }

    byte[] Saved() => PartForm.Write(Battle, typeof(Battle));
}
