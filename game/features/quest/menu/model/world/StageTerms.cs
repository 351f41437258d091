using Duzoru.Config.QuestMenu;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>What a stage asks of a player who wants to enter: another stage cleared, a level, a power, in this order.</summary>
public static class StageTerms
{
    public static bool AsksAnything(InPossibleStage? terms) => terms is { termsType1: > 0 } or { termsType2: > 0 } or { termsType3: > 0 };

    /// <param name="power">Of the chosen deck with the rings' bonuses; nothing without a deck.</param>
    /// <returns>The first term that the player fails, or else the last that there is.</returns>
    public static (string Text, bool IsMet) Judge(InPossibleStage? terms, int level, int? power)
    {
        var verdict = (Text: Words(JoinQuestRestrictionsType.None, ""), IsMet: true);
        if (terms == null) return verdict;
        if (terms.termsType3 >= 1)
        {
            var before = QuestModelRepository.Instance.GetStageMstByQuestStageMstId(terms.termsType3).Name;
            verdict = (Words(JoinQuestRestrictionsType.LimitStage, before), terms.termsType3Flag);
        }
        if (verdict.IsMet && terms.termsType1 >= 1)
            verdict = (Words(JoinQuestRestrictionsType.Level, terms.termsType1), level >= terms.termsType1);
        if (verdict.IsMet && terms.termsType2 >= 1)
            verdict = (Words(JoinQuestRestrictionsType.AttackPower, terms.termsType2), power >= terms.termsType2);
        return verdict;
    }

    static string Words(JoinQuestRestrictionsType term, object value) =>
        QuestMenuConfig.JoinQuestRestrictionsMessage[(int)term].Filled(value);
}
