/*
 * Looks at the sign-in state twice a second, switches between two icons and stores each change as
 * the auto-login setting. A tap on the achievements shows them to a player who is signed in, and
 * starts the sign-in for one who isn't.
 */
using System.Collections;
using Duzoru.Data.GooglePlayGameServices;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Social;

namespace Duzoru.View.OtherMenu;

/// <summary>Shows whether the player is signed in to the game services, and remembers it for the next start.</summary>
public sealed class OtherMenuView : Component
{
    const float LookEvery = 0.5f;

    /// <summary>
    /// Null before the first look, so that Watch stores the first state whichever it is.
    /// </summary>
    bool? stored;

    [Authored] Node gamesControllerIconLoggedIn = null!;
    [Authored] Node gamesControllerIconLoggedOut = null!;

    public void OnClickAchievement()
    {
        if (ZephanSocial.IsSignedIn)
        {
            ZephanSocial.ShowAchievements();
            return;
        }
        World.Preferences.Delete(ZephanSocial.FirstRunKey);
        // The answer isn't read: if the sign-in failed, Watch stores false again at its next look.
        ZephanSocial.Authenticate(_ => Store(true));
    }

    protected override void OnStarted() => Run(Watch());

    IEnumerator Watch()
    {
        while (true)
        {
            var isIn = ZephanSocial.IsSignedIn;
            gamesControllerIconLoggedIn.Active = isIn;
            gamesControllerIconLoggedOut.Active = !isIn;
            if (stored != isIn) Store(isIn);
            yield return Wait.Seconds(LookEvery);
        }
    }

    void Store(bool signsIn)
    {
        stored = signsIn;
        Kvs.Instance.SetData(new GPGSAutoLoginValue { isGPGSAutoLogin = signsIn });
    }
}
