using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Profile;
using Duzoru.Controller.Common;
using Duzoru.Model.User;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Profile;

/// <summary>What the screens about other coaches have in common.</summary>
public abstract class SocialController : BaseController
{
    /// <summary>These screens are reached from places with dark scenery too.</summary>
    [Authored] Node backgroundTemplate = null!;

    /// <summary>Whatever is started here ends with the scene, and tells it nothing more.</summary>
    public Routine StartAsyncCoroutine(IEnumerator routine) => Run(routine);

    public void OnError(IEnumerable<NubboResError> errors) => OnShowErrorPopup(errors);

    protected sealed override void OnStarted()
    {
        Run(Steps());

        IEnumerator Steps()
        {
            if (!IsLoadCommonScene) yield return Wait.Until(static () => IsLoadCommonScene);
            Run(SetBackground(backgroundTemplate.Copy(), null));
            if (Begin() is { } beginning) yield return beginning;
        }
    }

    /// <summary>The start data has come by now, and popups can be shown.</summary>
    protected virtual IEnumerator? Begin() => null;

    /// <summary>For a first fetch, without which there is nothing to stay for.</summary>
    protected override void GiveUp(IEnumerable<NubboResError> errors) => GiveUp(errors, OnTransitionSceneBackStart, showsPage: false);

    /// <summary>Asks about a coach, whose name stands in the question letter for letter.</summary>
    protected void Ask(string question, string? name, Action agreed) =>
        OnShowConfirmPopup(question.Filled(name.Literal()).TrimEnd(), agreed, null, null);

    protected void AskToFollow(RelationShipEnum relationship, string? name, Action accept, Action register)
    {
        if (relationship == RelationShipEnum.FOLLOWED) Ask(ProfileConfig.FollowConfirmMessage, name, accept);
        else if (relationship == RelationShipEnum.NONE) Ask(ProfileConfig.FollowConfirmMessage, name, register);
        else Say(relationship == RelationShipEnum.BLOCK ? ProfileConfig.FollowBlockedFailedMessage : ProfileConfig.FollowFailedMessage);
    }

    protected static bool IsFollowing(RelationShipEnum relationship) => relationship is RelationShipEnum.FOLLOW or RelationShipEnum.FRIEND;

    public void VisitProfile(int userId, bool isSelfProfile = false) =>
        GoTo(AppDefine.SceneType.Profile, new ProfileController.InitialData(isSelfProfile, userId));

    protected void GreetWith(int voiceId) => Greet(UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0, voiceId);
}
