using Duzoru.Config;
using Duzoru.Model.User;
using Engine;
using LumoCommon.Util;
using Zephan;
using Zephan.Http;
using Zephan.NativeInterfaces;

namespace Duzoru.Model.Login;

/// <summary>What lies behind the title: the login, and all that is loaded after it.</summary>
public sealed partial class LoginModel : RootSingleton<LoginModel>
{
    Action? onLoadComplete;
    UserModel? userModel;

    public bool IsAppStartup { get; set; } = true;

    /// <summary>A scene that was started without a login: the title logs in by itself and leads there.</summary>
    public string? TestOtherSceneName;

    public bool LoggedIn => NubboUserInfo.HasSessionId;
    public int GameStatus => userModel?.GameStatus ?? 0;
    public int PlayerId => UserModelRepository.Instance.GetOwn()?.PlayerId ?? 0;

    public void InitializeAppData()
    {
        UserAgent.ProductName = NativeUtilitiesPluginInterface.GetApplicationPackageName();
        UserAgent.BundleVersion = NativeUtilitiesPluginInterface.GetVersionName();
        World.FrameRate = AppDefine.TargetFps;
        Log.Least = PlatformUtil.IsDebugEnable() ? LogLevel.Info : LogLevel.Error;
    }

    [Spare] public void SetOnLoadCompleteAct(Action? action) => onLoadComplete = action;
    [Spare] public Action? GetOnLoadCompleteAct() => onLoadComplete;
}
