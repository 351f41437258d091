/*
 * Builds the event's top screen from a single server answer and reveals it in a fixed order. Enter
 * is the main path: it conceals the moving pieces, waits for the common scene, asks for the
 * answer, sets background, banner and phase layout, starts the transition, and holds the controls
 * back until isStartUIAnimation is true. The steps share getTopRes, mostly through Info, Kind,
 * Phase and Favorite, so they may run only after the answer has come. Both OnTransitionSceneStart
 * overrides put out the spotlight before the scene changes.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.GvgEvent;
using Duzoru.Config;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.Item;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.Util;
using Duzoru.Util.Extensions;
using Duzoru.View.GvgBattleEvent;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>The home of the week's event. It shows what was so when it came in: nothing polls.</summary>
public sealed partial class GvgBattleEventTopController : GvgTopController
{
    /// <summary>
    /// Despite the name, the text says only that the data couldn't be fetched and that the player
    /// returns home. Enter shows it for whatever error GetTop reports.
    /// </summary>
    const string EVENT_ENDED_MESSAGE = "データが取得できませんでした\nホームに戻ります";
    const float BottomFade = 0.2f;

    GetTopRes getTopRes = null!;

    [Authored] GvgBattleEventTopParts gvgBattleEventTopParts = null!;
    [Authored] Node[] commonBackgroundPartsPrefabs = [];
    [Authored] Node qiraMemberLImageRectTransform = null!;
    [Authored] Node bannerPartsRectTransform = null!;
    [Authored] Node spotlightParts = null!;
    [Authored] Group bottomPartsCanvasGroup = null!;
    [Authored] GvgBattleEventRewardSnapScrollParts rewardScrollSnapParts = null!;
    [Authored] GvgBattleEventCardScrollSnapParts cardScrollSnapParts = null!;
    [Authored] GvgBattleEventRankingButton rankingButton = null!;

    /// <summary>
    /// Valid only once getTopRes is set and holds a gvgWarmootInfo; the ! checks nothing at run
    /// time.
    /// </summary>
    GvgWarmootInfo Info => getTopRes.gvgWarmootInfo!;
    GvgBattleEventType Kind => (GvgBattleEventType)Info.eventType;
    /// <summary>
    /// The cast accepts numbers that the enum doesn't name; Setup then finds no layout for them.
    /// </summary>
    GvgBattleScheduleType Phase => (GvgBattleScheduleType)Info.scheduleType;
    int Favorite => GvgBattleEventTopParts.FavoriteOf(getTopRes);

    public override void PlayBgm() => PlayBgm(GvgBattleEventSoundConfig.TopBgmData);

    public override void OnTransitionSceneStart(string sceneName)
    {
        PutOutLights();
        base.OnTransitionSceneStart(sceneName);
    }

    public override void OnTransitionSceneStart<T>(string sceneName, BaseInitialData? data, Action? callback, float time)
    {
        PutOutLights();
        base.OnTransitionSceneStart<T>(sceneName, data, callback, time);
    }

    public override void OnTransitionSceneBackStart()
    {
        // Checked before the history is touched, so a request ignored during an animation loses no
        // scene.
        if (isAnimation) return;
        // the ceremony and the concert's members lead here again: going back to them, the player would never get out
        while (LeadsHere(SceneBefore)) ForgetSceneBefore();
        // By now SceneBefore is null or a scene that doesn't lead here. With a history of MyPage,
        // GvgBattleEventTop, WarMootResultAnimation the loop drops the last two and the player
        // goes back to MyPage; with nothing left, MyPage is entered as a new scene.
        if (SceneBefore != null) base.OnTransitionSceneBackStart();
        else OnTransitionSceneStart(SceneType.MyPage);

        static bool LeadsHere(string? scene) => scene is nameof(SceneType.GvgBattleEventTop)
            or nameof(SceneType.WarMootResultAnimation) or nameof(SceneType.GvgBattleEventRealIncentive);
    }

    protected override void OnStarted() => Run(Enter());

    void PutOutLights()
    {
        spotlightParts.Active = false;
        bottomPartsCanvasGroup.FadeTo(1, BottomFade);
    }

    IEnumerator Enter()
    {
        var member = qiraMemberLImageRectTransform.Area!;
        var banners = bannerPartsRectTransform.Area!;
        // The position is read before the piece is concealed. What each call returns goes to
        // ElementsEnter at the end, so it must stay with the node it came from.
        var qiraMemberLImageExtParam = member.ElementsConceal(new() { defaultPosition = member.AnchoredPosition, isLeft = true });
        var bannerPartsExtParam = banners.ElementsConceal();
        yield return Wait.Until(static () => IsLoadCommonScene);
        // IsAutoTransition is false, so a failure has to start the transition itself to show its
        // popup. getTopRes then stays null, the wait below doesn't end, and the popup's button is
        // what leads the player out.
        GvgBattleEventApi.GetTop(answer => getTopRes = answer, _ =>
        {
            StartTransitionInAnimation();
            OnShowOkPopup(EVENT_ENDED_MESSAGE, () => OnTransitionSceneStart(SceneType.MyPage), null);
        });
        yield return Wait.Until(() => getTopRes != null);

        // Event types count from 1 and the prefabs from 0: type 3 takes index 2. Type 0 would give
        // -1 and is raised to the first prefab. The array needs an entry for the highest type in
        // use.
        yield return SetBackground(commonBackgroundPartsPrefabs[Math.Max(Info.eventType - 1, 0)].Copy(), null);
        yield return ShowBanner();
        Setup(Phase, getTopRes.guildData != null);
        rankingButton.SetData(Info.eventType);
        StartTransitionInAnimation();
        // TopResultAnimation is asked only if TopAnimation returned false. If both return false
        // there is nothing to wait for and the flag is set here; otherwise the next line waits
        // until it is set elsewhere.
        if (!TopAnimation() && !TopResultAnimation()) isStartUIAnimation = true;
        yield return Wait.Until(() => isStartUIAnimation);

        spotlightParts.Active = bottomPartsCanvasGroup.Node.Active = true;
        member.ElementsEnter(qiraMemberLImageExtParam);
        banners.ElementsEnter(bannerPartsExtParam);
        bottomPartsCanvasGroup.FadeTo(1, BottomFade);
        ShowGraduatedPopup();
    }

    /// <summary>
    /// The logo and view are for each kind of event, the rest depends on Kind. The ticket part also
    /// needs guildGachaInfo: the pattern fails on null, and the coroutine ends there.
    /// </summary>
    IEnumerator ShowBanner()
    {
        var parts = gvgBattleEventTopParts;
        var pictures = GvgEventTopAssetLoader.Instance;
        var bundle = Info.assetBundleName ?? "";
        yield return this.Await(pictures.LoadGvgEventLogo(bundle, Info.gvgWarmootMstId, parts.SetEventLogoImage));
        parts.SetView(Info.eventType);
        if (Kind == GvgBattleEventType.WarMoot) rewardScrollSnapParts.Init(getTopRes);
        if (Kind == GvgBattleEventType.KestraBattle) cardScrollSnapParts.SetCardData(SeriesCards());
        if (Kind != GvgBattleEventType.GuildBoxGacha || getTopRes.guildGachaInfo is not { payItemMstId: var ticket }) yield break;

        yield return this.Await(this.RunAll(
            pictures.LoadGvgEventRewardImage(bundle, Info.gvgWarmootMstId, parts.SetGuildBoxGachaEventRewardImage),
            new Reward(ObjectType.Item, ticket).LoadPicture(parts.SetGuildBoxGachaEventTicketImage)));
        yield return ItemModelRepository.Instance.GetAllFromCacheOrDownload(
            items => parts.SetGuildBoxGachaTicketNumText(items.Find(item => item.ItemMstId == ticket)), OnShowErrorPopup);
    }

    /// <summary>
    /// The order follows seriesMstIdList, not the card table: for the list [7, 3] the cards of
    /// series 7 come first. A series without matching cards adds nothing, since a lookup gives an
    /// empty group for a missing key, and a null list gives no cards.
    /// </summary>
    List<CardMstModel> SeriesCards()
    {
        var favorite = Favorite;
        var hers = CardMstModelRepository.Instance.GetAll().Where(card => card.QiraMemberMstId == favorite && card.EvolutionLevel == 0)
            .ToLookup(static card => card.SeriesMstId);
        return [.. (Info.seriesMstIdList ?? []).SelectMany(series => hers[series])];
    }

    /// <summary>
    /// Picks one of six layouts by phase and guild membership. An unknown phase leaves layOut null
    /// and the view as it is, but SetupKvsValue has run even then.
    /// </summary>
    void Setup(GvgBattleScheduleType scheduleType, bool isGuildJoined)
    {
        SetupKvsValue(isGuildJoined);
        var parts = gvgBattleEventTopParts;
        Action<GetTopRes>? layOut = scheduleType switch
        {
            GvgBattleScheduleType.Before => isGuildJoined ? parts.SetViewGuildJoinedEventBefore : parts.SetViewGuildUnJoinedEventBefore,
            GvgBattleScheduleType.In => isGuildJoined ? parts.SetViewGuildJoinedEventIn : parts.SetViewGuildUnJoinedEventIn,
            GvgBattleScheduleType.After => isGuildJoined ? parts.SetViewGuildJoinedEventAfter : parts.SetViewGuildUnJoinedEventAfter,
            _ => null,
        };
        layOut?.Invoke(getTopRes);
    }
}
