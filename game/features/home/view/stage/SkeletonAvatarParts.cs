/*
 * Dresses the favourite and the visitor, walks them between their start and stand positions, and
 * plays the favourite's reaction to a touch. Each Setup method runs Dress, which places the figure
 * at its start and then hands over to the walk. Routines and tweens are kept in fields so that a
 * later call can stop them, above all when the visitor is sent away halfway.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.Avatar;
using Duzoru.Model.User;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.View.MyPage;

/// <summary>The favourite and her visitor: how they come, go, and answer a touch.</summary>
public sealed class SkeletonAvatarParts : Component
{
    const float dashTime = 0.5f, waitRemoveCheekTime = 2;
    /// <summary>
    /// Every motion here plays on this layer, and Dress gives it full weight first.
    /// </summary>
    const int StageLayer = 1;
    const string Dash = "Dash", Frontstep = "Frontstep", Backstep = "Backstep", Love = "Love", Sing = "Sing";

    // these stand beside the figures, on the same floor
    [Authored] Node favoriteMemberStartPosition = null!, favoriteMemberStandPosition = null!;
    [Authored] Node cardMemberStandPosition = null!, cardMemberStartPosition = null!;

    [Authored] SkeletonAvatar favoriteMemberSkeletonAvatar = null!, cardMemberSkeletonAvatar = null!;
    [Authored] ParticleSystem favoriteMemberLoveEffect = null!, favoriteMemberSingEffect = null!;

    Routine? blushing, visitorsCue;
    Tween? favoritesWalk, visitorsWalk;

    public void SetupFavoriteMemberAvatar(Action? callback)
    {
        var user = UserModelRepository.Instance.GetOwn()!;
        favoritesWalk?.Stop();
        Run(Dress(favoriteMemberSkeletonAvatar, favoriteMemberStartPosition, user.FavoriteQiraMember1, user.CurrentCostumeMstId,
            () => MoveFavoriteMemberAvatar(callback)));
    }

    /// <summary>
    /// The callback comes on arrival, after Dash has been started once more at the standing place.
    /// </summary>
    public void MoveFavoriteMemberAvatar(Action? callback) =>
        favoritesWalk = Walk(favoriteMemberSkeletonAvatar, Dash, favoriteMemberStandPosition).OnComplete(() =>
        {
            favoriteMemberSkeletonAvatar.AnimatorPlay(Dash, StageLayer, 0);
            callback?.Invoke();
        });

    public void ActionFavoriteMemberAvatar()
    {
        // A roll of 0 means Love, anything else Sing. Only Love adds the cheek and its timer.
        var isInLove = World.Dice.Next(2) == 0;
        favoriteMemberSkeletonAvatar.AnimatorPlay(isInLove ? Love : Sing, StageLayer, 0);
        (isInLove ? favoriteMemberLoveEffect : favoriteMemberSingEffect).Play();
        if (!isInLove) return;
        favoriteMemberSkeletonAvatar.AddCheek();
        // A second Love within two seconds drops the earlier timer, so the cheek lasts two seconds
        // from the latest one.
        blushing?.Stop();
        blushing = After(waitRemoveCheekTime, favoriteMemberSkeletonAvatar.RemoveCheek);
    }

    /// <summary>
    /// The last visitor's dressing and walk are stopped first, so that two of them don't move the
    /// same figure. Without a stored avatar config the costume id is 0.
    /// </summary>
    public void SetupCardMemberAvatar(int memberMstId, Action? callback)
    {
        CallOffVisitor();
        var costume = Kvs.Instance.GetDataSync<AvatarConfigValue>()?.defaultCostumeMstId ?? 0;
        visitorsCue =
            Run(Dress(cardMemberSkeletonAvatar, cardMemberStartPosition, memberMstId, costume, () => JoinCardMemberAvatar(callback)));
    }

    /// <summary>
    /// Also runs as the last step of SetupCardMemberAvatar, once the dressing is over.
    /// </summary>
    public void JoinCardMemberAvatar(Action? callback) =>
        visitorsWalk = Walk(cardMemberSkeletonAvatar, Frontstep, cardMemberStandPosition).OnComplete(() => callback?.Invoke());

    /// <summary>
    /// She walks back from wherever she stands now, even if her entrance was cut short.
    /// </summary>
    public void LeaveCardMemberAvatar(Action? callback)
    {
        CallOffVisitor();
        visitorsWalk = Walk(cardMemberSkeletonAvatar, Backstep, cardMemberStartPosition).OnComplete(() => callback?.Invoke());
    }

    /// <summary>A visitor who is still dressing must not come in after she was sent away.</summary>
    void CallOffVisitor()
    {
        visitorsCue?.Stop();
        visitorsWalk?.Stop();
    }

    /// <summary>
    /// Waits until the avatar reports that it is ready, or until Pictures.Patience runs out. The
    /// next step runs in both cases, so a slow load delays the entrance but can't hold it up for
    /// good.
    /// </summary>
    static IEnumerator Dress(SkeletonAvatar avatar, Node wings, int member, int costume, Action then)
    {
        var isDressed = false;
        avatar.SetAnimatorLayerWeight(StageLayer, 1);
        avatar.Node.Position = wings.Position;
        avatar.Setup(member, costume, () => isDressed = true);
        yield return Together.AwaitAtMost(Pictures.Patience, () => isDressed);
        then();
    }

    /// <summary>
    /// Starts motion and movement together and returns the tween, to which the callers attach what
    /// follows.
    /// </summary>
    static Tween Walk(SkeletonAvatar avatar, string motion, Node goal)
    {
        avatar.AnimatorPlay(motion, StageLayer, 0);
        return avatar.Node.MoveTo(goal.Position, dashTime);
    }
}
