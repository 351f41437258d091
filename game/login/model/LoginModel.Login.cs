using System.Collections;
using Duzoru.Core.Login;
using Duzoru.Net.Common;
using Duzoru.Net.Http.Maintenance;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Login;

public sealed partial class LoginModel
{
    /// <summary>Logs in with nothing left of whoever played before.</summary>
    /// <param name="isAccountReset">Also forgets what other logins leave, such as volumes and the order of lists.</param>
    /// <param name="failureAction">Called in place of the others when the account plays on another device now.</param>
    public IEnumerator AsyncLogin(bool isAccountReset, Action onSuccess, Action<Exception> onError, Action? failureAction)
    {
        DeleteLocalData(isAccountReset);
        yield return null;
        var operation = new LoginOperation(failureAction);
        yield return Carry(operation);
        if (operation.GetIsGameLibMigrationError()) Log.Warning("データ引き継ぎ初期化ユーザのためログイン処理中断");
        else if (operation.Error is { } error) onError(error);
        else onSuccess();
    }

    /// <summary>Waits for a login's end. Whatever that is, the player gets the screen back.</summary>
    public IEnumerator Carry(LoginOperation operation)
    {
        try
        {
            Busy.Begin(operation);
            yield return CheckUrgentMaintenance();
            DefaultOperationScheduler.Enqueue(operation);
            yield return Wait.Until(() => operation.IsDone);
        }
        finally
        {
            operation.Cancel();
            Busy.End(operation);
        }
    }

    /// <summary>A server in maintenance sends the player back to the title; then this never ends.</summary>
    IEnumerator CheckUrgentMaintenance()
    {
        var answered = false;
        MaintenanceApi.IsMaintenance(_ => answered = true, _ => answered = true);
        yield return Wait.Until(() => answered);
    }

    public void DeleteLocalData(bool isAccountReset)
    {
        userModel = null;
        foreach (var type in GetLocalUserRecordTypes(isAccountReset)) Rdb.Instance.DeleteAll(type, isCacheClearAll: true);
        foreach (var type in GetLocalStoredValueTypes(isAccountReset)) Kvs.Instance.Delete(type);
    }
}
