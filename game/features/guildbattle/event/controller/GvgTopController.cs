/*
 * Gives the top screens their common popups and a film player. Rewards and how-to-play pages are
 * requested each time they are asked for, and the popup opens from the answer's callback, so on
 * failure only the error popup appears. The pages of the last answer stay in
 * gvgBattleEventPlayList, because the detail popup finds its page there: ShowHowToPlayPopup must
 * have been answered before ShowHowToPlayDetailPopup can open anything. PlayFilm makes its player
 * once and reuses it until OnDestroyed removes it.
 */
using Duzoru.AssetBundle;
using Duzoru.Config;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Controller.Common;
using Duzoru.Data.GvgBattleEvent;
using Duzoru.EventHandler.GvgBattleEvent;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Common;
using Duzoru.Model.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.Common.Transition;
using Duzoru.View.GvgBattleEvent;
using Engine;
using LumoCommon.Manager.ResourceFile;
using LumoCommon.Manager.Sound;

namespace Duzoru.Controller.GvgBattleEvent;

/// <summary>The battle's top and the event's both tell how the event is played and what it pays, and both show a film.</summary>
public abstract class GvgTopController : BaseController, IGvgBattleEventRewardButtonEventHandler,
    IGvgBattleEventHowToPlayButtonEventHandler, IGvgBattleEventCategoryTabEventHandler, IItemDetailPopupEventHandler
{
    const string moneyTitle = Reward.MoneyName, moneyDescription = "カードの強化や進化などで使用する通貨";
    const string CrystalDescription = "レアズモでカードを入手したり、アイテムを購入する際などに使用する通貨";

    static readonly Popup<GvgBattleEventRewardPopupView.InitialData> Rewards = new(GvgBattleEventConfig.RewardPopupName);
    static readonly Popup<GvgBattleEventHowToPlayPopupView.InitialData> HowTo = new(GvgBattleEventConfig.HowToPlayPopupName);
    static readonly Popup<GvgBattleEventHowToDetailPopupView.InitialData> HowToDetail = new(GvgBattleEventConfig.HowToPlayDetailPopupName);
    static readonly Popup<CommonItemDetailPopupData> MoneyDetail = new("CommonItemDetailPopup");

    List<GvgBattleEventPlayingListRecord> gvgBattleEventPlayList = [];
    MovieParts? movieParts;

    [Authored] MovieParts moviePartsPrefab = null!;

    /// <summary>Either comes in once it has something to show.</summary>
    public override bool IsAutoTransition => false;

    /// <summary>Unlike elsewhere gold is explained too, and rings and costumes aren't.</summary>
    public void OnOpenItemDetailPopup(int type, int id)
    {
        var reward = new Reward(type, id);
        // Crystals and money get the fixed texts above. Job, Costume and Pickup match no branch,
        // so a tap on them does nothing.
        if (reward.IsCrystal) Explain(Reward.CoinName, CrystalDescription);
        else if (reward.Type == ObjectType.Money) Explain(moneyTitle, moneyDescription);
        else if (reward.Type is not (ObjectType.Job or ObjectType.Costume or ObjectType.Pickup)) RewardDetailExtension.Show(reward);

        // The popup opens from the picture's callback, so it doesn't appear before the picture has
        // been dealt with.
        void Explain(string name, string words) =>
            Run(this.Await(reward.LoadPicture, picture => Open(MoneyDetail, new(picture, name, words))));
    }

    public void ShowRewardPopup() => GvgBattleEventRewardModelRepository.Instance.GetGvgBattleEventRewardList(
        model => Open(Rewards, new(model.GvgBattleEventRewardListRecord, model.GuildFavoriteMemberRewardList,
            model.ParticipationRewardList, model.EventParticipationRewardList, model.UserRewardStatusInfo, model.EventType,
            model.RewardTime, model.IsHideRankingView)),
        OnShowErrorPopup);

    public void OnClickCategoryTab(GvgEventRewardTabViewType tabCategory, GvgBattleEventRewardPopupView view) =>
        view.ChangeContents(tabCategory);

    /// <summary>
    /// The field and the popup get the same new list in one step, so a position in the popup is the
    /// same position in the field. A null answer list becomes an empty one.
    /// </summary>
    public void ShowHowToPlayPopup() => GvgBattleEventApi.GetPlayingList(
        answer => Open(HowTo, new(gvgBattleEventPlayList = [.. answer.playingList ?? []])), OnShowErrorPopup);

    public void ShowHowToPlayDetailPopup(int contentId)
    {
        // contentId is a position counted from 0, not a gvgWarmootPlayingMstId. Outside the list,
        // also when negative, ElementAtOrDefault gives null and no popup opens.
        if (gvgBattleEventPlayList.ElementAtOrDefault(contentId) is { } page) Open(HowToDetail, new(page.title, page.contentDetail));
    }

    /// <summary>Stops the music; whoever asks begins it again.</summary>
    protected void PlayFilm(string path, Action ended)
    {
        // Made at the first film only; later films find it hidden and switch it on again.
        var screen = movieParts ??= moviePartsPrefab.Make(TransitionCanvas.Instance!.Node);
        SoundManager.Instance?.StopBgmAll();
        // the film names a piece of this sheet, which otherwise only a battle loads
        SoundManager.Instance?.LoadCueSheet("login/bgm_gvg", isStreamingFiles: true);
        screen.Node.Active = true;
        screen.Play(ResourceFileManager.Instance.LocalPathBase + path, () =>
        {
            // Hidden before ended runs: if ended starts another film, the other order would hide
            // that one too.
            screen.Node.Active = false;
            ended();
        });
    }

    /// <summary>
    /// movieParts is still null if no film was played, hence the check before its node is touched.
    /// </summary>
    protected override void OnDestroyed()
    {
        // it stands on a canvas that outlives the scene
        if (movieParts.IsAlive()) movieParts.Node.Destroy();
        base.OnDestroyed();
    }
}
