/*
 * Greets the player on entry; there is nothing to wait for, so Begin returns no coroutine.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Profile;

namespace Duzoru.Controller.Friend;

/// <summary>Leads to all lists of friends.</summary>
public sealed class FriendTopController : SocialController
{
    protected override IEnumerator? Begin()
    {
        GreetWith(CommonVoiceConfig.FriendTransition);
        return null;
    }
}
