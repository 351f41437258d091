using System.Collections;
using Duzoru.Data.Guild;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The tiles of the search. A list stands at once and its pictures follow, so a newer one simply takes its place.</summary>
public sealed class RecommendedGuildContentGroup : Component
{
    [Authored] RowList list = null!;

    public string EmptyText { get => list.EmptyText; set => list.EmptyText = value; }

    public IEnumerator SetSearchGuildSelect(List<GuildDataModel> guilds)
    {
        list.Show<GuildDataModel, RecommendedGuildParts>(guilds, static (tile, guild) => tile.Show(guild, isNormalView: true));
        yield break;
    }

    /// <summary>So many tiles as the template has them.</summary>
    [Spare] public void SetrecommendedGuildSelect(int count) => list.Show<int, Node>(new int[count], static (_, _) => { });
}

/// <summary>The tiles of the guilds that have invited the player, all on one page.</summary>
public sealed class GuildScoutManagementContentGroup : Component
{
    const int maxViewCount = 20;

    [Authored] RowList list = null!;
    [Authored] Text invitationCountText = null!;

    public void guildScoutListView(List<GuildDataModel>? hosts, GuildPageActionType action)
    {
        if (hosts is { Count: > 0 } && (action == GuildPageActionType.None || hosts.Count > maxViewCount)) SetScoutGuild(hosts);
    }

    public void SetScoutGuild(List<GuildDataModel> hosts) =>
        list.Show<GuildDataModel, RecommendedGuildParts>(hosts, static (tile, host) => tile.Show(host, isNormalView: false), list.Place);

    public void SetInvitationCountText(int count) => invitationCountText.Content = $"{count}/{maxViewCount}";
}
