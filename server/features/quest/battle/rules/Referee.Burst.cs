/*
 * Runs the team burst from the filling of its gauge to its attack. A burst opens when the player
 * chooses a symbol or StartsBurst picks a starter, and Join empties the gauge and adds the first
 * voice. AdvanceBurst then lets others join through Gather until Unleash wounds the shadows, and
 * clears the burst once the finale is over. battle.Burst is the shared state: null means a free
 * stage, and its Sung time parts gathering from finale.
 */
using System.Globalization;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server.Battles;
using Server.Cards;

namespace Server.QuestBattle;

// The team burst, from its gauge to its main attack.
sealed partial class Referee
{
    public const int FullGauge = 100;
    public static readonly TimeSpan Gathering = TimeSpan.FromSeconds(8), Finale = TimeSpan.FromSeconds(10);

    const int BurstLesson = 3;

    /// <summary>
    /// The shorter gathering applies when nobody is left who could still join.
    /// </summary>
    static readonly TimeSpan ShortestGathering = TimeSpan.FromSeconds(5), BetweenVoices = TimeSpan.FromSeconds(1.5);

    /// <summary>
    /// Serves both to join a burst that is gathering and to open one. Joining needs no full gauge,
    /// since the opening has spent it.
    /// </summary>
    public void ChooseSymbol(int symbolId)
    {
        if (battle.Burst is { } burst)
        {
            // One voice for each singer, and none after the burst has been sung.
            var isOpen = burst.Sung == null && burst.Voices.TrueForAll(voice => voice.SingerId != Player.Id);
            Require.That(isOpen, "いまはチームバーストに参加できません", 13002);
            Require.That(Player.Stands, "倒れているあいだは歌えません", CannotAct);
        }
        else
        {
            RequireFreeStage();
            Require.That(battle.Gauge == FullGauge, "バーストゲージがたまっていません", 13001);
        }
        // Join picks the strongest card of the symbol and relies on there being at least one.
        Require.That(CardsOf(Player, new(symbolId)).Any(), "そのシンボルのカードがデッキにありません", CannotAct);
        // RequireFreeStage also lets a battle through that is still in Create, so the wave is
        // started before the burst opens.
        StartWave(battle.WaveId);
        Join(Player, new(symbolId));
    }

    public void FillLessonGauge()
    {
        Require.That(battle is { Outset.Lesson: BurstLesson, Wave: Battle.WaveCount }, "いまはできません", CannotAct);
        // Does nothing once a burst has been opened or sung, so a repeated call can't give a
        // second one.
        if (battle is { Burst: null, BurstsSung: 0 }) battle.Gauge = FullGauge;
    }

    /// <summary>
    /// The burst lesson gains 10 at a time, up to 40 in wave 1, 80 in wave 2 and 100 from wave 3.
    /// Other lessons keep the gauge at 0.
    /// </summary>
    void FillGauge() => battle.Gauge = battle.Outset.Lesson switch
    {
        0 => Math.Min(battle.Gauge + 2, FullGauge),
        BurstLesson => Math.Min(battle.Gauge + 10, Math.Min(40 * battle.Wave, FullGauge)),
        _ => 0,
    };

    /// A full gauge waits for the player, but not for ever.
    bool StartsBurst()
    {
        const int patienceOfAuto = 2, patienceOfFellows = 15;
        battle.GaugeFullFor = battle.Gauge == FullGauge && !IsLesson ? battle.GaugeFullFor + 1 : 0;
        if (battle.GaugeFullFor < patienceOfAuto) return false;
        // The player on auto may start at a count of 2, a fellow only at 15. A player who isn't on
        // auto is passed over and has to choose for herself.
        var starter = Waiting().FirstOrDefault(singer => singer == Player ? singer.IsAuto : battle.GaugeFullFor >= patienceOfFellows);
        if (starter != null) Join(starter, BestSymbol(starter)!.Value);
        return starter != null;
    }

    void AdvanceBurst()
    {
        var burst = battle.Burst!;
        // a clock that was set back would hold the stage until it has caught up
        if (now < (burst.Sung ?? burst.Began)) (burst.Began, burst.Sung) = (now, burst.Sung == null ? null : now);
        // An ended battle gathers no more voices; an unsung burst is then dropped 10 seconds after
        // it began.
        if (burst.Sung == null && !battle.HasEnded) Gather(burst);
        if (now - (burst.Sung ?? burst.Began) < Finale) return;
        battle.Burst = null;
        // The effects wait for the end of the finale, and are lost if the fight is over by then.
        if (IsFighting) BeginEffects(burst.Effects);
    }

