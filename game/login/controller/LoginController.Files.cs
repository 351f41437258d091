using System.Collections;
using Duzoru.Config.Login;

namespace Duzoru.Controller.Login;

// The pictures of the first screens. What lies on this machine already takes no time.
public sealed partial class LoginController
{
    IEnumerator FetchPictures()
    {
        var tips = Model.GetTipsMstModelList();
        var members = Model.GetQiraMemberMstModelList();
        BeginPhase(LoginConstConfig.ProgressMsgDownloadAssetBundle, tips.Count + members.Count + 5);
        foreach (var tip in tips) yield return Load((done, failed) => Model.AsyncGetTipsSprite(tip, done, failed));
        ShowLoadingTips();
        foreach (var member in members) yield return Load((done, failed) => Model.AsyncGetQiraMemberSSprite(member, done, failed));
        yield return LoadGuides();
        yield return Load(Model.AsyncGetBackgroundSprite);
    }
}
