/*
 * Fills a popup with the name, description and SP cost of a skill, looked up by its number. Show
 * opens the window first and passes the data on to SkillDataInput only when it is an int.
 */
using Duzoru.Model.Skill;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>A skill without a card, opened with the number of its row.</summary>
public sealed class SkillDetailPopupView : PopupView, IReads<int>
{
    public override void Show<T>(Node container, T data, Action? action)
    {
        Show(container, action);
        if (data is int skillMstId) SkillDataInput(skillMstId);
    }

    public void SkillDataInput(int skillMstId)
    {
        // With an unknown number the window keeps the texts it had.
        if (SkillMstModelRepository.Instance.GetBySkillId(skillMstId) is not { } skill) return;
        Write("SkillNameText", skill.Name);
        Write("SkillDescriptionText", skill.Description);
        Write("SkillTargetAndTimeText", "<color=yellow> 効果対象：</color>\n<color=yellow> 消費SP：</color>" + $"{skill.Sp}");
    }

    void Write(string name, string? words) => Node.Find("SkillDetailWindow")!.Find(name)!.Get<Text>()!.Content = words ?? "";
}
