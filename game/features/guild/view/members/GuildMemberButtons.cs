/*
 * Turns taps in the member list into calls on the matching event handler. The buttons for removal,
 * the sub-master's office and the handover of the master's office need a target, which
 * SetCondition stores before the tap. Those for leaving, breaking up and changing the view carry
 * no data.
 */
using Duzoru.EventHandler.Guild;
using Duzoru.View.Common;

namespace Duzoru.View.Guild;

public sealed class GuildMemberListRemoveButton : BaseButton<IGuildMemberRemoveEventHandler>
{
    int guildDataId, removeUserId;

    /// <summary>
    /// Both ids are plain integers, so the compiler won't notice if they are swapped: the guild
    /// comes first, then the member to remove.
    /// </summary>
    public void SetCondition(int guildDataId, int removeUserId) => (this.guildDataId, this.removeUserId) = (guildDataId, removeUserId);
    public override void Execute(IGuildMemberRemoveEventHandler controller) => controller.OnClickRemove(guildDataId, removeUserId);
}

public sealed class GuildMemberListWithdrawalButton : BaseButton<IGuildMemberWithdrawalEventHandler>
{
    public override void Execute(IGuildMemberWithdrawalEventHandler controller) => controller.OnClickWithdrawal();
}

public sealed class GuildBreakUpButton : BaseButton<IGuildBreakUpEventHandler>
{
    public override void Execute(IGuildBreakUpEventHandler controller) => controller.OnClickBreakUp();
}

public sealed class GuildSubMasterSettingButton : BaseButton<IGuildSubMasterSettingEventHandler>
{
    int settingUserId;
    /// <summary>
    /// Passed on unchanged with the user's id. Until SetCondition runs it is false and the id is 0.
    /// </summary>
    bool isSetting;

    public void SetCondition(int settingUserId, bool isSetting) => (this.settingUserId, this.isSetting) = (settingUserId, isSetting);
    public override void Execute(IGuildSubMasterSettingEventHandler controller) =>
        controller.OnClickSubMasterSetting(settingUserId, isSetting);
}

public sealed class GuildMasterMigrationButton : BaseButton<IGuildMasterMigrationEventHandler>
{
    int migratedUserId;

    /// <summary>
    /// A button that is used again for another member needs a new call, as the former id stays
    /// until it is overwritten.
    /// </summary>
    public void SetCondition(int migratedUserId) => this.migratedUserId = migratedUserId;
    public override void Execute(IGuildMasterMigrationEventHandler controller) => controller.OnClickMasterMigration(migratedUserId);
}

public sealed class MemberListViewChangeButton : BaseButton<IMemberListViewChangeEventHandler>
{
    public override void Execute(IMemberListViewChangeEventHandler controller) => controller.OnClickViewChange();
}
