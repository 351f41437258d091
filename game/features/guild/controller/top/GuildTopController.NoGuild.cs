/*
 * Serves a player without a guild: it shows one recommended guild at a time and lets her found her
 * own. ShowRecommendations loads the list and shows the first guild, and OnClickOtherGuildView
 * moves recommendGuildNum on to the next. Founding runs through a length check, the keyword filter
 * and a question before the request is sent, and then ends like joining a guild.
 */
using System.Collections;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.View.Guild;
using Engine;

namespace Duzoru.Controller.Guild;

// A player without a guild is shown some that would take her, or founds her own.
public sealed partial class GuildTopController : IGuildCreateEventHandler, IOtherGuildViewEventHandler
{
    List<GuildDataModel> recommendGuildDataModelList = [];
    int recommendGuildNum;

    [Authored] GuildTopNoDataParts guildTopNoDataParts = null!;

    public void OnClickOtherGuildView()
    {
        // Goes round the list: with three guilds the index runs 0, 1, 2 and back to 0. Math.Max
        // keeps the divisor at 1 or more when the list is empty.
        recommendGuildNum = (recommendGuildNum + 1) % Math.Max(recommendGuildDataModelList.Count, 1);
        SettingRecommendGuildView();
    }

    public void SettingRecommendGuildView()
    {
        // An empty list has no guild at the index, so the card is left as it is.
        if (recommendGuildDataModelList.ElementAtOrDefault(recommendGuildNum) is not { } guild) return;
        guildTopNoDataParts.Show(guild, TodaysSlots(guild));
    }

    public void OnClickGuildCreate(string? guildName, string? guildDescription)
    {
        if (AreOfRightLength(guildName, guildDescription)) Run(CheckKeywordFilter(guildName, guildDescription));
    }

    public IEnumerator CheckKeywordFilter(string guildName,
        string guildDescription) => CheckKeywordFilter([guildName, guildDescription], () =>
        Ask("ギルドを作成しますか？", () =>
            Run(Guilds.CreateGuild(guildName, guildDescription, _ => GuildCreateFinish(guildName), OnShowErrorPopup))));

    public void GuildCreateFinish(string guildName) =>
        OnShowEndPopup($"ギルドを作成しました。\n「{guildName}」\nギルドバトル時間を\nギルド管理から設定してください", isJoin: true);

    /// <summary>Founding and searching stay open to the player when the recommendations fail.</summary>
    IEnumerator ShowRecommendations()
    {
        // After a failure the list keeps its earlier content, at first an empty one, and the parts
        // below still appear.
        yield return Guilds.GetGuildRecommendSearch(found => recommendGuildDataModelList = found, OnShowErrorPopup);
        var isAnyFound = recommendGuildDataModelList.Count > 0;
        guildTopNoDataParts.Node.Active = true;
        guildTopNoDataParts.SetScoutBadgeIcon(userModel?.IsInvitationRequest == true);
        guildTopNoDataParts.SetRecommendGuildParts(isAnyFound);
        guildTopNoDataParts.SetSearchResultEmpty(!isAnyFound);
        guildTopNoDataParts.SetOtherGuildViewButton(isAnyFound);
        SettingRecommendGuildView();
    }
}
