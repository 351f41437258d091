using Duzoru.Config.QuestBattle;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Server.Battles;

namespace Server.QuestBattle;

/// The rules of a quest battle, over its state, one moment and its own dice; it knows neither calls nor the relay. Each public operation
/// refuses before it changes anything, and leaves in `News` what the room is to hear.
sealed partial class Referee(Battle battle, Master master, DateTime now)
{
    /// Of this second: they ride on its schedule push.
    readonly List<QuestBattleUserActInfluenceData> serverActs = [];
    readonly List<QuestBattleTeamBurstInfluenceData> burstHistory = [];

    public Battle Battle => battle;

    /// The records of pushes, and `Arrival`s and `Cheer`s, in their order.
    public List<object> News { get; } = [];

    BattleDice Dice => battle.Dice;
    Singer Player => battle.Player;
    bool IsLesson => battle.Outset.Lesson > 0;
    bool IsTimeOver => !IsLesson && now >= battle.Outset.End;
    bool IsAllDown => !battle.Party.Exists(singer => singer.Stands);

    /// One second with the player in the room.
    public void Tick()
    {
        if (battle.Burst != null) AdvanceBurst();
        else if (IsFighting) Fight();
        else AwaitWave();
        News.Add(new QuestBattleSystemScheduleInfoRes
        {
            questSituationHistory = new BattleView(battle, master, now).Situation(),
            systemAiAct = new() { influence = [.. serverActs], comboCount = -1 },
            teamBurstHistory = new() { teamBurstInfluence = [.. burstHistory] },
        });
    }

    /// The player is back in the room. Nobody has acted meanwhile, but a burst has gone on without her seeing it.
    public void Return()
    {
        if (battle.Burst != null) AdvanceBurst();
        News.Clear();
    }

    public void StartWave(int waveId)
    {
        if (waveId != battle.WaveId || battle.Status != QuestBattleStatus.Create) return;
        // the opening takes none of the player's time; a lesson's clock hasn't moved yet
        var outset = battle.Outset;
        if (battle.Wave == outset.FirstWave && !IsLesson) battle.Outset = outset with { End = outset.End + (now - outset.Began) };
        battle.Status = QuestBattleStatus.InBattle;
    }

    public void ClearWave(int waveId)
    {
        if (waveId != battle.WaveId || battle.Status != QuestBattleStatus.WaveClear) return;
        battle.Wave++;
        battle.Burst = null;
        SetUpWave();
    }

    /// Nobody comes or goes between waves, so this is the party that the wave starts with.
    public void SetUpWave()
    {
        // with no more than their rows' HP, a fitting party would mostly have won before its gauge is full
        const double toughness = 1.4, lessonShare = 0.25;
        const int firstSeconds = 3, lessonOfSp = 2;
        battle.Status = QuestBattleStatus.Create;
        if (IsLesson) battle.Unled = SecondsOfHerSong + 1;
        // the guide says here that they run out and come back; with a first deck they never would
        if (battle is { Outset.Lesson: lessonOfSp, Wave: 2 }) Player.Sp = 0;
        foreach (var shadow in battle.Shadows)
        {
            var row = Row(shadow);
            shadow.Scale = (battle.Party.Count + 1.0) / (Battle.Places + 1);
            shadow.Hp = shadow.MaxHp = Math.Max((int)Math.Round(row.hp * shadow.Scale * (IsLesson ? lessonShare : toughness)), 1);
            shadow.Wait = firstSeconds + 2 * (shadow.Rank - 1) + Dice.Between(0, 1);
        }
    }

    /// Also for a battle that is given up from home. One that has ended keeps its result.
    public void Retire()
    {
        if (!battle.HasEnded) End(QuestBattleResultType.Lose);
        News.Add(new QuestBattleUserRetireRes { success = true, userId = Player.Id });
    }

    /// <param name="pay">Takes the price, or refuses.</param>
    public void Continue(Action pay)
    {
        RequireTime();
        Require.That(IsAllDown, "まだ歌っているコーチがいます", 13005);
        Require.That(battle.ContinuesLeft > 0 && !battle.HasEnded, "もうコンティニューできません", 13007);
        pay();
        battle.ContinuesLeft--;
        Revive(Player);
    }

    void Fight()
    {
        if (IsTimeOver)
        {
            End(QuestBattleResultType.Outtime);
            News.Add(new QuestBattleSystemBattleOuttimeRes { status = (int)battle.Status });
        }
        else if (IsAllDown) AwaitContinue();
        else
        {
            PassSecond();
            ComeAndGo();
            if (StartsBurst()) return;
            PlayCoaches();
            PlayShadows();
        }
    }

    /// The next one waits for the player's client, whose window may be put away, and the clock stands until then. Not before the player's
    /// pause between two songs is surely over: that goes by it too, and would otherwise reach into the next wave.
    void AwaitWave()
    {
        if (now - Player.LastAct <= 2 * Pace) return;
        now = now.AddSeconds(-1);
        battle.StoodStill += TimeSpan.FromSeconds(1);
    }

    void PassSecond()
    {
        battle.Fought++;
        var sp = Has(TeamBurstEffectType.SpRecoverySpeedUp) ? 2 : 1;
        foreach (var singer in battle.Party) singer.Sp = Math.Min(singer.Sp + sp, Singer.MostSp);
        foreach (var fighter in battle.Party.Concat<Fighter>(battle.Shadows))
        {
            if (battle.Fought >= fighter.LevelsLapse) fighter.LoseLevels();
        }
        if (battle.Fought >= battle.ComboBreaks) battle.Combo = 0;
        PassEffects();
    }

    /// After every blow.
    void Judge()
    {
        if (!battle.Shadows.Exists(shadow => shadow.Stands))
        {
            battle.Effects.Clear();
            if (battle.Wave == Battle.WaveCount) End(QuestBattleResultType.Win);
            else battle.Status = QuestBattleStatus.WaveClear;
        }
        else if (IsAllDown && battle.ContinuesLeft == 0) End(QuestBattleResultType.Lose);
    }

    public void End(QuestBattleResultType result)
    {
        battle.Status = QuestBattleStatus.StageFinished;
        battle.Result = result;
    }

    /// With enough time left to be worth the price.
    void Revive(Singer payer)
    {
        var end = now.AddMinutes(2);
        if (battle.Outset.End < end) battle.Outset = battle.Outset with { End = end };
        foreach (var singer in battle.Party) (singer.Hp, singer.Sp) = (singer.MaxHp, Singer.MostSp);
        battle.AllDownFor = 0;
        News.Add(new QuestBattleQuestContinueRes { success = true, userId = payer.Id });
    }

    void RequireTime() => Require.That(!IsTimeOver, "時間切れです", 13009);

    QuestEnemyMstRecord Row(Shadow shadow) => master.Row<QuestEnemyMstRecord>(shadow.RowId);
    CardMstRecord Kind(BattleCard card) => master.Row<CardMstRecord>(card.CardMstId);
}
