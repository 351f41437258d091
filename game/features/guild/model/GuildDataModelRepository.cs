using System.Collections;
using Duzoru.Data.Guild;
using Duzoru.Model.User;
using Duzoru.Net.Http.Guild;
using LumoCommon.Core.Local;
using Zephan;
using Zephan.Http;

namespace Duzoru.Model.Guild;

public sealed class GuildDataModelRepository : ZephanSingleton<GuildDataModelRepository>
{
    /// <summary>The player's guild as it was told last, and when that was.</summary>
    public (GuildDataModel? Guild, DateTime Since) GetOwnFromCache() => Kvs.Instance.GetDataSync<OwnGuildDataValue>() is { } kept
        ? (GuildDataModelFactory.Instance.Create(kept.guildData, kept.guildOwnData), kept.cachedTime)
        : (null, DateTime.MinValue);

    /// <summary>Asks the server for the player's guild; the player comes with it.</summary>
    public IEnumerator GetGuildDataModel(Action<GuildDataModel?> callback, Action<UserModel>? userCallback, Action<IEnumerable<NubboResError>>? onError,
        bool isSetKvs, bool isBackgroundConnection)
    {
        GuildDataRes? answer = null;
        yield return GuildApi.GetGuildData(res => answer = res, onError, isSetKvs, isBackgroundConnection);
        if (answer == null) yield break;

        UserModel? player = null;
        yield return UserModelRepository.Instance.GetOwnWithGuildDataFromCacheOrDownload(answer.guildOwnData?.isInvitationRequest == true,
            answer.guildOwnData?.isJoinRequest == true, answer.myGuildUserConfigData, user => player = user);
        callback(GuildDataModelFactory.Instance.Create(answer.guildData, answer.guildOwnData));
        if (player != null) userCallback?.Invoke(player);
    }
}
