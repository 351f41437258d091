/*
 * Answers for user data, the name change log and the notification switches out of the caller's own
 * store, except that user data may also be another coach's.
 */
namespace Server.User;

static class UserCalls
{
    sealed record Wanted(int UserId);
    sealed record SwitchRequest(Notifications ColumnNameList);

    [Answers("/api/user/get_user_data")]
    static object Data(Call call, Wanted? wanted)
    {
        // No body, an id of 0 and the caller's own id all mean the caller, so wanted can't be null
        // in the other branch.
        var isOwn = wanted is null or { UserId: 0 } || wanted.UserId == call.UserId;
        return new { userData = isOwn ? call.User : call.Coach(wanted!.UserId).User };
    }

    [Answers("/api/profile/get_user_name_change_data_list")]
    static object NameChanges(Call call) => new { userNameChangeLogList = call.Player.Get<NameChanges>().Log };

    [Answers("/api/user_config/get_user_config")]
    static object Switches(Call call) => call.Player.Get<Notifications>();

    [Answers("/api/user_config/update_user_config", Changes = true)]
    static object SetSwitches(Call call, SwitchRequest asked)
    {
        // Hands over the request's object whole; nothing here merges it with the switches held
        // before.
        call.Player.Put(asked.ColumnNameList);
        return new { success = true, message = "" };
    }
}
