/*
 * Runs the guild box page from loading to draw. OnStarted runs Begin, which waits for the common
 * scene, fetches the box and the player's items, loads the background, and only then fills the
 * view and plays the transition in. The ticket button opens a confirmation, whose yes calls
 * OnClickGachaExec, and the answer is carried to the GachaAnimation scene. When the page is opened
 * with a result, its popup comes up before the server is asked. Begin fills guildGachaData and
 * payItemModel, which the confirmation and SetView read.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.GuildBoxGacha;
using Duzoru.Config.Gacha;
using Duzoru.Controller.Common;
using Duzoru.Controller.Gacha;
using Duzoru.Data.Gacha;
using Duzoru.EventHandler.Gacha;
using Duzoru.Manager.GuildBoxGacha;
using Duzoru.Model.Gacha;
using Duzoru.Model.Item;
using Duzoru.Model.User;
using Duzoru.Net.Http.Gacha;
using Duzoru.Net.Http.GuildGacha;
using Duzoru.View.Common;
using Duzoru.View.GuildBoxGacha;
using Engine;
using Zephan;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.GuildBoxGacha;

/// <summary>The guild's box. The animation of a draw comes back here, and the prize is shown in a popup.</summary>
public sealed class GuildBoxGachaEventController : BaseController, IGuildBoxGachaEventHandler
{
    static readonly Popup<GuildBoxGachaTicketGachaConfirmPopup.InitialData> ConfirmPopup = new("GuildBoxGachaConfirmPopupParts");
    static readonly Popup<GuildBoxGachaResultPopupView.InitialData> ResultPopup = new("GuildBoxGachaResultPopup");

    public sealed record InitialData(bool isResult, int objectMstId, int objectType, int resultNum) : BaseInitialData;

    [Authored] Node commonBackgroundPartsPrefab = null!;
    [Authored] GuildBoxGachaEventPartsView guildBoxGachaEventPartsView = null!;

    InitialData? drawn;
    /// <summary>
    /// Starts as an empty TopInfo, so that readers need no null check before the server has
    /// answered.
    /// </summary>
    GuildGachaApi.TopInfo guildGachaData = new();
    ItemModel? payItemModel;

    public override bool IsAutoTransition => false;

    public override void Initialize(BaseInitialData data)
    {
        // Data of any other type gives null, and then the history is left alone and no result is
        // shown.
        drawn = data as InitialData;
        if (drawn != null) ForgetTheDraw();
    }

    public void OnTicketGachaConfirmPopupButtonClick(GachaModel? gachaModel)
    {
        // payItemModel is null until Begin has found it, and stays null when the player's items
        // don't include the ticket; the click then does nothing. The argument isn't read.
        if (payItemModel != null) Open(ConfirmPopup, new(payItemModel, guildGachaData.payItemNum, guildBoxGachaEventPartsView.SpriteImage));
    }

    public void OnClickTransitionGuildBoxGachaItemList() => OnTransitionSceneStart(SceneType.GuildBoxGachaItemList);

    public void OnClickGachaExec() => GuildGachaApi.GachaExec(answer =>
    {
        // Repacks the answer in the form of an ordinary gacha, so that the shared animation can
        // play it. The two flags passed along below mark it as a ticket draw from the guild box.
        var draw = new GachaExecRes
        {
            expectedType = answer.expectedType,
            presentBoxValue = answer.presentBoxValue,
            gachaDetailLog = SetGachaDetailLog(answer.gainObjectList ?? []),
        };
        // 0 when the player's own record isn't there.
        var favorite = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
        GoTo(SceneType.GachaAnimation,
            new GachaAnimationController.InitialData(draw, favorite) { isTicket = true, isGuildBoxGacha = true });
    }, OnShowErrorPopup);

    /// <summary>
    /// Gives one record per prize in the same order; an empty array stays empty.
    /// </summary>
    public static GachaDetailLogRecord[] SetGachaDetailLog(GuildGachaApi.GainObject[] gain) => [.. gain.Select(LogOf)];

    static GachaDetailLogRecord LogOf(GuildGachaApi.GainObject prize) => new()
    {
        objectId = prize.objectId,
        objectType = prize.objectType,
        objectNum = prize.num,
        objectRarity = prize.objectRarity,
        isChanceUp = prize.isChanceUp,
        objectExpectedType = prize.objectExpectedType,
    };

    protected override void OnStarted() => Run(Begin());

    /// <summary>The page that the draw began on is this one: going back shall not lead to it again.</summary>
    static void ForgetTheDraw()
    {
        if (SceneBefore == nameof(SceneType.GuildBoxGachaEvent)) ForgetSceneBefore();
    }

    IEnumerator Begin()
    {
        while (!IsLoadCommonScene) yield return null;
        BackCanvas.Instance?.Add(commonBackgroundPartsPrefab.Copy(), null);
        if (drawn is { isResult: true }) ShowResultPopup();

        // On an error this stays null, so Begin gets no further than the wait below, while GiveUp
        // is handed the way to MyPage.
        GuildGachaApi.GetTopRes? top = null;
        GuildGachaApi.GetTop(answer => top = answer,
            errors => GiveUp(errors, () => OnTransitionSceneStart(SceneType.MyPage), showsPage: false));
        yield return Wait.Until(() => top != null);
        // An answer without topInfo keeps the empty one from the start.
        guildGachaData = top!.topInfo ?? guildGachaData;

        List<ItemModel>? items = null;
        // Not waited for here, so the items can arrive while the background loads. The wait comes
        // after the picture.
        Run(ItemModelRepository.Instance.GetAllFromCacheOrDownload(all => items = all,
            errors => GiveUp(errors, OnTransitionSceneBackStart, showsPage: false)));
        yield return this.Await(GuildBoxGachaAssetLoader.Instance.LoadGuildBoxGachaSprite(
            guildGachaData.assetBundleName, guildGachaData.resourceName, guildBoxGachaEventPartsView.SetContentBackgroundImage));
        yield return Wait.Until(() => items != null);
        // Null when no item has the ticket's id; SetView then shows a stock of 0.
        payItemModel = items!.Find(item => item.ItemMstId == guildGachaData.payItemMstId);

        PlayBgm(DefaultContainer.Resolve<IGachaSoundConfig>().BgmGachaTop);
        SetView();
        StartTransitionInAnimation();
    }

    /// <summary>
    /// Must run after Begin has set both guildGachaData and payItemModel, since the button's face
    /// depends on price and stock together.
    /// </summary>
    void SetView()
    {
        var box = guildGachaData;
        guildBoxGachaEventPartsView.Initialize(box.endTime, box.description, payItemModel?.Count ?? 0, box.payItemNum, box.payItemMstId,
            box.announceMstId, box.isJoinGuild, box.gachaNotice);
    }

    /// <summary>Whoever comes back from the list has seen it.</summary>
    void ShowResultPopup() =>
        Open(ResultPopup, new(drawn!.objectMstId, drawn.objectType, drawn.resultNum, () => UpdateCurrentInitialData(new())));
}
