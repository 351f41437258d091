using System.Collections;
using Duzoru.Controller.Profile;

namespace Duzoru.Controller.Friend;

/// <summary>Leads to all lists of friends.</summary>
public sealed class FriendTopController : SocialController
{
    const int WelcomeVoice = 111;

    protected override IEnumerator? Begin()
    {
        GreetWith(WelcomeVoice);
        return null;
    }
}
