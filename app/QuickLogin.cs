using System.Collections;
using Duzoru.Config;
using Duzoru.Model.User;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Config;
using Duzoru.Net.Http.Mst;
using Engine;
using Zephan.Http;

namespace App;

/// <summary>Lets the player in without a title screen, with all that a scene may ask for: masters, rules and the player's data.</summary>
static class QuickLogin
{
    sealed class Answer : AppResBase
    {
        public string? sessionId { get; set; }
        public int userId { get; set; }
    }

    public static IEnumerator Steps(World world)
    {
        NubboUserInfo.UUID = world.Preferences.GetText("device", Guid.NewGuid().ToString("N"));
        world.Preferences.Set("device", NubboUserInfo.UUID);

        yield return AppMsgPackDataApi.Post<Answer>("/api/login", static answer =>
            (NubboUserInfo.SessionId, NubboUserInfo.UserId, NubboUserInfo.UserStatus) = (answer!.sessionId, (uint)answer.userId, EUserStatus.NormalUserStatus), Fail);
        yield return MstUpdate.Run(static () => { }, Fail);
        yield return ConfigApi.GetConfig(LoadedConfig.SetLoadedConfig, Fail);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(static _ => { }, Fail);
    }

    static void Fail(IEnumerable<NubboResError> errors) => Log.Error($"The login failed: {errors.FirstOrDefault()}");
}
