/*
 * Shows event views with made-up data. Three samples are filled in as soon as the controller
 * starts, while the Show methods open a popup or go to another scene when called. The members come
 * from the master data, and the names, lines and values are written here.
 */
using Duzoru.Config;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.GvgBattleEvent;
using Duzoru.View.GvgOutBattle;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>Shows the event's presentations and lines that no screen opens, with sample data.</summary>
public sealed class GuildEventGalleryController : BaseController
{
    static readonly Popup<GvgBattleEventRankingResultParts.InitData> Presentation = new(nameof(GvgBattleEventRankingResultParts));
    static readonly Popup<GvgBattleEventOpeningParts.InitData> Opening = new(nameof(GvgBattleEventOpeningParts));

    [Authored] GvgOutBattleContributionPartsView place = null!, emptyPlace = null!;
    [Authored] BattleLogPartsView logLine = null!;

    static List<QiraMemberMstModel> Members => QiraMemberMstModelRepository.Instance.GetWithoutGraduated();

    /// <summary>
    /// Takes the first member who has not graduated, so the list must hold at least one.
    /// </summary>
    public void ShowOpening() => Open(Opening, new(Members[0], "森のこだま大祭、始まるよ！"));

    /// <summary>
    /// Take gives up to ten members. A shorter list makes a shorter presentation and does not
    /// throw.
    /// </summary>
    public void ShowPresentation() => Open(Presentation, new(
        [.. Members.Take(10).Select(static member => new GvgBattleEventRankingResultParts.MemberData(member, "こもれび合唱団", "応援ありがとう！"))],
        "今回も、森がまぶしかったっす！"));

    /// <summary>The town always has ten to honour. With fewer than four the ceremony begins on the podium.</summary>
    public void ShowShortCeremony()
    {
        // Two guilds are below the four named above, so this data brings about the start on the
        // podium.
        GvgWarmootRankingData[] guilds =
            [new() { qiraMemberMstId = 2, guildName = "こもれび合唱団" }, new() { qiraMemberMstId = 19, guildName = "しずく親衛隊" }];
        var contest = new GvgWarmootInfo { eventType = (int)GvgBattleEventType.KestraBattle };
        // This leaves the gallery for the result scene, unlike the popups, which open over it.
        GoTo(AppDefine.SceneType.WarMootResultAnimation,
            new WarMootResultAnimationControllerInitialData(null, guilds, isNextSceneBattleEventTop: true, contest));
    }

    protected override void OnStarted()
    {
        place.Init(new() { rank = 1, nameA = "ときわ", valueA = 665_519, nameB = "ねこじゃらし", valueB = 114_311 });
        emptyPlace.EmptyInit(1);
        logLine.Init(new() { userName = "ときわ", actTime = ServerTime.Now, readableText = "「アンコール」を歌った！" });
    }
}
