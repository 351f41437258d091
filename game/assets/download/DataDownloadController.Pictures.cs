/*
 * Loads the pictures of members, guides, tips and the background in turn, as one coroutine in
 * three phases of progress.
 */
using System.Collections;
using Duzoru.Config.Login;

namespace Duzoru.Controller.DataDownload;

public sealed partial class DataDownloadController
{
    IEnumerator FetchPictures()
    {
        var members = Model.GetQiraMemberMstModelList();
        // LoadGuides runs before the next BeginPhase, so it falls into this phase too: 20 members
        // make a total of 24.
        BeginPhase(LoginConstConfig.ProgressMsgDownloadMemberImage, members.Count + 4);
        foreach (var member in members) yield return Load((done, failed) => Model.AsyncGetQiraMemberSSprite(member, done, failed));
        yield return LoadGuides();

        var tips = Model.GetTipsMstModelList();
        BeginPhase(LoginConstConfig.ProgressMsgDownloadTipsImage, tips.Count);
        foreach (var tip in tips) yield return Load((done, failed) => Model.AsyncGetTipsSprite(tip, done, failed));

        BeginPhase(LoginConstConfig.ProgressMsgDownloadBackgroundImage, 1);
        yield return Load(Model.AsyncGetBackgroundSprite);
    }
}
