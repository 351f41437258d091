using Duzoru.Model.Skill;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Evolution;

/// <summary>Five labels for each of a card's four skills. Until they are set, they hold placeholders.</summary>
public abstract class PlainSkillSheet : PopupView
{
    enum Field { Name, Level, Range, Sp, Description }

    static readonly string[] skillWords = ["前衛", "後衛", "自動", "クエスト"];
    static readonly string[] fieldWords = ["名", "レベル値", "効果範囲名", "消費SP値", "説明文"];

    /// <summary>In the order of a card's skills; each has a child for each <see cref="Field"/>.</summary>
    [Authored] Node[] skills = [];

    public void SetFrontSkillNameText(string? text) => Set(SkillCategory.Front, Field.Name, text);
    public void SetFrontSkillLevelText(string? text) => Set(SkillCategory.Front, Field.Level, text);
    public void SetFrontSkillRangeValueText(string? text) => Set(SkillCategory.Front, Field.Range, text);
    public void SetFrontSkillUseSpValueText(string? text) => Set(SkillCategory.Front, Field.Sp, text);
    public void SetFrontSkillDescriptionText(string? text) => Set(SkillCategory.Front, Field.Description, text);

    public void SetBackSkillNameText(string? text) => Set(SkillCategory.Back, Field.Name, text);
    public void SetBackSkillLevelText(string? text) => Set(SkillCategory.Back, Field.Level, text);
    public void SetBackSkillRangeValueText(string? text) => Set(SkillCategory.Back, Field.Range, text);
    public void SetBackSkillUseSpValueText(string? text) => Set(SkillCategory.Back, Field.Sp, text);
    public void SetBackSkillDescriptionText(string? text) => Set(SkillCategory.Back, Field.Description, text);

    public void SetAutoSkillNameText(string? text) => Set(SkillCategory.Auto, Field.Name, text);
    public void SetAutoSkillLevelText(string? text) => Set(SkillCategory.Auto, Field.Level, text);
    public void SetAutoSkillRangeValueText(string? text) => Set(SkillCategory.Auto, Field.Range, text);
    public void SetAutoSkillUseSpValueText(string? text) => Set(SkillCategory.Auto, Field.Sp, text);
    public void SetAutoSkillDescriptionText(string? text) => Set(SkillCategory.Auto, Field.Description, text);

    public void SetQuestSkillNameText(string? text) => Set(SkillCategory.Quest, Field.Name, text);
    public void SetQuestSkillLevelText(string? text) => Set(SkillCategory.Quest, Field.Level, text);
    public void SetQuestSkillRangeValueText(string? text) => Set(SkillCategory.Quest, Field.Range, text);
    public void SetQuestSkillUseSpValueText(string? text) => Set(SkillCategory.Quest, Field.Sp, text);
    public void SetQuestSkillDescriptionText(string? text) => Set(SkillCategory.Quest, Field.Description, text);

    public void HideCommonCardSkillPopUp() => Close();

    protected override void OnCreated()
    {
        foreach (var skill in Enum.GetValues<SkillCategory>())
            foreach (var field in Enum.GetValues<Field>()) Set(skill, field, field is Field.Level or Field.Sp ? "00" : "ほげほげ");
    }

    void Set(SkillCategory skill, Field field, string? text) => Labels.Write(skills[(int)skill - 1].Children[(int)field].Get<Text>()!,
        text, $"{skillWords[(int)skill - 1]}スキル{fieldWords[(int)field]}が存在しない");
}

public sealed class BeforeEvolutionPopUpParts : PlainSkillSheet;

public sealed class AfterEvolutionPopUpParts : PlainSkillSheet;
