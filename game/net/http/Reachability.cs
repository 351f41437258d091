using System.Net.NetworkInformation;

namespace Zephan.Http.Util;

/// <summary>Whether the device has any network. Tests and a run that plays "offline" put their own answer here.</summary>
public static class Reachability
{
    public static ref Func<bool> Ask => ref RunningGame.Keeps<Func<bool>>(static () => NetworkInterface.GetIsNetworkAvailable);

    public static bool Reachable => Ask();
}
