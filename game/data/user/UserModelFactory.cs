/*
 * Builds a UserModel from three sources: the coach's row, the user settings in the key-value
 * store, and the level-up master row with the same level.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.User;

/// <summary>Puts a coach's row together with the game's settings and what their level allows.</summary>
public sealed class UserModelFactory : ZephanSingleton<UserModelFactory>
{
    public UserModel? Instantiate(
        UserDataRecord? record, bool isInvitationRequest = false, bool isJoinRequest = false, GuildUserConfigValue? guildUserConfig = null)
    {
        // No row gives no model, so a caller can pass the first row of an empty table straight in.
        if (record == null) return null;
        // When no master row has this level, FirstOrDefault yields the default and the model is
        // built all the same.
        var level = Rdb.Instance.GetDataSync<UserLevelupMstRecord>(row => row.level == record.level).FirstOrDefault();
        return new UserModel(record, Kvs.Instance.GetDataSync<UserConfigValue>(), level)
        {
            IsInvitationRequest = isInvitationRequest,
            IsJoinRequest = isJoinRequest,
            GuildUserConfigRecord = guildUserConfig,
        };
    }
}