    void Gather(Burst burst)
    {
        var age = now - burst.Began;
        // Copied to an array because Join adds voices, which changes what Waiting yields.
        foreach (var singer in Waiting().Where(singer => singer != Player || singer.IsAuto).ToArray())
        {
            // The player's voice counts only if she opened the burst, so her joining later doesn't
            // delay the fellows. They follow at 1.5, 3 and 4.5 seconds.
            var before = burst.Voices.Count(voice => voice.SingerId != Player.Id || voice == burst.Voices[0]);
            if (age >= before * BetweenVoices) Join(singer, BestSymbol(singer)!.Value);
        }
        // A tick that comes very late dates the song back: at an age of 30 seconds it counts as
        // sung at 8, so the finale is already over and AdvanceBurst clears the burst in the same
        // call.
        if (age >= (Waiting().Any() ? Gathering : ShortestGathering)) Unleash(burst, burst.Began + (age > Finale ? Gathering : age));
    }

    /// Those who could join and haven't.
    IEnumerable<Singer> Waiting() => battle.Party.Where(singer =>
        singer.Stands && battle.Burst?.Voices.Exists(voice => voice.SingerId == singer.Id) != true && BestSymbol(singer) != null);

    void Join(Singer singer, Symbol symbol)
    {
        if (battle.Burst == null)
        {
            battle.Burst = new() { Began = now };
            battle.Gauge = 0;
            battle.GaugeFullFor = 0;
        }
        // Her voice also resets the count of seconds without her lead, on which the fellows'
        // hesitation depends.
        if (singer == Player) (battle.BurstsJoined, battle.Unled) = (battle.BurstsJoined + 1, 0);
        // Added before the message is built, so that selectIndex counts from 1.
        battle.Burst.Voices.Add(new(singer.Id, symbol));
        var joiner = new QuestBattlePrepareTeamBurstInfluenceData
        {
            questHistoryId = ++battle.LastHistoryId,
            actionUserId = singer.Id,
            selectIndex = battle.Burst.Voices.Count,
            teamBurstSymbolMstId = symbol.Id,
            prepareStartTime = Text(battle.Burst.Began),
            prepareEndTime = Text(battle.Burst.Began + Gathering),
            teamBurstCardMstId = CardsOf(singer, symbol).MaxBy(card => CardRules.Attack(Kind(card), card.Level))!.CardMstId,
        };
        News.Add(new QuestBattlePrepareTeamBurstRes { prepareTeamBurstInfluence = [joiner] });

        static string Text(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
    }

    void Unleash(Burst burst, DateTime at)
    {
        var (starter, level) = (burst.Voices[0], burst.Voices.Count);
        // The row's id joins the starter's attribute and the number of voices: attribute 2 with
        // three voices gives 23.
        var name = master.Row<TeamBurstMstRecord>(starter.Symbol.Attribute * 10 + level).Name;
        (burst.Sung, burst.Effects) = (at, EffectsOf(burst.Voices));
        battle.BurstsSung++;
        // Raised once for the whole attack, so its records on all shadows share one history id.
        battle.LastHistoryId++;
        foreach (var shadow in battle.Shadows.FindAll(shadow => shadow.Stands))
        {
            var damage = Bearable(shadow, burst.Voices.Sum(voice => Share(voice, shadow)), Player);
            var record = NoteBurst(TeamBurstEffectType.MainAttack, starter.SingerId, shadow, damage);
            record.name = name;
            record.actionLevel = level;
            record.actionAttribute = starter.Symbol.Attribute;
            Wound(shadow, damage);
        }
        News.AddRange(battle.Party.Where(singer => singer.Presence == Presence.Guest).Select(guest => new Cheer(guest)));
        // Judged only after the loop, when each standing shadow has taken its share.
        Judge();
    }

    /// Four notes, and one more for each card of the singer's symbol.
    double Share(Voice voice, Shadow shadow)
    {
        var singer = battle.Party.Find(singer => singer.Id == voice.SingerId)!;
        return Note(singer, shadow) * (4 + CardsOf(singer, voice.Symbol).Count()) * Affinity(voice.Symbol.Attribute, shadow);
    }

    /// The one that would take most from the shadows; null for a deck without attributes.
    Symbol? BestSymbol(Singer singer) => singer.Cards.Select(SymbolOf).Where(symbol => symbol != null).OrderBy(symbol => symbol!.Value.Id)
        .MaxBy(symbol => battle.Shadows.Where(shadow => shadow.Stands).Sum(shadow => Share(new(singer.Id, symbol!.Value), shadow)));

    /// <summary>
    /// A card without a symbol never matches, since null differs from any given symbol.
    /// </summary>
    IEnumerable<BattleCard> CardsOf(Singer singer, Symbol symbol) => singer.Cards.Where(card => SymbolOf(card) == symbol);

    Symbol? SymbolOf(BattleCard card) => Symbol.Of(Kind(card).atr, Kind(card).team);
}
