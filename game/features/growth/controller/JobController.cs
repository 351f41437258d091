/*
 * Holds the player and her rings for both ring screens, whose start-up runs LoadUser first and
 * then fills jobModelList itself.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Job;
using Duzoru.Model.Job;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.Job;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Job;

/// <summary>What both screens of rings share.</summary>
public abstract class JobController : BaseController, IJobTopEventHandler
{
    static readonly Popup<ArtDetailPopUp.InitialData> ArtDetail = new(nameof(ArtDetailPopUp));

    protected UserModel? userModel;
    protected List<JobModel> jobModelList = [];

    /// <summary>
    /// Null while the player isn't loaded or her ring isn't in the list, since a null id equals no
    /// ring's.
    /// </summary>
    protected JobModel? Worn => jobModelList.Find(job => job.JobMstId == userModel?.CurrentJobMstId);

    public void OnShowArtDetailPopup(int artMstId) => Open(ArtDetail, new(artMstId));

    /// <summary>
    /// A failure leaves userModel null after GiveUp, so callers must test it before going on.
    /// </summary>
    protected IEnumerator LoadUser()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        yield return UserModelRepository.Instance.GetUserDataFromCacheOrDownload(found => userModel = found, GiveUp);
    }

    protected override void GiveUp(IEnumerable<NubboResError> errors) => GiveUp(errors, Leave);
    protected void Leave() => OnTransitionSceneStart(SceneType.CardMenu);
}
