/*
 * Shows both guilds in an animation that is held back until their pictures have loaded. Init stops
 * the animator, sets the names and runs Begin, which waits for both loads and then lets the
 * animator go. An event in the clip comes back through OnAnimationEvent and tells the loading
 * handlers that the screen is done.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattle;

/// <summary>The two guilds face to face, the first time that the player enters a battle. It begins when both pictures are there.</summary>
public sealed class GvgLoadingScreenView : Component, IAnimationEventReceiver
{
    const string Complete = "AnimationComplete";

    [Authored] Image lhsFavoriteMemberImage = null!, lhsFavoriteMemberImageShadow = null!;
    [Authored] Image rhsFavoriteMemberImage = null!, rhsFavoriteMemberImageShadow = null!;
    [Authored] Text nameUppper = null!, nameUppperShade = null!, nameUnder = null!, nameUnderShade = null!;
    /// <summary>
    /// The clip must raise the Complete event, since nothing else here reports the end.
    /// </summary>
    [Authored, Asks($"event {Complete}")] Animator animator = null!;

    public void Init(int ownQiraMembberMstId, string ownGuildName, int enemyQiraMemberMstId, string enemyGuildName)
    {
        // Stopped before the loads begin, so that the clip can't run ahead with empty images.
        animator.Enabled = false;
        nameUppper.SetLine(ownGuildName);
        nameUppperShade.SetLine(ownGuildName);
        nameUnder.SetLine(enemyGuildName);
        nameUnderShade.SetLine(enemyGuildName);
        Run(Begin());

        IEnumerator Begin()
        {
            // Both loads run side by side, so the wait is as long as the slower one, not the sum.
            yield return this.RunAll(
                Load(ownQiraMembberMstId, lhsFavoriteMemberImage, lhsFavoriteMemberImageShadow),
                Load(enemyQiraMemberMstId, rhsFavoriteMemberImage, rhsFavoriteMemberImageShadow));
            animator.Enabled = true;
        }
    }

    public void OnAnimationEvent(string eventName)
    {
        // Other events in the clip are ignored.
        if (eventName == Complete) BaseController.Tell<IGvgLoadingEventHandler>(static handler => handler.OnPlayCompleteGvgLoading());
    }

    /// <summary>
    /// Makes a routine out of a loader that answers by callback: it ends when done is called.
    /// </summary>
    static IEnumerator Load(int qiraMemberMstId, Image member, Image shadow) => Together.Await(done =>
        GvgBattleResourceCacheManager.Instance.LoadQiraMemberL(qiraMemberMstId, picture =>
        {
            // Comes before done, so both the member and the shadow have the picture when the
            // animation starts.
            picture.ShowOn(member, shadow);
            done();
        }));
}
