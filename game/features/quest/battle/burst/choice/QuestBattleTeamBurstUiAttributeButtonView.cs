/*
 * Acts as a switch among its neighbours, of which at most one is lit by a tap. Whether it is open
 * is read from onImage itself, with no field beside it. Opening resets the neighbours, lights this
 * button and tells the controller its attribute; closing goes straight to the team list.
 */
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>Opens the teams of its attribute, and closes them at the second tap.</summary>
public sealed class QuestBattleTeamBurstUiAttributeButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    [Authored] Node onImage = null!, offImage = null!, teamBurstAttributeDisableImage = null!;
    [Authored] Node teamBurstIconEffectAttribute = null!, teamBurstIconEffectAttributeLoop = null!, teamBurstIconEffectTap = null!;
    /// <summary>Given by the panel that holds both.</summary>
    [Authored(Optional = true)] QuestTeamBurstTeamButtonListView teamBurstTeamButtonListView = null!;

    [Authored] public AttributeType Attribute { get; private set; }

    public void ButtonActiveReset()
    {
        onImage.Active = false;
        offImage.Active = true;
        teamBurstIconEffectTap.Active = false;
        HideButtonEffect();
    }

    public void ActivateButton() => SetUsable(true);
    public void InActivateButton() => SetUsable(false);
    public void HideButtonEffect() => teamBurstIconEffectAttributeLoop.Active = false;

    public override void Execute(IQuestBattleUIEventHandler controller)
    {
        // Taps are dropped while the team list moves, so it isn't opened or closed halfway.
        if (teamBurstTeamButtonListView.GetIsAnimation()) return;
        // The lit picture is the state: hiding it elsewhere also makes the next tap an opening
        // one.
        if (onImage.Active)
        {
            ButtonActiveReset();
            teamBurstTeamButtonListView.CloseListView();
            return;
        }
        // The search starts at the parent and so also finds this button. Its own pictures must be
        // lit after the loop, or they would be put out again.
        foreach (var button in Node.Parent!.FindAllDown<QuestBattleTeamBurstUiAttributeButtonView>()) button.ButtonActiveReset();
        (onImage.Active, offImage.Active) = (true, false);
        teamBurstIconEffectAttributeLoop.Active = true;
        teamBurstIconEffectTap.Active = true;
        controller.OnClickTeamBurstAttributeButton(Attribute);
    }

    void SetUsable(bool isUsable)
    {
        // Comes first, so that a button that changes its usability is always closed and without
        // its loop effect.
        ButtonActiveReset();
        teamBurstAttributeDisableImage.Active = !isUsable;
        teamBurstIconEffectAttribute.Active = isUsable;
        Button.Interactable = isUsable;
    }
}
