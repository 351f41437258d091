/*
 * Turns the arguments of a page's link into a scene's name and the data that it starts from, and
 * tells whether an address lies on the game's server. Find checks the name, then reads the ids
 * that the scene needs; a missing one leads to a default, another scene or nothing, by case.
 * IsOwnPath completes a path to an address and lets IsOwn judge it.
 */
using System.Globalization;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Controller.Gacha;
using Duzoru.Controller.MedalTrade;
using Duzoru.Controller.QuestMenu;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.WebView;

/// <summary>Where the links of the game's pages lead, and what the scenes there begin with.</summary>
static class PageLinks
{
    /// <returns>Nothing for a scene that pages don't lead to, or without what it needs.</returns>
    public static (string Scene, BaseController.BaseInitialData? Data)? Find(IReadOnlyDictionary<string, string> arguments)
    {
        var name = arguments.GetValueOrDefault("scene") ?? "";
        // Has to come before the parse below, which throws on a name that the enum lacks.
        if (!SceneNames.IsDestination(name)) return null;
        var medal = Id("medalItemMstId");
        return Enum.Parse<SceneType>(name) switch
        {
            SceneType.QuestMenuStageSelect => Id("questAreaMstId") is { } area
                ? (name, new QuestMenuBaseController.InitialData(area, Id("questEventMstId") ?? 0))
                : (nameof(SceneType.QuestMenuEventQuest), null),
            SceneType.QuestMenuEventQuest => (name, new QuestMenuEventQuestController.InitialData(Id("questMenuType") ?? 1)),
            SceneType.GachaEvent => (name, new GachaEventController.InitialData(Id("gachaMenuType") ?? 0)),
            SceneType.MedalTradeSeries => medal is { } item ? (name, new MedalTradeSeriesController.InitialData(item)) : null,
            SceneType.MedalTradeMemberCard or SceneType.MedalTradeOtherItem =>
                medal is { } item && Id("medalTradeSeriesMstId") is { } series
                    ? (name, new MedalTradeBaseController.InitialData(series, item))
                    : null,
            _ => (name, null),
        };

        // Takes bare digits: "12" gives 12, while "-1", " 12", an absent key or a number too large
        // for an int gives null.
        int? Id(string key) =>
            int.TryParse(arguments.GetValueOrDefault(key), NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : null;
    }

    /// <summary>Whether it is a place on the game's own server: "//elsewhere" isn't.</summary>
    public static bool IsOwnPath(string? path) =>
        path is ['/', .. var rest] && !rest.StartsWith('/') && !rest.Contains('\\', StringComparison.Ordinal)
        && Uri.TryCreate(AppUrl.GetApiUrl(path), UriKind.Absolute, out var address) && IsOwn(address);

    /// <summary>
    /// Needs an absolute address, since a relative one throws here. The port counts too: the same
    /// host on another port isn't own.
    /// </summary>
    public static bool IsOwn(Uri address) =>
        address.Scheme == Uri.UriSchemeHttps && address.Authority == new Uri(AppUrl.GetApiUrl("/")).Authority;
}
