/*
 * Shows a burst's choice in two steps, first an attribute and then a team, along with the row of
 * chosen symbols and the level of the attack. Init collects the buttons, AttributeButtonInit
 * enables those the deck can serve, and Show opens the choice. Hide only starts the closing
 * animation; OnStateExit finishes the work when that state ends and decides whether the cards
 * return. The selected row and the level are driven by the burst's sequence, apart from the
 * choice.
 */
using Duzoru.Controller.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Engine;
using LumoCommon.Core.Common;
using LumoCommon.Util;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.View.QuestBattle.QuestBattleTeamBurstViewUtil;

namespace Duzoru.View.QuestBattle;

/// <summary>What the HUD shows of a burst: the choice of a symbol in place of the cards, who has chosen what, and the level.</summary>
public sealed class QuestBattleTeamBurstUiContainerView : Component, IAnimatorStateExitHandler
{
    /// <summary>
    /// State names in the animator. They are compared as text in the check for a running animation
    /// and in OnStateExit, so they must match the asset.
    /// </summary>
    const string Opening = "TeamBurstUiStart", Closing = "AttributeButtonHide";

    [Authored, Asks("state " + Opening, "state " + Closing, "trigger Start", "trigger Hide")]
    Animator questTeamBurstAttributeButtonListAnimator = null!;
    [Authored] QuestTeamBurstTeamButtonListView questTeamBurstTeamButtonListView = null!;
    [Authored] Node questTeamBurstSelectedItemContainer = null!, questTeamBurstSelectedItemList = null!;
    [Authored] Node questTeamBurstTeamSelectedImage = null!;
    [Authored] QuestTeamBurstAttackLevelContainerView questTeamBurstAttackLevelContainerView = null!;

    /// <summary>
    /// Collected once in Init, inactive buttons included. Before that it is empty, and the loops
    /// over it do nothing.
    /// </summary>
    List<QuestBattleTeamBurstUiAttributeButtonView> attributeButtonViewList = [];

    Animator Attributes => questTeamBurstAttributeButtonListAnimator;
    QuestTeamBurstTeamButtonListView Teams => questTeamBurstTeamButtonListView;

    public void Init()
    {
        questTeamBurstAttackLevelContainerView.Node.Active = false;
        attributeButtonViewList = [.. Attributes.Node.FindAllDown<QuestBattleTeamBurstUiAttributeButtonView>(inactiveToo: true)];
        foreach (var button in Node.FindAllDown<QuestBattleTeamBurstTeamButtonView>(inactiveToo: true)) button.Init();
        Teams.CardCountListInit();
    }

    public void AttributeButtonInit()
    {
        foreach (var button in attributeButtonViewList)
        {
            // An attribute of which the player has no card can't be opened, so the team list isn't
            // shown for it.
            if (QuestBattleCardModelRepository.Instance.GetCardCountByAttribute(button.Attribute) > 0) button.ActivateButton();
            else button.InActivateButton();
        }
    }

    public void Show()
    {
        Node.Active = true;
        SetParticles(true);
        // The teams stay hidden until an attribute is tapped.
        Teams.Node.Active = false;
        questTeamBurstAttackLevelContainerView.Node.Active = false;
        attributeButtonViewList.ForEach(button => button.ButtonActiveReset());
        ShowAttributeButtons();
        HideSelectedItemList();
    }

    public void ShowAttributeButtons()
    {
        Attributes.Node.Active = true;
        // A Hide that the animator hasn't used yet would otherwise close the buttons right after
        // they open.
        Attributes.ResetTrigger("Hide");
        Attributes.SetTrigger("Start");
    }

    public void HideAttributeButtons() => Attributes.Node.Active = false;

    public void Hide()
    {
        SetParticles(false);
        attributeButtonViewList.ForEach(button => button.ButtonActiveReset());
        Teams.CloseListView();
        // Without a visible animator the closing state wouldn't run, and the trigger would wait
        // for the next opening.
        if (Attributes.Node.ActiveInTree) Attributes.SetTrigger("Hide");
    }

    /// <summary>
    /// Read as (visible and in one of the two states) or the team list moving. The list therefore
    /// counts even when the attribute buttons are hidden.
    /// </summary>
    public bool ChackPlayingStartAnimation() =>
        Attributes.Node.ActiveInTree && Attributes.State().Name is Opening or Closing || Teams.GetIsAnimation();

    public void PlayTeamButtonList(AttributeType attributeType)
    {
        Teams.SetAttribute(attributeType);
        Teams.Init();
        BattleSounds.Play(sounds => sounds.SeTeamBurstUiAttributeButton);
    }

    /// <summary>Also for a player on auto, who has never opened the choice.</summary>
    public void ShowSelectedItemList()
    {
        Node.Active = true;
        questTeamBurstSelectedItemContainer.Active = true;
    }

    public void HideSelectedItemList() => questTeamBurstSelectedItemContainer.Active = false;

    /// <summary>
    /// Adds one icon to the row for each call. Symbol 8, for example, is split into water and team
    /// 3.
    /// </summary>
    public void SetSelectedIconImage(int teamBurstSymbolMstId) =>
        questTeamBurstTeamSelectedImage.Copy(questTeamBurstSelectedItemList).Get<QuestTeamBurstTeamSelectedImageView>()!
            .SetSprite(GetAttributeFromSymbolId(teamBurstSymbolMstId), GetTeamIdFromSymbolId(teamBurstSymbolMstId));

    public void ResetSelectedItemList() => SceneObjectUtil.DeleteAllChildren(questTeamBurstSelectedItemList);

    public void PlayAttackLevel(int lv, string name)
    {
        Log.Debug($"PlayAttackLevel lv={lv},name={name}");
        // A player on auto may never have opened the choice, so the node is switched on before the
        // level is shown in it.
        Node.Active = true;
        Hide();
        // Takes the buttons away at once, without waiting for the closing animation that Hide has
        // just asked for.
        HideAttributeButtons();
        questTeamBurstAttackLevelContainerView.Init(lv, name);
    }

    public void OnStateExit(StateInfo state, int layer)
    {
        // Leaving the opening state also arrives here and must change nothing.
        if (!state.Is(Closing)) return;
        HideAttributeButtons();
        // During a burst the cards stay away, so only the attribute buttons are switched off.
        if (QuestBattleTeamBurstManager.Instance?.IsPlaySequence == true) return;
        Teams.Node.Active = false;
        // The comparison with true also covers a missing controller: null counts as no burst being
        // executed, and the cards come back.
        if (QuestBattleController.Instance?.IsTeamBurstExecute() != true) QuestBattleUiManager.Instance?.ShowCardButton();
    }

    /// <summary>
    /// Reaches inactive nodes too, so that a team list still hidden has its particles ready when it
    /// is shown.
    /// </summary>
    void SetParticles(bool isOn)
    {
        foreach (var particles in Attributes.Node.FindAllDown<ParticleSystem>(inactiveToo: true)) particles.Enabled = isOn;
        foreach (var particles in Teams.Node.FindAllDown<ParticleSystem>(inactiveToo: true)) particles.Enabled = isOn;
    }
}
