/*
 * Fetches tips, member pictures, guides and the background in one phase of the gauge, as the last
 * loading before the resource files when no separate data download is due.
 */
using System.Collections;
using Duzoru.Config.Login;
using Duzoru.Model.QiraMember;

namespace Duzoru.Controller.Login;

// The pictures of the first screens. What lies on this machine already takes no time.
public sealed partial class LoginController
{
    IEnumerator FetchPictures()
    {
        var tips = Model.GetTipsMstModelList();
        List<QiraMemberMstModel> members = [];
        yield return AsyncLoadRoutine<List<QiraMemberMstModel>>(Model.GetQiraMemberMstModelList, came => members = came);
        // The whole total is set before the first step: 3 tips, 4 members and 6 cards make 3 + 4 +
        // 6 + 5 = 18.
        BeginPhase(LoginConstConfig.ProgressMsgDownloadAssetBundle, tips.Count + members.Count + Model.GetCardModelList().Count + 5);
        foreach (var tip in tips) yield return AsyncLoadRoutineWithParam(Model.AsyncGetTipsSprite, tip, Advance);
        // Only now, since the tips' own pictures have to be there first.
        ShowLoadingTips();
        foreach (var member in members) yield return AsyncLoadRoutineWithParam(Model.AsyncGetQiraMemberSSprite, member, Advance);
        yield return LoadGuides();
        yield return Load(Model.AsyncGetBackgroundSprite);
    }
}
