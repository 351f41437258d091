/*
 * Puts the history into words for the battle's log. NewestFirst picks the acts and Text words one
 * of them, through Results and Result where its effects are to be told. A lasting art shows its
 * description instead of its results.
 */
using Duzoru.Config.QuestBattle;
using static System.FormattableString;

namespace Server.GuildBattle;

/// A battle's acts in words. Who acted stands beside the line, not in it.
static class BattleLog
{
    public enum Filter { All, Own, OwnGuild, EnemyGuild, Art }

    /// <summary>
    /// Enumerable.Reverse is spelled out because a List's own Reverse would turn the list itself
    /// round. The filter runs only when the result is enumerated.
    /// </summary>
    public static IEnumerable<Act> NewestFirst(Referee referee,
        Filter filter) => Enumerable.Reverse(referee.History).Where(act => filter switch
    {
        Filter.Own => act.Actor == referee.Player,
        Filter.OwnGuild => act.Actor.Side == referee.Home,
        Filter.EnemyGuild => act.Actor.Side == referee.Away,
        Filter.Art => act.Art != null,
        _ => true,
    });

    /// What was done, and below it what came of it.
    public static string Text(Act act) => act.Kind switch
    {
        ActKind.Attack => $"通常攻撃！\n{Results(act)}",
        ActKind.Skill => $"「{act.Skill!.name}」を歌った！\n{Results(act)}",
        ActKind.GetUp => Invariant($"立ち上がった！\nHPが{act.Effects[0].Value:N0}回復"),
        ActKind.Strike => $"石像を攻撃！\n{Results(act)}",
        ActKind.Raise => $"{act.Effects[0].Receiver!.Name}を起こした！\n{Results(act)}",
        ActKind.Swap => $"{act.Partner!.Name}とポジションを交代した",
        ActKind.ArtCall => $"奥義「{act.Art!.Row.name}」の準備を始めた",
        _ => $"奥義「{act.Art!.Row.name}」が発動！\n{(act.Art.Row.duration > 0 ? act.Art.Row.description : Results(act))}",
    };

    /// <summary>
    /// The defence buff is left out because the line for a buff already names attack and defence
    /// together. Rises and falls are grouped apart so that their sums don't cancel out.
    /// </summary>
    static string Results(Act act) => string.Join("、", act.Effects.Where(effect => effect.Flag != ActionFlag.DefenceBuff)
        .GroupBy(effect => (effect.Flag, effect.Value > 0)).Select(alike => Result([.. alike])));

    /// <summary>
    /// Words one group, which is never empty. Damage of 1000, 1200 and 800 with two felled names
    /// the first receiver, three people, a total of 3,000 and two down.
    /// </summary>
    static string Result(Effect[] alike)
    {
        var (first, sum) = (alike[0], alike.Sum(effect => effect.Value));
        var who = (first.Receiver?.Name ?? "石像") + (alike.Length > 1 ? Invariant($"たち{alike.Length}人") : "");
        var amount = Invariant($"{(alike.Length > 1 ? "合計" : "")}{sum:N0}");
        var fallen = alike.Count(effect => effect.Fells);
        return first.Flag switch
        {
            ActionFlag.Damage when fallen == 0 => $"{who}に{amount}ダメージ",
            ActionFlag.Damage => $"{who}に{amount}ダメージ（{(first.Receiver == null ? "破壊" : Invariant($"{fallen}人ダウン"))}）",
            ActionFlag.Recovery => $"{who}のHPが{amount}回復",
            _ => $"{who}の攻撃と防御が{(sum > 0 ? "アップ" : "ダウン")}",
        };
    }
}
