using Zephan;
using Zephan.GameLib;
using Zephan.GameLib.Login;

namespace Duzoru.Core.Login;

/// <summary>One login, from the SDK to the game server. It ends in every outcome, so that nobody waits for it in vain.</summary>
/// <param name="failureAction">What becomes of an account that plays on another device now.</param>
public sealed class LoginOperation(Action? failureAction) : BasicOperation
{
    bool isGameLibMigrationError;

    /// <summary>Whether it ended because the account plays on another device now.</summary>
    public bool GetIsGameLibMigrationError() => isGameLibMigrationError;

    public void SetIsGameLibMigrationError(bool isError) => isGameLibMigrationError = isError;

    public override void Prepare() => new GameLibLoginSequence(new GameLibLoginHandler(this)).Login();

    public void OnLoginSuccess()
    {
        if (IsDone) return;
        resultStatus = OperationResultStatus.Succeeded;
        KeywordFilter.Load(null, null);
    }

    /// <summary>The account plays on another device now: it would have to be fetched back.</summary>
    public void OnGameLibRestrationRequired()
    {
        if (IsDone) return;
        SetIsGameLibMigrationError(true);
        Cancel();
        failureAction?.Invoke();
    }
}
