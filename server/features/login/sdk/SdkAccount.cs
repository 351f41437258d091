using Zephan.GameLib;

namespace Server.Login;

/// What the maker's SDK knows of a player: whose device it is, and the coins.
sealed class SdkAccount
{
    public int Xuid { get; set; }
    public string Device { get; set; } = "";

    /// Signs the device's requests to the game.
    public string Key { get; set; } = "";

    public int BoughtGems { get; set; }
    public int FreeGems { get; set; } = 300;

    /// The account of a caller that may be unknown still.
    public static SdkAccount Of(Call call) => call.World.Shared<SdkAccounts>().ByUuid.GetValueOrDefault(call.Uuid ?? "")
        ?? throw new Refusal((int)GameLibCommonError.COMMON_NOT_EXIST_USER, "Nobody is known by this uuid");
}

sealed class SdkAccounts
{
    public int LastXuid { get; set; } = 70000;
    public Dictionary<string, SdkAccount> ByUuid { get; set; } = [];
}
