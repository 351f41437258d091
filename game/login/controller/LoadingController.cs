/*
 * Gives loading screens their gauge, their guide pictures and their file update, while a derived
 * class draws the progress. A phase sets a text and a maximum, and its steps then move the value,
 * each change causing a redraw. Steps run through the AsyncLoadRoutine family, which repeats a
 * failed load and advances the gauge only on success. Resource files go round between a check and
 * a download until the check reports success. BeginLoading changes the frame rate and timeout for
 * the whole game, so EndLoading has to follow.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Login;
using Duzoru.Controller.Common;
using Duzoru.Model.Login;
using Engine;
using LumoCommon.Manager.ResourceFile;
using Zephan;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Login;

/// <summary>A screen that loads much while a gauge fills. Nothing of it may be missing: each step that fails offers another try.</summary>
public abstract partial class LoadingController : BaseController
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

    /// <summary>
    /// Called on each change of maximum or value, even an unchanged one. The maximum can be 0, as
    /// when an empty list of files is checked, so don't divide by it untested.
    /// </summary>
    protected abstract void ShowProgress();

    /// <summary>
    /// Writes the field and not the property for the maximum, which would redraw too early: after 5
    /// of 5, a phase of 20 would briefly show 5 of 20.
    /// </summary>
    protected void BeginPhase(string text, int max)
    {
        (LoadingGaugeText, loadingGaugeMax) = (text, max);
        // The property causes the one redraw, when text, maximum and value all belong to the new
        // phase.
        LoadingGaugeValue = 0;
    }

    /// <summary>Large answers get more time, and the gauge runs smoothly.</summary>
    protected void BeginLoading() => Pace(TargetFpsForDataDownload, TargetTimeOutForDataDownload);

    protected void EndLoading() => Pace(TargetFps, TargetTimeOut);

    /// <summary>Those with whom every story begins: four steps of the gauge.</summary>
    protected IEnumerator LoadGuides()
    {
        // Each step must succeed before the next begins. Advance runs once for each, however many
        // tries it took, so the caller's maximum must include these steps.
        yield return AsyncLoadRoutineWithParam2(Model.AsyncGetQiraMemberEmotionSprite, FirstMember, FirstEmotion, Advance);
        yield return AsyncLoadRoutineWithParam2(Model.AsyncGetQiraMemberEmotionMask, FirstMember, FirstEmotion, Advance);
        yield return AsyncLoadRoutineWithParam(Model.AsyncGetNaviCharacterEmotionSprite, FirstEmotion, Advance);
        yield return AsyncLoadRoutineWithParam(Model.AsyncGetNaviCharacterEmotionMask, FirstEmotion, Advance);
    }

    /// <summary>Brings the loose files up to date.</summary>
    protected IEnumerator ResourceFileDownload()
    {
        var complete = false;
        CheckResourceFile(ResourceFileMstModelRepository.Instance.GetByType(ResourceFileType.Login), () => complete = true);
        // CheckResourceFile only starts a routine and returns, so the flag is what holds this one
        // until the last check is through.
        yield return Wait.Until(() => complete);
    }

    /// <summary>Fetches those that are missing or old, until a check finds none.</summary>
    protected void CheckResourceFile(List<ResourceFileMstModel> list, Action onSuccessCheckAndGetAll)
    {
        // Takes the gauge over: the text, maximum and value of the caller's phase are lost.
        BeginPhase(LoginConstConfig.ProgressMsgCheckResourceFile, list.Count);
        Run(Model.AsyncCheckResourceFile(
            list, SetGauge, missing => GetResourceFile(missing, onSuccessCheckAndGetAll), onSuccessCheckAndGetAll));
    }

    protected void GetResourceFile(List<ResourceFileMstModel> list, Action onSuccessCheckAndGetAll)
    {
        BeginPhase(LoginConstConfig.ProgressMsgDownloadResourceFile, list.Count);
        // Checks again just what was fetched. If a check of 40 files hands over 3, the gauge
        // counts to 3 for the download and to 3 for the second check. A failure asks the player,
        // then fetches this whole list again.
        Run(Model.AsyncGetResourceFile(list, SetGauge,
            onSuccess: () => CheckResourceFile(list, onSuccessCheckAndGetAll),
            onError: () => OnErrorRetry(() => GetResourceFile(list, onSuccessCheckAndGetAll))));
    }

    protected void Advance() => LoadingGaugeValue++;

    /// <summary>
    /// Takes the total so far, where Advance adds one.
    /// </summary>
    void SetGauge(int done) => LoadingGaugeValue = done;

    /// <summary>
    /// The cast needs ConnectionConfig itself to be bound to the interface; another implementation
    /// would throw here, after the frame rate has already changed.
    /// </summary>
    void Pace(int frames, float timeOut)
    {
        World.FrameRate = frames;
        ((ConnectionConfig)DefaultContainer.Resolve<IConnectionConfig>()).SetRequestTimeout(timeOut);
    }
}
