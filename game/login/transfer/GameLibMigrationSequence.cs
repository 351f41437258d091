using HarkinGameLib;
using Zephan.GameLib.Login;
using Zephan.Http;

namespace Zephan.GameLib.Migration;

/// <summary>Hears how a take-over goes. One of the failures or the success ends it.</summary>
public interface IGameLibMigrationEventHandler
{
    /// <param name="result">The account that would come here.</param>
    /// <param name="confirmed">Goes on; who doesn't call it has changed their mind.</param>
    void OnConfirmRequired(MigrationCodeVerifyResult result, Action confirmed);

    void OnVerifyFailure(int errorCode, string errorDescription);
    void OnGameLibServerMaintenance();
    void OnMigrationFailure(int errorCode, string errorDescription);
    void OnMigrationSuccess();
}

/// <summary>Takes over an account from another device, by its code and password.</summary>
public sealed class GameLibMigrationSequence(string migrationCode, string password, IGameLibMigrationEventHandler handler)
{
    public string migrationCode { get; set; } = migrationCode;
    public string password { get; set; } = password;

    /// <param name="retryLeft">How often a device whose own account has moved away may forget that one and try again.</param>
    public void Execute(int retryLeft)
    {
        Initializer.Initialize();
        void Confirm(MigrationCodeVerifyResult result) => handler.OnConfirmRequired(result, () => Migrate(result));
        Payment.verifyMigrationCode(migrationCode, password, Confirm, (code, description) =>
        {
            var hasMovedAway = code == (int)GameLibCommonError.COMMON_MIGRATED_DEVICE;
            if (hasMovedAway) GameLibLoginSequence.ResetAuthorization();
            if (hasMovedAway && retryLeft > 0) Execute(retryLeft - 1);
            else if (IsMaintenance(code)) handler.OnGameLibServerMaintenance();
            else handler.OnVerifyFailure(code, description);
        });
    }

    void Migrate(MigrationCodeVerifyResult result) => Payment.requestMigration(result, () =>
    {
        // the session was the former account's
        NubboUserInfo.UUID = Payment.getUUID();
        NubboUserInfo.SessionId = null;
        handler.OnMigrationSuccess();
    }, (code, description) =>
    {
        if (IsMaintenance(code)) handler.OnGameLibServerMaintenance();
        else handler.OnMigrationFailure(code, description);
    });

    static bool IsMaintenance(int code) => code == (int)GameLibCommonError.COMMON_PAYMENT_UNDER_MAINTENANCE;
}
