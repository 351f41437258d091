/*
 * Passes taps of the personal settings and the battle plan to their handlers. Only the tactics
 * button carries data, the text that SetData stored last.
 */
using Duzoru.EventHandler.Guild;
using Duzoru.View.Common;

namespace Duzoru.View.Guild;

public sealed class PersonalSettingFixButton : BaseButton<IGuildPersonalSettingFixEventHandler>
{
    public override void Execute(IGuildPersonalSettingFixEventHandler controller) => controller.OnSetPersonalSetting();
}

public sealed class BattlePlanEditButton : BaseButton<IBattlePlanEditEventHandler>
{
    public override void Execute(IBattlePlanEditEventHandler controller) => controller.OnClickBattlePlanEdit();
}

public sealed class GuildTacticsSettingButton : BaseButton<IGuildTacticsSettingEventHandler>
{
    string tacticsDescription = "";

    /// <summary>
    /// GuildTacticsDescriptionParts calls this at each change, also with a text that is unchanged
    /// or too long; it then makes the Button not interactable.
    /// </summary>
    public void SetData(string tacticsDescription) => this.tacticsDescription = tacticsDescription;
    public override void Execute(IGuildTacticsSettingEventHandler controller) => controller.OnClickGuildTacticsSetting(tacticsDescription);
}
