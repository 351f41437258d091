using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Login;
using Duzoru.Controller.Common;
using Duzoru.Core.Login;
using Duzoru.Model.Login;
using LumoCommon.Manager.ResourceFile;
using Zephan;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Login;

/// <summary>A screen that loads much while a gauge fills. Nothing of it may be missing: each step that fails offers another try.</summary>
public abstract class LoadingController : BaseController
{
    const int FirstMember = 19, FirstEmotion = 1;

    int loadingGaugeMax, loadingGaugeValue;

    protected static LoginModel Model => LoginModel.Instance;

    protected string LoadingGaugeText { get; private set; } = "";

    protected int LoadingGaugeMax
    {
        get => loadingGaugeMax;
        set
        {
            loadingGaugeMax = value;
            ShowProgress();
        }
    }

    protected int LoadingGaugeValue
    {
        get => loadingGaugeValue;
        set
        {
            loadingGaugeValue = value;
            ShowProgress();
        }
    }

    protected abstract void ShowProgress();

    protected void BeginPhase(string text, int max)
    {
        (LoadingGaugeText, loadingGaugeMax) = (text, max);
        LoadingGaugeValue = 0;
    }

    /// <summary>Large answers get more time, and the gauge runs smoothly.</summary>
    protected void BeginLoading() => Pace(TargetFpsForDataDownload, TargetTimeOutForDataDownload);

    protected void EndLoading() => Pace(TargetFps, TargetTimeOut);

    /// <summary>One step of the gauge.</summary>
    protected IEnumerator Load(Func<Action, Action, IEnumerator?> step)
    {
        yield return LoadingStep.Insist(step);
        LoadingGaugeValue++;
    }

    /// <summary>Those with whom every story begins: four steps of the gauge.</summary>
    protected IEnumerator LoadGuides()
    {
        yield return Load(static (done, failed) => Model.AsyncGetQiraMemberEmotionSprite(FirstMember, FirstEmotion, done, failed));
        yield return Load(static (done, failed) => Model.AsyncGetQiraMemberEmotionMask(FirstMember, FirstEmotion, done, failed));
        yield return Load(static (done, failed) => Model.AsyncGetNaviCharacterEmotionSprite(FirstEmotion, done, failed));
        yield return Load(static (done, failed) => Model.AsyncGetNaviCharacterEmotionMask(FirstEmotion, done, failed));
    }

    /// <summary>Brings the loose files up to date. Checks again after each download, until nothing is left.</summary>
    protected IEnumerator ResourceFileDownload()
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

    void Pace(int frames, float timeOut)
    {
        World.FrameRate = frames;
        ((ConnectionConfig)DefaultContainer.Resolve<IConnectionConfig>()).SetRequestTimeout(timeOut);
    }
}
