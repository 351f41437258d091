/*
 * Passes taps about a guild's members and offices, such as a removal or a change of master, from
 * the views to the screen that implements the interface. Nothing is returned, so the call itself
 * doesn't tell whether the change was made.
 */
namespace Duzoru.EventHandler.Guild;

public interface IGuildMemberRemoveEventHandler
{
    void OnClickRemove(int guildDataId, int removeUserId);
}

public interface IGuildMemberWithdrawalEventHandler
{
    void OnClickWithdrawal();
}

public interface IGuildSubMasterSettingEventHandler
{
    void OnClickSubMasterSetting(int settingUserId, bool isSetting);
}

public interface IGuildMasterMigrationEventHandler
{
    void OnClickMasterMigration(int migratedUserId);
}

public interface IGuildBreakUpEventHandler
{
    void OnClickBreakUp();
}

public interface IMemberListViewChangeEventHandler
{
    void OnClickViewChange();
}
