/*
 * Manages the player's account: authorizing the device, moving an account to it, and registering
 * age. The state is the identity on GameLibDevice, an immutable record that is replaced whole;
 * requests that change it do so only in their success action, before the caller's own, so a
 * failure leaves the old identity in force. resetAuthorization and renewAuthorization replace it
 * at once and leave the device unauthorized until authorize succeeds. The application id is kept
 * by RunningGame, and initialize has to set it before authorize sends it.
 */
using System.Text.Json.Nodes;
using Zephan;
using Zephan.GameLib;

namespace HarkinGameLib;

// Who the player is.
public partial class PaymentImpl
{
    static GameLibDevice Device => GameLibDevice.Instance;

    /// <summary>
    /// A reference to a string that RunningGame keeps, so assigning to this property writes there.
    /// The start value is empty, not null.
    /// </summary>
    static ref string appId => ref RunningGame.Keeps(static () => "");

    /// <summary>
    /// Sets two values in one assignment: the id stays with the running game, the secret goes to
    /// the device.
    /// </summary>
    public void initialize(string applicationId, string applicationSecret, Dictionary<string, string> config) =>
        (appId, Device.Secret) = (applicationId, applicationSecret);

    public string getAppId() => appId;

    /// <summary>Empty until the device was authorised for the first time.</summary>
    public string getUUID() => Device.Identity.Uuid;

    public bool isAuthorized() => Device.Identity.IsAuthorized;
    /// <summary>
    /// Data stored on machine A and read on machine B give true. If either name is empty nothing
    /// can be told, and the answer is false.
    /// </summary>
    public bool isDeviceChanged() => Device.Identity.IsRestored;
    public bool isDeviceCompromised() => false;
    public string sign(string data) => Device.Sign(data);

    /// <summary>Forgets the account, for good unless the player has a transfer code for it.</summary>
    public void resetAuthorization() => Device.Identity = new GameLibIdentity { BeginsAnew = true };

    /// <summary>For an account whose signatures are refused: it keeps its identity and signs with new keys.</summary>
    public void renewAuthorization() =>
        Device.Identity = Device.Identity with { Key = GameLibIdentity.NewKey(), IsAuthorized = false };

    public void authorize(string payload, Action onSuccess, Action<int, string> onFailure)
    {
        // The key goes along because the service needs it to check this device's signatures.
        // beginsAnew tells a player who gave up her account from a device that lost its data.
        var introduction = new JsonObject
        {
            ["payload"] = payload,
            ["appId"] = appId,
            ["key"] = Device.Identity.Key,
            ["beginsAnew"] = Device.Identity.BeginsAnew,
        };
        Call("authorize", introduction, answer =>
        {
            // Starts from the identity as it is when the answer comes, not as it was when the
            // request left. The answer must have a uuid. Clearing BeginsAnew keeps the next
            // authorize from asking for a new account again.
            Device.Identity = Device.Identity with { Uuid = answer["uuid"]!.ToString(), IsAuthorized = true, BeginsAnew = false };
            // An answer without a notice clears the earlier one.
            Device.Notice = answer["notice"]?.ToString();
            onSuccess();
        }, onFailure);
    }

    public void queryXuid(Action<Xuid> onSuccess, Action<int, string> onFailure) =>
        queryXUserIdWithRetry(onSuccess, onFailure, 0);

    public void queryXUserIdWithRetry(Action<Xuid> onSuccess, Action<int, string> onFailure, int retryCount) =>
        Call("queryXuid", null, answer => onSuccess(new(answer)), (code, description) =>
        {
            // Only a network error is tried again, at once and with one attempt fewer. From 2 the
            // counts run 2, 1, 0, which makes three requests; the last failure reaches the caller.
            // Other errors are reported straight away.
            if (retryCount > 0 && code == (int)GameLibCommonError.COMMON_NETWORK_ERROR)
                queryXUserIdWithRetry(onSuccess, onFailure, retryCount - 1);
            else onFailure(code, description);
        });

    public void registerXuId(string xuid, Action onSuccess, Action<int, string> onFailure) =>
        Call("registerXuId", new() { ["x_uid"] = xuid }, _ => onSuccess(), onFailure);

