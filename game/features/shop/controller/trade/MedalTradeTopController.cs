/*
 * Lists the medals that can still be traded for something and opens the series screen of the one
 * that is tapped. Show receives the offers, keeps the medals whose period is on and passes the
 * view those that a valid offer asks for. A tap comes back through OnMedalSelect, which searches
 * the list that Show kept, so Show has to run first.
 */
using Duzoru.Config;
using Duzoru.Config.MedalTrade;
using Duzoru.EventHandler.MedalTrade;
using Duzoru.Model.Item;
using Duzoru.Model.MedalTrade;
using Duzoru.View.MedalTrade;
using Engine;
using Zephan;
using static Duzoru.Config.AppDefine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.Controller.MedalTrade;

/// <summary>The medals for which something can be had now; those that end first stand first.</summary>
public sealed class MedalTradeTopController : MedalTradeSceneController, IMedalTradeTopEventHandler
{
    const int entryVoiceId = 110;

    [Authored] MedalTradeTopView medalTradeTopView = null!;

    List<ItemModel> allMedalItemModelList = [];

    public static bool IsUnderLimit(DateTime startTime, DateTime endTime) => MedalTradeConfig.IsUnderLimit(startTime, endTime);

    /// <summary>
    /// Checks the period again, because the list dates from the last Show and a medal may have
    /// ended while the screen stood open. An id that isn't in the list gets the same alert.
    /// </summary>
    public void OnMedalSelect(int medalItemMstId)
    {
        if (allMedalItemModelList.Exists(medal => medal.ItemMstId == medalItemMstId && IsUnderLimit(medal.StartTime, medal.EndTime)))
            GoTo(SceneType.MedalTradeSeries, new MedalTradeSeriesController.InitialData(medalItemMstId));
        else Say(LimitAlertText);
    }

    /// <summary>Going back never leaves the game, and never leads into a sale or merge that is over.</summary>
    public override void OnTransitionSceneBackStart()
    {
        // SceneBefore is a scene's name as text, hence the nameof patterns. A null result leaves
        // the scene before as it is.
        SceneType? instead = SceneBefore switch
        {
            null => SceneType.MyPage,
            nameof(SceneType.CardMaterialSelection) or nameof(SceneType.CardMerge) => SceneType.CardMenu,
            _ => null,
        };
        if (instead is { } scene) PutSceneBefore(scene);
        base.OnTransitionSceneBackStart();
    }

    protected override void Show(List<MedalTradeModel> offers)
    {
        PlayBgm(DefaultContainer.Resolve<ICommonBgmConfig>().BgmCommon);
        allMedalItemModelList = ItemModelRepository.Instance.GetAll()
            .FindAll(static item => item.Type == (int)ItemType.Medal && IsUnderLimit(item.StartTime, item.EndTime));
        // The inner join drops an offer whose series has no row, and the set folds several offers
        // for one medal into one id.
        var wanted = (
            from offer in offers
            join series in MedalTradeSeriesMstModelRepository.Instance.GetAll() on offer.SeriesMstId equals series.MedalTradeSeriesMstId
            where offer.IsValid && series.IsValid
            select offer.MedalId).ToHashSet();
        // A medal without an end would sort first by its default date, so it counts as the latest
        // date and goes last.
        medalTradeTopView.SetView([.. allMedalItemModelList.Where(medal => wanted.Contains(medal.ItemMstId))
            .OrderBy(static medal => medal.EndTime == default ? DateTime.MaxValue : medal.EndTime)]);
        Greet(userModel.FavoriteQiraMember1, entryVoiceId);
    }
}
