using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Server.Battles;
using static Duzoru.Config.QuestBattle.TeamBurstEffectType;

namespace Server.QuestBattle;

// What a burst leaves behind. Levels, pace and SP ask `Has` where they are reckoned; only the heal does something by itself.
sealed partial class Referee
{
    public const int EffectSeconds = 20;

    /// By team, and last that of all five together. An effect's id is a hundred times its place, counted from 1.
    static readonly TeamBurstEffectType[] TeamEffects =
        [AttackDefenceBuff, HealSpeedUp, DefenceDebuff, AttackSpeedUp, EnemyStop, SpRecoverySpeedUp];

    public static int EffectId(TeamBurstEffectType effect) => 100 * (Array.IndexOf(TeamEffects, effect) + 1);

    bool Has(TeamBurstEffectType effect) => battle.Effects.Contains(effect);

    /// Those of the two teams that were chosen most, and on a tie earlier.
    static List<TeamBurstEffectType> EffectsOf(List<Voice> voices)
    {
        var teams = voices.GroupBy(voice => voice.Symbol.Team).OrderByDescending(team => team.Count()).ToArray();
        return teams.Length == Battle.Places ? [TeamEffects[^1]] : [.. teams.Take(2).Select(team => TeamEffects[team.Key - 1])];
    }

    void BeginEffects(List<TeamBurstEffectType> effects)
    {
        battle.Effects = effects;
        battle.EffectsEnd = battle.Fought + EffectSeconds;
    }

    void PassEffects()
    {
        const int secondsBetweenHeals = 4, percentHealed = 10;
        var left = battle.EffectsEnd - battle.Fought;
        if (Has(HealSpeedUp) && left % secondsBetweenHeals == 0)
        {
            battle.LastHistoryId++;
            foreach (var singer in battle.Party.Where(singer => singer.Stands))
            {
                var healed = NoteBurst(HealSpeedUp, Player.Id, singer, singer.MaxHp * percentHealed / 100).actionValue;
                singer.Hp = Math.Min(singer.Hp + healed, singer.MaxHp);
            }
        }
        if (left <= 0) battle.Effects.Clear();
    }

    QuestBattleTeamBurstInfluenceData NoteBurst(TeamBurstEffectType type, int singerId, Fighter receiver, int value)
    {
        burstHistory.Add(new()
        {
            name = "",
            questHistoryId = battle.LastHistoryId,
            actionUserId = singerId,
            actionGuildDataId = (int)SideType.Lhs,
            receivedUserId = receiver.Id,
            receivedGuildDataId = Act.SideOf(receiver),
            actionType = (int)type,
            actionValue = value,
            actionLevel = 1,
        });
        return burstHistory[^1];
    }
}
