/*
 * Shows both guild names and favourite members, and reports completion after a fixed time. Init
 * sets the names, asks the resource cache for the pictures and starts the Play timer, which tells
 * the UI handlers when it runs out.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The two guilds face to face, the first time that the player enters a battle.</summary>
public sealed class GvgLoadingScreenView : Component
{
    /// <summary>
    /// Seconds between Init and the completion call.
    /// </summary>
    const float Length = 2.6f;

    [Authored] Image lhsFavoriteMemberImage = null!, rhsFavoriteMemberImage = null!;
    [Authored] Text nameUppper = null!, nameUnder = null!;

    public void Init(int ownQiraMembberMstId, string ownGuildName, int enemyQiraMemberMstId, string enemyGuildName)
    {
        nameUppper.SetLine(ownGuildName);
        nameUnder.SetLine(enemyGuildName);
        // Each picture is put on its image by a callback. The timer doesn't wait for either of
        // them, so a slow load doesn't lengthen the screen.
        GvgBattleResourceCacheManager.Instance!.LoadQiraMemberL(ownQiraMembberMstId, picture => picture.ShowOn(lhsFavoriteMemberImage));
        GvgBattleResourceCacheManager.Instance!.LoadQiraMemberL(enemyQiraMemberMstId, picture => picture.ShowOn(rhsFavoriteMemberImage));
        Run(Play());
    }

    static IEnumerator Play()
    {
        yield return Wait.Seconds(Length);
        BaseController.Tell<IGvgBattleUiEventHandler>(static handler => handler.OnPlayCompleteGvgLoading());
    }
}
