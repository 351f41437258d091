using Duzoru.EventHandler.OptionSetting;
using Duzoru.Util;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Data.Error;
using LumoCommon.Manager.ResourceFile;

namespace Duzoru.Controller.Login;

// Throws away what this device has fetched or been told. The account always stays.
public sealed partial class LoginController : IOptionSettingEventHandler
{
    const string AskClearCache = "ダウンロードしたデータと設定を消します。\nよろしいですか？\n（コーチのデータは消えません）";

    public void OnClearCache() => OnShowConfirmPopup(AskClearCache, () =>
    {
        LocalCaches.Clear();
        ToTitle();
    }, null, null);

    /// <summary>The loose files too: for a change to another server, whose files may all differ.</summary>
    public void ClearAllCache()
    {
        LocalCaches.Clear();
        try { Directory.Delete(ResourceFileManager.Instance.LocalPathBase, recursive: true); }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException) { Log.Info(problem.Message); }
    }

    public void OnResetAll() => World.Preferences.DeleteAll();

    /// <summary>Records that couldn't be read in the last run can't be in this one either: everything is fetched again.</summary>
    void ClearAwayDamage()
    {
        if (Kvs.Instance.GetDataSync<AppSQLiteExceptionValue>()?.uncheckedSQLiteExceptionOccured != true) return;
        ClearDataCache();
        Kvs.Instance.SetData(new AppSQLiteExceptionValue());
    }

    void ClearDataCache()
    {
        OnResetAll();
        Rdb.Instance.DeleteAllLocalDBFile();
    }
}
