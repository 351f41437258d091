/*
 * Holds the tappable parts of the guild battle top and a reward item. The buttons keep what
 * SetData or SetDisplayType gave them until a tap calls Execute, which passes it to the controller
 * through its handler interface. The values therefore have to be set before the tap.
 */
using Duzoru.Controller.GvgOutBattle;
using Duzoru.EventHandler.GvgOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgOutBattle;

public sealed class ShowGvgRewardButton : BaseButton<IGvgOutBattleTopEventHandler>
{
    public override void Execute(IGvgOutBattleTopEventHandler controller) => controller.OnShowRewardPopup();
}

public sealed class TransitionEnemyGuildButton : BaseButton<IGvgOutBattleTopEventHandler>
{
    /// <summary>
    /// Stays 0 until the slot has called SetData, which it does only for a battle that has been
    /// matched.
    /// </summary>
    int guildDataId;
    bool isDeletedGuild;

    public void SetData(int guildDataId, bool isDeletedGuild) => (this.guildDataId, this.isDeletedGuild) = (guildDataId, isDeletedGuild);
    public override void Execute(IGvgOutBattleTopEventHandler controller) =>
        controller.OnTransitionSceneGuildTop(guildDataId, isDeletedGuild);
}

/// <summary>Holds what a tap would show.</summary>
public sealed class GvgBattleEventResultSwitchButton : BaseButton<IGvgBattleEventResultSwitchButtonEventHandler>
{
    /// <summary>
    /// Starts as Detail, the enum's 0. The controller sets it to Point when the screen is filled
    /// and turns it over after each tap.
    /// </summary>
    GvgOutBattleTopController.DisplayType displayType;

    public void SetDisplayType(GvgOutBattleTopController.DisplayType displayType) => this.displayType = displayType;
    public override void Execute(IGvgBattleEventResultSwitchButtonEventHandler controller) => controller.OnClickDisplaySwitch(displayType);
}

/// <summary>A reward with its words, empty until it is given both.</summary>
public sealed class GvgRewardItemParts : Component
{
    [Authored] Image rewardImage = null!;
    [Authored] Text rewardText = null!;

    /// <summary>
    /// Undoes the empty state left by OnCreated. The sprite is set before the image is enabled, so
    /// no earlier picture shows through.
    /// </summary>
    public void SetData(Sprite? rewardSprite, string rewardString)
    {
        rewardImage.Sprite = rewardSprite;
        rewardImage.Enabled = true;
        rewardText.Content = rewardString;
    }

    /// <summary>
    /// Has to run before SetData, or it would wipe what was set.
    /// </summary>
    protected override void OnCreated() => (rewardImage.Enabled, rewardText.Content) = (false, "");
}