    /// <summary>This device takes the place of the one that its data come from.</summary>
    public void updateUserToken(Action onSuccess, Action<int, string> onFailure)
    {
        // Only the UUID is carried over. Device id, key and machine are made afresh, and the
        // identity counts as unauthorized.
        var restored = new GameLibIdentity { Uuid = Device.Identity.Uuid };
        // The new identity waits in a local variable until the service accepts it. If it were
        // stored earlier, a failure would leave the device with an id and key that the service
        // doesn't know.
        Call("updateUserToken", new() { ["newDevice"] = restored.Device, ["key"] = restored.Key }, _ =>
        {
            // The machine in it is this one, so isDeviceChanged turns false.
            Device.Identity = restored;
            onSuccess();
        }, onFailure);
    }

    /// <summary>The code stays the same until it is renewed.</summary>
    public void requestMigrationCode(int renew, Action<string> onSuccess, Action<int, string> onFailure) =>
        Call("requestMigrationCode", new() { ["renew"] = renew }, answer =>
        {
            // Set before onSuccess, which can rely on it. A missing has_password counts as no
            // password.
            Device.HasTransferPassword = (bool?)answer["has_password"] ?? false;
            onSuccess(answer["migration_code"]!.ToString());
        }, onFailure);

    public void registerMigrationPassword(string password, Action onSuccess, Action<int, string> onFailure) =>
        Call("registerMigrationPassword", new() { ["password"] = password }, _ => onSuccess(), onFailure);

    public void verifyMigrationCode(string code, string password, Action<MigrationCodeVerifyResult> onSuccess,
        Action<int, string> onFailure) =>
        Call("verifyMigrationCode", new() { ["code"] = code, ["password"] = password },
            answer => onSuccess(new(answer)), onFailure);

    /// <summary>A desktop is signed in to no store.</summary>
    public string[] getGoogleAccountNames() => [];

    /// <summary>A name of the player's choice in place of the transfer code.</summary>
    public void registerMigrationUserAccount(string account, string password, Action onSuccess, Action<int, string> onFailure) =>
        Call("registerMigrationUserAccount", new() { ["account"] = account, ["password"] = password }, _ => onSuccess(), onFailure);

    public void verifyMigrationUserAccount(
        string account, string password, Action<MigrationVerifyResult> onSuccess, Action<int, string> onFailure) =>
        Call("verifyMigrationUserAccount", new() { ["account"] = account, ["password"] = password },
            answer => onSuccess(new(answer)), onFailure);

    /// <summary>From the success on, this device plays the account that was verified.</summary>
    public void requestMigration(MigrationVerifyResult result, Action onSuccess, Action<int, string> onFailure) =>
        Call("requestMigration", new() { ["token"] = result.Data["migration_token"]?.ToString(), ["key"] = Device.Identity.Key }, answer =>
        {
            // The service got this device's key with the request, so the key stays and the device
            // counts as authorized without another authorize.
            Device.Identity = Device.Identity with { Uuid = answer["uuid"]!.ToString(), IsAuthorized = true };
            onSuccess();
        }, onFailure);

    public void registerAge(bool isMinor, string birthDay, Action onSuccess, Action<int, string> onFailure) =>
        Call("registerAge", new() { ["isMinor"] = isMinor, ["birthday"] = birthDay }, _ => onSuccess(), onFailure);

    public void verifyAge(Action<AgeVerification> onSuccess, Action<int, string> onFailure) =>
        Call("verifyAge", null, answer => onSuccess(new(answer)), onFailure);

    /// <summary>
    /// Builds the error on the device, without a request, and returns it directly.
    /// </summary>
    public PaymentError getError(int errorCode)
    {
        var known = GameLibErrorTable.Find(errorCode);
        // An error with a text for the player is a warning; one without, or one missing from the
        // table, is an error.
        var level = known?.PlayerText != null ? PaymentError.ErrorLevelType.Warning : PaymentError.ErrorLevelType.Error;
        return new(new()
        {
            ["error_code"] = errorCode,
            ["error_message"] = known?.Reason ?? "",
            ["error_level"] = (int)level,
            ["error_location"] = (int)PaymentError.ErrorLocationType.Client,
        });
    }
}
