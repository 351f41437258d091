using Duzoru.Manager.GvgBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattle;

/// <summary>One notice on the monitor. It stays for as long as its clip lasts, and shows names as they were typed.</summary>
public sealed class MonitorContentsView : Component, IAnimatorStateExitHandler
{
    const float HideDelay = 0.5f;

    [Authored(Optional = true)] Text? userNameText, artNameText, forwardNameText, backwardNameText;

    [Authored] public GvgBattleMonitorContentsManager.ContentsType ContentsType { get; private set; }

    public void SetUserName(string name) => userNameText?.SetLine(name);
    public void SetArtName(string name) => artNameText?.SetLine(name);

    public void SetChangeMemberName(string forwardName, string backwardName)
    {
        forwardNameText?.SetLine(forwardName);
        backwardNameText?.SetLine(backwardName);
    }

    public void OnStateExit(StateInfo state, int layer)
    {
        Get<Animator>()!.Enabled = false;
        After(HideDelay, () => Node.Active = false);
        GvgBattleMonitorContentsManager.Instance!.OnPlayEnd(ContentsType);
    }
}
