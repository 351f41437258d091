namespace Zephan.Http;

public enum EUserStatus { NewUserStatus = 100, NormalUserStatus = 200, BannedUserStatus = 300, UnknownUserStatus = 999 }

public enum BanType { None = 0, CannotLogin = 1, All = 255 }

/// <summary>Who is playing, for the whole process: every request takes its identity from here.</summary>
public static class NubboUserInfo
{
    public static ref string? UUID => ref RunningGame.Keeps<string?>();
    public static ref uint UserId => ref RunningGame.Keeps<uint>();
    public static ref string? SessionId => ref RunningGame.Keeps<string?>();

    /// <summary>The server hands out a new one with every answer.</summary>
    public static ref string? ActionToken => ref RunningGame.Keeps<string?>();

    public static ref EUserStatus UserStatus => ref RunningGame.Keeps<EUserStatus>();
    public static ref BanType BanType => ref RunningGame.Keeps<BanType>();
    public static ref bool IsMigratedToOtherGadget => ref RunningGame.Keeps<bool>();

    public static bool HasUUID => !string.IsNullOrEmpty(UUID);
    public static bool HasSessionId => !string.IsNullOrEmpty(SessionId);
    [Spare] public static bool HasUserId => UserId != 0;
    public static bool IsNewUser => UserStatus == EUserStatus.NewUserStatus;
    public static bool IsLoggedInUser => UserStatus == EUserStatus.NormalUserStatus;
    public static bool IsBannedUser => UserStatus == EUserStatus.BannedUserStatus;

    /// <summary>Forgets the player. The action token stays: it belongs to the line, not to the player.</summary>
    public static void Reset()
    {
        UUID = null;
        UserId = 0;
        SessionId = null;
        UserStatus = 0;
        BanType = 0;
        IsMigratedToOtherGadget = false;
    }
}
