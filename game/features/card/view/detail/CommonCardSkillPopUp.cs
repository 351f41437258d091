using Duzoru.Model.Card;
using Duzoru.Model.Skill;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.CardDetail;

/// <summary>The skills of a card, without the rest of its details.</summary>
public sealed class CommonCardSkillPopUp : PopupView
{
    public sealed record InitialData(CardModel cardModel);

    /// <summary>As they stand one below the other.</summary>
    static readonly SkillCategory[] order = [SkillCategory.Quest, SkillCategory.Front, SkillCategory.Back, SkillCategory.Auto];

    [Authored] CardHeaderParts headerParts = null!;
    [Authored] SkillDetailPartsView[] skillDetailParts = [];

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitialData initial) return;
        headerParts.SetView(initial.cardModel);
        for (var i = 0; i < order.Length; i++)
        {
            var skill = initial.cardModel.GetSkill(order[i]);
            skillDetailParts[i].SetView(skill, "スキルLv.", $"{skill.Level}/{skill.MaxLevel}");
        }
        base.Show(container, data, action);
    }
}
