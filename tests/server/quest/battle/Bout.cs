using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server;
using Server.Battles;
using Server.Quest;
using Server.QuestBattle;

namespace Tests;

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

    /// The code of a refusal, which must have changed nothing.
    public int Refused(Action<Referee> rules)
    {
        var before = Saved();
        var refusal = Assert.Throws<Refusal>(() => Do(rules));
        Assert.Equal(before, Saved());
        return refusal.Code;
    }

    public void Pass(int seconds = 1)
    {
        for (var i = 0; i < seconds; i++)
        {
            Now = Now.AddSeconds(1);
            Do(referee => referee.Tick());
        }
    }

    /// One second as a client plays it on auto.
    public void Step()
    {
        Do(referee =>
        {
            referee.SetAuto(true);
            if (Battle.Burst == null) referee.ClearWave(Battle.WaveId);
            referee.StartWave(Battle.WaveId);
            referee.ReloadDeck();
        });
        Pass();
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
    public QuestBattleUserActInfluenceData[] Play(int cardMstId, int own = 0, int enemy = 0)
    {
        Player.Cards.Insert(0, new() { Id = 9999, CardMstId = cardMstId, SkillLevels = [1, 1, 1, 1] });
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
