/*
 * Gives the event's list screens a common start: OnStarted runs Enter, which sets the background,
 * waits for the common scene and then hands over to the subclass's Begin. Subclasses do their
 * loading there, and use LastBattleTime for the notice that a ranking is still to come.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.Gvg;
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.View.GvgBattleEvent;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>A screen that lists the event's standings, and leads to the guilds in them.</summary>
public abstract class GvgBattleEventListController : BaseController, IGvgBattleEventRankingDetailButtonEventHandler
{
    [Authored] Node commonBackgroundPartsPrefab = null!;

    /// <summary>When the day's last battle begins, as "H:mm".</summary>
    protected static string LastBattleTime =>
        Kvs.Instance.GetDataSync<GvgConfigValue>()?.timetable?.LastOrDefault()?.battleStartTime.Written("H:mm") ?? "";

    public override void PlayBgm() => PlayBgm(GvgBattleEventSoundConfig.TopBgmData);

    public void OnClickVisitGuild(int guildDataID, bool isDeleted) => this.VisitGuild(guildDataID, isDeleted);

    protected abstract IEnumerator Begin();

    protected override void OnStarted() => Run(Enter());

    IEnumerator Enter()
    {
        // Started but not waited for, so a slow background doesn't hold up Begin.
        Run(SetBackground(commonBackgroundPartsPrefab.Copy(), null));
        yield return Wait.Until(static () => IsLoadCommonScene);
        yield return Begin();
    }
}
