/*
 * Hands the stored footer marks to a callback at a fixed interval. Starting again while the loop
 * runs only exchanges the callback.
 */
using System.Collections;
using Duzoru.Data.Footer;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.Controller.QuestMenu;

/// <summary>Beside a controller: looks now and then whether the footer has heard of rooms of friends or guild mates.</summary>
public sealed class JoinQuestBadges : Component
{
    Action<FooterBadgeValue>? show;
    Routine? checkJoinQuestBadgeCor;

    [Authored(Optional = true)] int checkJoinQuestBadgeIntervalSec = 5;

    public void StartCheckJoinQuestBadge(Action<FooterBadgeValue> showMarks)
    {
        show = showMarks;
        checkJoinQuestBadgeCor ??= Run(CheckJoinQuestBadgeCor());
    }

    public void StopCheckJoinQuestBadge()
    {
        checkJoinQuestBadgeCor?.Stop();
        // Without this the ??= of the next start would keep the stopped routine, and no loop would
        // run.
        checkJoinQuestBadgeCor = null;
    }

    /// <summary>
    /// Does nothing before the first start; after a stop it still reaches the last callback.
    /// </summary>
    public void Check() => show?.Invoke(Kvs.Instance.GetDataSync<FooterBadgeValue>() ?? new());

    IEnumerator CheckJoinQuestBadgeCor()
    {
        while (true)
        {
            Check();
            yield return Wait.Seconds(checkJoinQuestBadgeIntervalSec);
        }
    }
}
