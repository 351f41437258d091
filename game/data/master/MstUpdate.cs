using System.Collections;
using Duzoru.Config;

namespace Duzoru.Net.Http.Mst;

/// <summary>Brings all master tables up to date.</summary>
public static class MstUpdate
{
    /// <summary>
    /// Nobody may enter with a table missing: one that fails fails the whole. Another try fetches only what is still old.
    /// </summary>
    public static IEnumerator Run(Action onSuccess, Errors onError)
    {
        MstVersionRes? versions = null;
        yield return MstVersionApi.CheckMstVersion(answer => versions = answer, onError);
        if (versions == null) yield break;

        AppConfig.AddApiRequestHeader(AppConfig.ApiRequestHeaderKeyForResuorceMst, versions.lastCreatedTime!);
        var download = new MstApi();
        download.onFinishGetAllMst = () =>
        {
            if (download.IsComplete) onSuccess();
            // without errors the player was sent to the title, and this login is over
            else if (download.Errors.Count > 0) onError(download.Errors);
        };
        foreach (var table in versions.mstVersionSummaryList ?? []) download.GetMstList(table.mstTableId);
        yield return download.WaitForAll();
    }
}
