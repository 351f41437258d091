using System.Collections;
using Duzoru.Config.Login;
using Duzoru.Core.Login;
using Duzoru.Model.QiraMember;
using Engine;
using LumoCommon.Manager.ResourceFile;

namespace Duzoru.Controller.Login;

// The pictures of the first screens, and the loose files. What lies on this machine already takes no time.
public sealed partial class LoginController
{
    const int FirstMember = 19, FirstEmotion = 1;

    IEnumerator FetchPictures()
    {
        var tips = Model.GetTipsMstModelList();
        var members = QiraMemberMstModelRepository.Instance.GetWithoutGraduated().DistinctBy(static member => member.AssetBundleName).ToList();
        BeginPhase(LoginConstConfig.ProgressMsgDownloadAssetBundle, tips.Count + members.Count + 5);
        foreach (var tip in tips) yield return Load((done, failed) => Model.AsyncGetTipsSprite(tip, done, failed));
        ShowLoadingTips();
        foreach (var member in members) yield return Load((done, failed) => Model.AsyncGetQiraMemberSSprite(member, done, failed));
        yield return Load(static (done, failed) => Model.AsyncGetQiraMemberEmotionSprite(FirstMember, FirstEmotion, done, failed));
        yield return Load(static (done, failed) => Model.AsyncGetQiraMemberEmotionMask(FirstMember, FirstEmotion, done, failed));
        yield return Load(static (done, failed) => Model.AsyncGetNaviCharacterEmotionSprite(FirstEmotion, done, failed));
        yield return Load(static (done, failed) => Model.AsyncGetNaviCharacterEmotionMask(FirstEmotion, done, failed));
        yield return Load(Model.AsyncGetBackgroundSprite);
    }

    /// <summary>Checks again after each download, until nothing is left.</summary>
    IEnumerator ResourceFileDownload()
    {
        var files = ResourceFileMstModelRepository.Instance.GetByType(ResourceFileType.Login);
        for (var complete = false; !complete;)
        {
            List<ResourceFileMstModel> missing = [];
            BeginPhase(LoginConstConfig.ProgressMsgCheckResourceFile, files.Count);
            yield return Model.AsyncCheckResourceFile(files, done => LoadingGaugeValue = done, remaining => missing = remaining, () => complete = true);
            if (missing.Count == 0) continue;
            BeginPhase(LoginConstConfig.ProgressMsgDownloadResourceFile, missing.Count);
            yield return LoadingStep.Insist((done, failed) => Model.AsyncGetResourceFile(missing, value => LoadingGaugeValue = value, done, failed));
        }
    }
}
