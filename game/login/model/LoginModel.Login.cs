using System.Collections;
using Duzoru.Core.Login;
using Duzoru.Net.Http.Maintenance;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Login;

public sealed partial class LoginModel
{
    /// <summary>Logs in with nothing left of whoever played before. Whatever ends it, the player gets the screen back.</summary>
    /// <param name="isAccountReset">Also forgets what other logins leave, such as volumes and the order of lists.</param>
    /// <param name="failureAction">Called in place of the others when the account plays on another device now.</param>
    public IEnumerator AsyncLogin(bool isAccountReset, Action onSuccess, Action<Exception> onError, Action? failureAction)
    {
        var operation = new LoginOperation(failureAction);
        try
        {
            EventMask.Instance?.Show(MaskType.Api);
            DeleteLocalData(isAccountReset);
            yield return null;
            yield return CheckUrgentMaintenance();
            // the check has given the screen back
            EventMask.Instance?.Show(MaskType.Api);
            DefaultOperationScheduler.Enqueue(operation);
            yield return Wait.Until(() => operation.IsDone);
        }
        finally
        {
            operation.Cancel();
            EventMask.Instance?.Hide(MaskType.Api);
        }
        if (operation.IsGameLibMigrationError) Log.Warning("データ引き継ぎ初期化ユーザのためログイン処理中断");
        else if (operation.Error is { } error) onError(error);
        else onSuccess();
    }

    /// <summary>A server in maintenance sends the player back to the title; then this never ends.</summary>
    public IEnumerator CheckUrgentMaintenance()
    {
        var answered = false;
        MaintenanceApi.IsMaintenance(_ => answered = true, null);
        yield return Wait.Until(() => answered);
    }

    void DeleteLocalData(bool isAccountReset)
    {
        userModel = null;
        foreach (var type in GetLocalUserRecordTypes(isAccountReset)) Rdb.Instance.DeleteAll(type, isCacheClearAll: true);
        foreach (var type in GetLocalStoredValueTypes(isAccountReset)) Kvs.Instance.Delete(type);
    }
}
