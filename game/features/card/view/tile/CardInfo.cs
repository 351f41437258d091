/*
 * Turns a card and a CardInfoType into two strings, each laid out as two lines so that a label and
 * its figure stand side by side. Of chooses the text, and a type it has no arm for is tried as a
 * skill through SkillOf. MaxAttack, MaxDefence and SkillOf can also be called directly, by views
 * that choose the strength or word the skill themselves.
 */
using Duzoru.Model.Card;
using LumoCommon.Util;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Card;

/// <summary>The two lines under a small card: names on the left, figures on the right.</summary>
static class CardInfo
{
    const int maxDisplaySkillNameLength = 11;

    /// <summary>
    /// The order of arms matters: TotalPower outside a sub deck is caught first, so the arm after
    /// it gets TotalPower only for sub decks, while SubDeckTotalPower shows sub deck strengths
    /// whatever isSubDeck says. A type that is neither listed nor a skill gives two empty strings.
    /// </summary>
    public static (string Left, string Right) Of(CardModel card, CardInfoType type, bool isSubDeck) => type switch
    {
        CardInfoType.LevelCost => (Label("Lv.:\nコスト:"), $"{card.Level.Grouped()}/{card.MaxLevel.Grouped()}\n{card.DeckCost.Grouped()}"),
        CardInfoType.MemberName => (Label("名前:") + $"\n{card.CardName}", ""),
        CardInfoType.RecommendRoleType => (Label("役割タイプ:"), RoleOf(card)),
        CardInfoType.TotalPower when !isSubDeck => Power(card.Attack, card.Defence),
        CardInfoType.TotalPower or CardInfoType.SubDeckTotalPower => Power(card.SubDeckAttack, card.SubDeckDefence),
        CardInfoType.MaxAttackPower => MaxAttack(isSubDeck ? card.SubDeckMaxAttack : card.MaxAttackBasedOnLimitBreak(false)),
        CardInfoType.MaxDefencePower => MaxDefence(isSubDeck ? card.SubDeckMaxDefence : card.MaxDeffenceBasedOnLimitBreak(false)),
        _ => SkillOf(card, type) is { } skill ? Skill(skill) : ("", ""),
    };

    /// <summary>
    /// The figure starts with a line break because the label fills two lines and the value belongs
    /// beside the second.
    /// </summary>
    public static (string, string) MaxAttack(int value) => (Label("Lv.MAX時\n攻撃:"), $"\n{value.Grouped()}");
    public static (string, string) MaxDefence(int value) => (Label("Lv.MAX時\n防御:"), $"\n{value.Grouped()}");

    /// <summary>
    /// The distance from FrontSkill is the index into Skills, so FrontSkill reads Skills[0] and the
    /// type after it Skills[1]. The enum's skill members must stay together and in the order of
    /// that array.
    /// </summary>
    public static CardSkill? SkillOf(CardModel card, CardInfoType type) =>
        type is >= CardInfoType.FrontSkill and <= CardInfoType.QuestSkill ? card.Skills[type - CardInfoType.FrontSkill] : null;

    static (string, string) Power(int attack, int defence) => (Label("攻撃:\n防御:"), $"{attack.Grouped()}\n{defence.Grouped()}");

    /// <summary>Names begin with a part in brackets that only tells where the skill is used.</summary>
    static (string, string) Skill(CardSkill skill) =>
        (StringUtil.GetEliminatedByLength(StringUtil.GetRangeOut(skill.Name, "[", "]"), maxDisplaySkillNameLength),
            skill.Exists ? $"\nLv. {skill.Level}/{skill.MaxLevel}" : "");

    /// <summary>
    /// Without a role the line break alone remains, so the right text still has two lines.
    /// </summary>
    static string RoleOf(CardModel card) => card.RoleType == CardRoleType.None ? "\n" : $"\n{CardMstModel.GetRoleLabel(card.RoleType)}";
    static string Label(string text) => $"<color={GetHtmlColor(TextColor.LightBlue)}>{text}</color>";
}
