/*
 * Asks the controller for a kind of skill when pressed. The press doesn't mark the tab:
 * DeckSkillListParts compares categories and calls SetSelect on its tabs.
 */
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Skill;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Deck;

public sealed class DeckSkillListSkillTabButton : BaseButton<IDeckSkillListSkillTabEventHandler>
{
    [Authored] SkillCategory skillCategory;
    [Authored] ViewChanger viewChanger = null!;

    bool isSelected;

    public SkillCategory GetSkillCategory() => skillCategory;

    public void SetSelect(bool selected)
    {
        isSelected = selected;
        viewChanger.Current = selected ? 1 : 0;
        // A selected tab ignores presses in Execute, so it doesn't answer them with an animation
        // either.
        SetButtonAnimationType(selected ? ButtonAnimationType.None : ButtonAnimationType.Basic);
    }

    public override void Execute(IDeckSkillListSkillTabEventHandler controller)
    {
        if (!isSelected) controller.OnSelect(skillCategory);
    }
}
