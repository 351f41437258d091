/*
 * Shows guilds as tiles, either recommendations or the result of a search. Begin decides by
 * guildDataModelList: a list from an earlier search is shown again, and null loads the
 * recommendations. Both kinds of search end in ShowResult, which remembers the result and passes
 * it to Show, where the recommendations arrive directly.
 */
using System.Collections;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.View.Guild;
using Engine;

namespace Duzoru.Controller.Guild;

/// <summary>Guilds as tiles: the recommended ones, or those that a search by name or by conditions has found.</summary>
public sealed class GuildSearchController
    : GuildFinderController, IGuildNameSearchViewClickEventHandler, IGuildConditionSearchEventHandler, IGuildSearchResetEventHandler
{
    const string ResultTitle = "検索結果ギルドリスト", NoResult = "検索条件に一致するギルドが見つかりませんでした";
    const string NoRecommendation = "おすすめギルドがありません";

    /// <param name="guildDataModelList">What the last search found.</param>
    public sealed record InitialData(List<GuildDataModel>? guildDataModelList = null) : BaseInitialData;

    /// <summary>
    /// Null means that nothing has been searched yet. An empty list is a search without a match,
    /// and brings up NoResult instead of new recommendations.
    /// </summary>
    List<GuildDataModel>? guildDataModelList;

    [Authored] RecommendedGuildContentGroup recommendedGuildContentGroup = null!;
    [Authored] Text guildSearchTitle = null!;

    public override void Initialize(BaseInitialData data) => guildDataModelList = (data as InitialData)?.guildDataModelList;

    public void OnClickGuildNameSearch(string? guildName)
    {
        // The name has to pass the keyword filter before the search is sent. The search is a
        // coroutine of its own, hence the second Run inside the callback.
        if (guildName == null) Log.Warning("ギルド名が存在しない");
        else Run(CheckKeywordFilter([guildName], () => Run(Guilds.GetGuildSearch(guildName, ShowResult, OnShowErrorPopup))));
    }

    public void OnClickGuildConditionSearch(int[] gvgTimeTypeArray, int subscriptionStyleType, int subscriptionGvgJoinType,
        int favoriteQiraMember)
    {
        // Stores the conditions before the request starts, so they are kept even if the search
        // fails or finds nothing.
        GuildConditionSearchModelRepository.Instance.SetGuildConditionSearchModel(new(new())
        {
            GvgTimeSearchType = gvgTimeTypeArray,
            PlayStyleSearchType = (PlayStyleSearchType)subscriptionStyleType,
            GvgJoinSearchType = (GvgJoinSearchType)subscriptionGvgJoinType,
            GuildFavoriteMemberSearchType = (GuildFavoriteMemberSearchType)favoriteQiraMember,
        });
        Run(Guilds.GetGuildSearch(gvgTimeTypeArray, subscriptionStyleType, subscriptionGvgJoinType, favoriteQiraMember, ShowResult,
            OnShowErrorPopup));
    }

    /// <summary>The popup resets itself.</summary>
    public void OnClickReset() { }

    protected override IEnumerator Begin()
    {
        body.Active = true;
        if (guildDataModelList != null) ShowResult(guildDataModelList);
        else yield return Guilds.GetGuildRecommendSearch(found => Show(found, NoRecommendation), OnShowErrorPopup);
    }

    void ShowResult(List<GuildDataModel> found)
    {
        // Keeps the result in the scene's data, so that Initialize gets it on the way back and no
        // new request is needed.
        UpdateCurrentInitialData(new InitialData(found));
        guildSearchTitle.Content = ResultTitle;
        Show(found, NoResult);
    }

    void Show(List<GuildDataModel> guilds, string whenEmpty)
    {
        // The text for an empty list is set before the tiles are built, since the same group
        // serves recommendations and results with different wordings.
        recommendedGuildContentGroup.EmptyText = whenEmpty;
        Run(recommendedGuildContentGroup.SetSearchGuildSelect(guilds));
    }
}
