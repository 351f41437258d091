/*
 * Runs the row of team buttons for one attribute, from opening to closing. CardCountListInit
 * stores the card counts, SetAttribute picks the attribute, and Init then starts the animator with
 * that attribute's trigger, so the calls must come in this order. During the opening the clip
 * calls SetUpTeamButton, which reads the stored counts. Entering the state Wait clears
 * isAnimation, which callers read through GetIsAnimation.
 */
using Duzoru.Model.Deck;
using Duzoru.Model.QiraMember;
using Duzoru.Model.QuestBattle;
using Engine;
using LumoCommon.Core.Common;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>The five teams of the chosen attribute. Its clips say when the buttons are filled and when they begin to shine.</summary>
public sealed class QuestTeamBurstTeamButtonListView : Component, IAnimatorStateEnterHandler
{
    /// <summary>
    /// Keyed by fire, water and wind only, so SetUpTeamButton needs one of these set beforehand:
    /// Void has no entry and the lookup would throw. Each array holds team 1 at index 0.
    /// </summary>
    readonly Dictionary<AttributeType, int[]> cardCounts = [];

    [Authored, Asks("state Wait", "trigger Hide", "trigger StartFire", "trigger StartWater", "trigger StartWind", "event SetUpTeamButton")]
    Animator animator = null!;
    /// <summary>In the order of the teams.</summary>
    [Authored, ForEach(typeof(QiraTeam))] List<QuestBattleTeamBurstTeamButtonView> teamButtonViewList = [];

    AttributeType attributeType;
    /// <summary>
    /// True from Init until the state Wait is entered or the component is disabled.
    /// </summary>
    bool isAnimation;

    /// <summary>The deck doesn't change during a battle.</summary>
    public void CardCountListInit()
    {
        // Team ids start at 1 and run to the number of buttons, so the buttons must be authored in
        // the order of those ids.
        foreach (var attribute in (AttributeType[])[AttributeType.Fire, AttributeType.Water, AttributeType.Wind])
            cardCounts[attribute] = [.. Enumerable.Range(1, teamButtonViewList.Count)
                .Select(team => QuestBattleCardModelRepository.Instance.GetCountByAttributeAndTeamType(attribute, (QiraTeamId)team))];
    }

    public void Init()
    {
        SetIsAnimation(true);
        Node.Active = true;
        ActivateAnimator();
        SetAnimatorTrigger(attributeType);
    }

    public void SetAnimatorTrigger(AttributeType attribute)
    {
        // the teams of another attribute make room first
        if (!animator.State().Is("Base Layer.Start")) animator.SetTrigger("Hide");
        // Fire is the fallback, so Void also plays StartFire.
        animator.SetTrigger(attribute switch { AttributeType.Wind => "StartWind", AttributeType.Water => "StartWater", _ => "StartFire" });
    }

    public void SetUpTeamButton()
    {
        SetButtonAttribute();
        ActivateButton(true);
        var counts = cardCounts[attributeType];
        foreach (var (index, button) in teamButtonViewList.Index())
        {
            button.CardCount = counts[index];
            // Ties share the highlight, and the check for more than zero keeps an empty row dark.
            // With counts 3, 0, 3, 1, 0 the first and third buttons are highlighted, and the
            // second and fifth are inactivated.
            button.IsHighlight = counts[index] > 0 && counts[index] == counts.Max();
            button.SetTeamBurstSymbolMstId((int)QuestBattleTeamBurstViewUtil.GetTeamBurstSymbolId(attributeType, (QiraTeamId)(index + 1)));
            if (counts[index] > 0) button.Activate();
            else button.InActivate();
        }
    }

    public void OnStateEnter(StateInfo state, int layer)
    {
        if (state.Is("Wait")) SetIsAnimation(false);
    }

    public void CloseListView()
    {
        // Hide is sent only during the opening or at rest in Wait. In another state, or out of
        // sight, the call does nothing, so closing again after the list has left Wait sets no
        // further trigger.
        if (Node.ActiveInTree && (isAnimation || animator.State().Is("Wait"))) animator.SetTrigger("Hide");
    }

    public void SetAttribute(AttributeType attribute) => attributeType = attribute;
    public void SetIsAnimation(bool isAnimation) => this.isAnimation = isAnimation;
    public bool GetIsAnimation() => isAnimation;
    public void ActivateAnimator() => animator.Enabled = true;
    public void ActivateButton(bool isActive) => teamButtonViewList.ForEach(button => button.Node.Active = isActive);
    public void SetButtonAttribute() => teamButtonViewList.ForEach(button => button.SetButtonAttributeType(attributeType));
    public void DisableAllButton() => teamButtonViewList.ForEach(button => button.DisableButton());
    public void DisableAllButtonEffect() => teamButtonViewList.ForEach(button => button.DisableEffect());
    public void EnableAllButtonEffect() => teamButtonViewList.ForEach(button => button.EnableEffect());
    [Spare] public void InActivateAllButton() => teamButtonViewList.ForEach(button => button.InActivate());
    [Spare] public void ActivateAllButton() => teamButtonViewList.ForEach(button => button.Activate());

    // an opening that is cut short would otherwise lock the choice for good
    protected override void OnDisabled() => SetIsAnimation(false);
}
