using System.Collections;
using Duzoru.Data.Footer;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.Controller.QuestMenu;

// The top and the room list look now and then whether the footer has heard of rooms of friends or guild mates.
public abstract partial class QuestSceneController
{
    Routine? checkJoinQuestBadgeCor;

    [Authored(Optional = true)] public int CheckJoinQuestBadgeIntervalSec { get; private set; } = 5;

    public void StartCheckJoinQuestBadge() => checkJoinQuestBadgeCor ??= Run(CheckJoinQuestBadgeCor());

    public void StopCheckJoinQuestBadge()
    {
        checkJoinQuestBadgeCor?.Stop();
        checkJoinQuestBadgeCor = null;
    }

    protected virtual void ShowJoinQuestBadges(FooterBadgeValue marks) { }

    /// <summary>Has the footer ask the server now, and shows what it hears without waiting for the next look.</summary>
    protected void RefreshJoinQuestBadges()
    {
        footerExtension?.StopFooterPolling();
        footerExtension?.StartFooterPolloing(RestartCheckJoinQuestBadge);
    }

    protected void RestartCheckJoinQuestBadge()
    {
        StopCheckJoinQuestBadge();
        StartCheckJoinQuestBadge();
    }

    IEnumerator CheckJoinQuestBadgeCor()
    {
        while (true)
        {
            ShowJoinQuestBadges(Kvs.Instance.GetDataSync<FooterBadgeValue>() ?? new());
            yield return Wait.Seconds(CheckJoinQuestBadgeIntervalSec);
        }
    }
}
