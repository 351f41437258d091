/*
 * Fills the two texts under a tile from its card and the chosen CardInfoType. ChangeView is the
 * way in: it shows the status line again and takes both strings from Info, which picks the figures
 * by type and by IsSubDeck. Skill, Power and the small helpers below only format, and they keep
 * label and value on matching lines.
 */
using System.Globalization;
using Duzoru.Model.Card;
using Engine;
using LumoCommon.Util;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.Card;

public sealed partial class CardViewParts
{
    /// <summary>
    /// Passed as the length limit for a skill's name after its bracketed part is taken out; the
    /// level isn't counted, since it goes into the right text.
    /// </summary>
    const int maxDisplaySkillNameLength = 11;

    /// <summary>What the line under the picture stands in.</summary>
    [Authored] Node cardStatus = null!;

    /// <summary>
    /// Holds labels and names, and its content carries colour tags, so it must be a text that reads
    /// them.
    /// </summary>
    [Authored] Text cardPartsLeftTest = null!;
    [Authored] Text cardPartsRightTest = null!;

    /// <summary>In a sub deck a card counts with other strengths.</summary>
    public bool IsSubDeck { get; set; }

    public void DisableStatusParts() => cardStatus.Active = false;

    /// <summary>
    /// IsSubDeck is read only while the strings are built, so set it before this call; a later
    /// change shows only after the next one.
    /// </summary>
    public void ChangeView(CardInfoType cardInfoType)
    {
        // An empty place keeps its texts and its visibility as they were.
        if (CardModel == null) return;
        // Undoes DisableStatusParts, which may have hidden the line while the tile stood empty.
        cardStatus.Active = true;
        (cardPartsLeftTest.Content, cardPartsRightTest.Content) = Info(CardModel, cardInfoType);
    }

    (string Left, string Right) Info(CardModel card, CardInfoType type) => type switch
    {
        CardInfoType.LevelCost => (Label("Lv.:\nコスト:"), $"{Number(card.Level)}/{Number(card.MaxLevel)}\n{Number(card.DeckCost)}"),
        CardInfoType.MemberName => (Label("名前:") + $"\n{card.CardName}", ""),
        CardInfoType.RecommendRoleType => (Label("役割タイプ:"), $"\n{RoleOf(card)}"),
        CardInfoType.TotalPower when IsSubDeck => Power(card.SubDeckAttack, card.SubDeckDefence),
        CardInfoType.TotalPower => Power(card.Attack, card.Defence),
        CardInfoType.SubDeckTotalPower => Power(card.SubDeckAttack, card.SubDeckDefence),
        CardInfoType.MaxAttackPower => (Label("Lv.MAX時\n攻撃:"), $"\n{Number(IsSubDeck ? card.SubDeckMaxAttack : card.MaxAttackBasedOnLimitBreak(false))}"),
        CardInfoType.MaxDefencePower => (Label("Lv.MAX時\n防御:"), $"\n{Number(IsSubDeck ? card.SubDeckMaxDefence : card.MaxDeffenceBasedOnLimitBreak(false))}"),
        CardInfoType.FrontSkill => Skill(card.FrontSkill),
        CardInfoType.BackSkill => Skill(card.BackSkill),
        CardInfoType.AutoSkill => Skill(card.AutoSkill),
        CardInfoType.QuestSkill => Skill(card.QuestSkill),
        _ => ("", ""),
    };

    /// <summary>
    /// Both strings have two lines, attack above defence, so each figure lands beside its label.
    /// </summary>
    static (string, string) Power(int attack, int defence) => (Label("攻撃:\n防御:"), $"{Number(attack)}\n{Number(defence)}");

    /// <summary>Names begin with a part in brackets that only tells where the skill is used.</summary>
    static (string, string) Skill(CardSkill skill) =>
        (StringUtil.GetEliminatedByLength(StringUtil.GetRangeOut(skill.Name, "[", "]"), maxDisplaySkillNameLength),
            skill.Exists ? $"\nLv. {skill.Level}/{skill.MaxLevel}" : "");

    /// <summary>
    /// No role gives an empty string; Info has already put the line break before it.
    /// </summary>
    static string RoleOf(CardModel card) => card.RoleType == CardRoleType.None ? "" : CardMstModel.GetRoleLabel(card.RoleType);

    static string Label(string text) => $"<color={GetHtmlColor(TextColor.LightBlue)}>{text}</color>";
    /// <summary>
    /// The invariant culture keeps the grouping the same on every device: 12345 becomes 12,345,
    /// also where the local separator is a dot or a space.
    /// </summary>
    static string Number(int number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
