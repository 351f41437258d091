/*
 * Fetches the pictures for Sequence() in three phases, each with its own text and a gauge that
 * starts anew: members with guides, then tips, then the background.
 */
using System.Collections;
using Duzoru.Config.Login;
using Duzoru.Model.QiraMember;

namespace Duzoru.Controller.DataDownload;

public sealed partial class DataDownloadController
{
    IEnumerator FetchPictures()
    {
        List<QiraMemberMstModel> members = [];
        yield return AsyncLoadRoutine<List<QiraMemberMstModel>>(Model.GetQiraMemberMstModelList, came => members = came);
        // The 4 beyond the members belong to LoadGuides, the one other step of this phase: 20
        // members make a total of 24.
        BeginPhase(LoginConstConfig.ProgressMsgDownloadMemberImage, members.Count + 4);
        foreach (var member in members) yield return AsyncLoadRoutineWithParam(Model.AsyncGetQiraMemberSSprite, member, Advance);
        yield return LoadGuides();

        var tips = Model.GetTipsMstModelList();
        BeginPhase(LoginConstConfig.ProgressMsgDownloadTipsImage, tips.Count);
        foreach (var tip in tips) yield return AsyncLoadRoutineWithParam(Model.AsyncGetTipsSprite, tip, Advance);

        BeginPhase(LoginConstConfig.ProgressMsgDownloadBackgroundImage, 1);
        yield return Load(Model.AsyncGetBackgroundSprite);
    }
}
