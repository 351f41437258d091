using System.Collections;
using Duzoru.Data.Guild;
using Duzoru.Data.User;
using Duzoru.Net.Http.User;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.User;

public sealed class UserModelRepository : ZephanSingleton<UserModelRepository>
{
    const string NoPlayer = "コーチのデータが存在しません。";

    /// <summary>The player, or nothing while their data aren't stored yet.</summary>
    public UserModel? GetOwn() => GetByRecord(Rdb.Instance.GetDataSync<UserDataRecord>().FirstOrDefault());

    public UserModel? GetOwnWithGuildData(bool isInvitationRequest, bool isJoinRequest, GuildUserConfigValue? guildUserConfig) =>
        WithGuildData(GetOwn(), isInvitationRequest, isJoinRequest, guildUserConfig);

    /// <summary>Anybody whose data came with an answer.</summary>
    public UserModel? GetByRecord(UserDataRecord? record) => UserModelFactory.Instance.Instantiate(record, false, false, null);

    /// <summary>Asks the server only when nothing is stored. Calls back in a later frame either way.</summary>
    public Routine GetUserDataFromCacheOrDownload(Action<UserModel> callback, Errors? onError,
        bool isBackgroundConnection = false)
    {
        return ZephanCoroutine.Process(Steps());

        IEnumerator Steps()
        {
            var user = GetOwn();
            if (user != null) yield return null;
            yield return CacheOrDownload.Need(() => user, done => UserApi.GetUserData(answer =>
            {
                // out of the answer: a full disk may have kept it from the store
                user = GetByRecord(answer?.userData);
                done();
            }, onError, isBackgroundConnection), callback, onError, NoPlayer);
        }
    }

    public IEnumerator GetOwnWithGuildDataFromCacheOrDownload(bool isInvitationRequest, bool isJoinRequest,
        GuildUserConfigValue? guildUserConfig, Action<UserModel> callback)
    {
        yield return GetUserDataFromCacheOrDownload(
            user => callback(WithGuildData(user, isInvitationRequest, isJoinRequest, guildUserConfig)!), onError: null);
    }

    static UserModel? WithGuildData(UserModel? user, bool isInvitationRequest, bool isJoinRequest, GuildUserConfigValue? guildUserConfig)
    {
        if (user != null)
        {
            user.IsInvitationRequest = isInvitationRequest;
            user.IsJoinRequest = isJoinRequest;
            user.GuildUserConfigRecord = guildUserConfig;
        }
        return user;
    }
}
