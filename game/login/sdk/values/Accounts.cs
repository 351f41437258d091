using System.Text.Json.Nodes;

namespace HarkinGameLib;

/// <summary>The player's number at the SDK's service.</summary>
public sealed class Xuid(JsonObject data) : PluginObjectBase(data)
{
    public string getXuid() => optString("x_uid");
}

public sealed class AgeVerification(JsonObject data) : PluginObjectBase(data)
{
    public const int AGE_GROUP_UNSUBMITTED = 0, AGE_GROUP_MINOR_JUNIOR = 1, AGE_GROUP_MINOR_SENIOR = 2, AGE_GROUP_ADULT = 3;

    public int getGroup() => readAsInt("age_group");
}

/// <summary>The account that a transfer code leads to.</summary>
public class MigrationVerifyResult(JsonObject data) : PluginObjectBase(data)
{
    public Balance balance { get; } = new(data);
}

public sealed class MigrationCodeVerifyResult(JsonObject data) : MigrationVerifyResult(data);

/// <summary>A failure in words.</summary>
public sealed partial class PaymentError(JsonObject data) : PluginObjectBase(data)
{
    public enum ErrorLevelType { Info = 0, Warning = 1, Error = 2 }
    public enum ErrorLocationType { Client = 0, Server = 1 }

    [Spare] public ErrorLocationType ErrorLocation => (ErrorLocationType)readAsInt("error_location");
    public int ErrorCode => readAsInt("error_code");

    /// <summary>For the player: only what they can do something about is told in full.</summary>
    public string ErrorMessage => (ErrorLevelType)readAsInt("error_level") switch
    {
        ErrorLevelType.Warning => Zephan.GameLib.GameLibErrorTable.Find(ErrorCode)?.PlayerText ?? optString("error_message"),
        ErrorLevelType.Error => FormattableString.Invariant($"システムに内部エラーが発生しました。エラーコード:{ErrorCode}"),
        _ => optString("error_message"),
    };
}
