/*
 * Holds a sheet of labels addressed by skill category and by field, and fills it with placeholders
 * when it is created. The many public setters differ only in the category, the field and the
 * message they pass to Set, which finds the label through LabelOf and writes it. The two concrete
 * sheets at the end add nothing of their own.
 */
using Duzoru.Model.Skill;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Evolution;

/// <summary>Five labels for each of a card's four skills. Only the gallery opens it, with the placeholders.</summary>
public abstract class PlainSkillSheet : PopupView
{
    /// <summary>
    /// The order is a contract with the authored nodes: a field's number is the index of its label
    /// among the children of a skill. Moving a name here would send texts to the wrong labels.
    /// </summary>
    enum Field { Name, Level, Range, Sp, Description }

    /// <summary>In the order of a card's skills; each has a child for each <see cref="Field"/>.</summary>
    [Authored] Node[] skills = [];

    /// <summary>
    /// The message given with each text names the missing value, and goes to Labels.Write together
    /// with the text, which may be null.
    /// </summary>
    [Spare] public void SetFrontSkillNameText(string? text) => Set(SkillCategory.Front, Field.Name, text, "前衛スキル名が存在しない");
    [Spare] public void SetFrontSkillLevelText(string? text) => Set(SkillCategory.Front, Field.Level, text, "前衛スキルレベル値が存在しない");
    [Spare] public void SetFrontSkillRangeValueText(string? text) => Set(SkillCategory.Front, Field.Range, text, "前衛スキル効果範囲名が存在しない");
    [Spare] public void SetFrontSkillUseSpValueText(string? text) => Set(SkillCategory.Front, Field.Sp, text, "前衛スキル消費SP値が存在しない");
    [Spare]
    public void SetFrontSkillSkillDescriptionText(string? text) =>
        Set(SkillCategory.Front, Field.Description, text, "前衛スキル説明文が存在しない");

    /// <summary>
    /// These must stay on the Back category throughout; the message alone would not reveal a setter
    /// that writes to another skill's label.
    /// </summary>
    [Spare] public void SetBackSkillNameText(string? text) => Set(SkillCategory.Back, Field.Name, text, "後衛スキル名が存在しない");
    [Spare] public void SetBackSkillLevelText(string? text) => Set(SkillCategory.Back, Field.Level, text, "後衛スキルレベル値が存在しない");
    [Spare] public void SetBackSkillRangeValueText(string? text) => Set(SkillCategory.Back, Field.Range, text, "後衛スキル効果範囲名が存在しない");
    [Spare] public void SetBackSkillUseSpValueText(string? text) => Set(SkillCategory.Back, Field.Sp, text, "後衛スキル消費SP値が存在しない");
    [Spare]
    public void SetBackSkillSkillDescriptionText(string? text) =>
        Set(SkillCategory.Back, Field.Description, text, "後衛スキル説明文が存在しない");

    [Spare] public void SetAutoSkillNameText(string? text) => Set(SkillCategory.Auto, Field.Name, text, "自動スキル名が存在しない");
    [Spare] public void SetAutoSkillLevelText(string? text) => Set(SkillCategory.Auto, Field.Level, text, "自動スキルレベル値が存在しない");
    [Spare] public void SetAutoSkillRangeValueText(string? text) => Set(SkillCategory.Auto, Field.Range, text, "自動スキル効果範囲名が存在しない");
    [Spare] public void SetAutoSkillUseSpValueText(string? text) => Set(SkillCategory.Auto, Field.Sp, text, "自動スキル消費SP値が存在しない");
    [Spare]
    public void SetAutoSkillSkillDescriptionText(string? text) =>
        Set(SkillCategory.Auto, Field.Description, text, "自動スキル説明文が存在しない");

    /// <summary>
    /// The quest setters rely on the quest category having its own node in the array, like the
    /// other three.
    /// </summary>
    [Spare] public void SetQuestSkillNameText(string? text) => Set(SkillCategory.Quest, Field.Name, text, "クエストスキル名が存在しない");
    [Spare] public void SetQuestSkillLevelText(string? text) => Set(SkillCategory.Quest, Field.Level, text, "クエストスキルレベル値が存在しない");
    [Spare] public void SetQuestSkillRangeValueText(string? text) => Set(SkillCategory.Quest, Field.Range, text, "クエストスキル効果範囲名が存在しない");
    [Spare] public void SetQuestSkillUseSpValueText(string? text) => Set(SkillCategory.Quest, Field.Sp, text, "クエストスキル消費SP値が存在しない");
    [Spare]
    public void SetQuestSkillSkillDescriptionText(string? text) =>
        Set(SkillCategory.Quest, Field.Description, text, "クエストスキル説明文が存在しない");

    /// <summary>
    /// Closes the popup under a public name of its own.
    /// </summary>
    [Spare] public void HideCommonCardSkillPopUp() => Close();

    /// <summary>
    /// Goes through every pair of category and field, so a missing node, child or text component
    /// shows up as an exception on creation and not at a later setter. Level and SP get digits, the
    /// rest get words.
    /// </summary>
    protected override void OnCreated()
    {
        foreach (var skill in Enum.GetValues<SkillCategory>())
            foreach (var field in Enum.GetValues<Field>())
                LabelOf(skill, field).Content = field is Field.Level or Field.Sp ? "00" : "ほげほげ";
    }

    /// <summary>
    /// Categories count from 1 and the array from 0. A category numbered 2 with the field Sp, which
    /// is 3, gives skills[1].Children[3]. A category numbered 0 would give index -1 and throw.
    /// </summary>
    Text LabelOf(SkillCategory skill, Field field) => skills[(int)skill - 1].Children[(int)field].Get<Text>()!;
    void Set(SkillCategory skill, Field field, string? text, string lack) => Labels.Write(LabelOf(skill, field), text, lack);
}

/// <summary>
/// Same behaviour as the sheet for the evolved card; only the type tells them apart.
/// </summary>
public sealed class BeforeEvolutionPopUpParts : PlainSkillSheet;

public sealed class AfterEvolutionPopUpParts : PlainSkillSheet;
