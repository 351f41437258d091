/*
 * Posts the login to the game server and, once it succeeds, tells the listeners that somebody
 * plays. The work is split between two classes of the same name: the one in Zephan.GameLib.Login
 * sends the request, the one in Zephan.Login holds the listeners. LoginInfo stores nothing itself;
 * it reads NubboUserInfo at each access.
 */
using Zephan.Http;

namespace Zephan.GameLib.Login
{
    public static class LoginAPI
    {
        public static INubboAPI<LoginReq, LoginRes> Login(LoginReq req, Action<LoginRes> onSucceeded,
            Action<NubboResError, LoginRes?>? onLogicalError, Action? onCancel) =>
            NubboDataAPI.Post<LoginReq, LoginRes>(NubboDataAPI.GetURL("/api/login"), req, answer =>
            {
                onSucceeded(answer!);
                // Runs after onSucceeded, so that listeners find the user and session that
                // GameLibLoginSequence stores there. The full name is needed, as LoginAPI alone
                // would mean the enclosing class.
                Zephan.Login.LoginAPI.OnLoggedInAction();
            }, onLogicalError, onCancel);
    }
}

namespace Zephan.Login
{
    /// <summary>Tells whoever wants to know that somebody plays now.</summary>
    public static class LoginAPI
    {
        public static ref Action? OnLoggedIn => ref RunningGame.Keeps<Action?>();

        public static void OnLoggedInAction() => OnLoggedIn?.Invoke();
    }

    /// <summary>Who plays, as the parts of the framework ask for it.</summary>
    public sealed class LoginInfo : RootSingleton<LoginInfo>
    {
        public string? Uuid { get => NubboUserInfo.UUID; set => NubboUserInfo.UUID = value; }
        public bool HasSessionId => NubboUserInfo.HasSessionId;
        public string? SessionId => NubboUserInfo.SessionId;
        public uint UserId => NubboUserInfo.UserId;
        public EUserStatus UserStatus => NubboUserInfo.UserStatus;
        public bool IsNewUser => NubboUserInfo.IsNewUser;
        public bool IsLoggedInUser => NubboUserInfo.IsLoggedInUser;
        public bool IsBannedUser => NubboUserInfo.IsBannedUser;
        [Spare] public bool IsMigratedByOtherGadget => NubboUserInfo.IsMigratedToOtherGadget;
        public BanType BanType => NubboUserInfo.BanType;
    }
}
