/*
 * Fills one row of the event ranking, for a guild or for a member, through two SetView overloads
 * that share the private Show for rank, face and points. Fields that only one template has are
 * optional and reached with null-conditional access, so the same code runs on both. A member's row
 * also hands its list of guilds to GvgBattleEventTopGuilds, which fills authored buttons and names
 * by position.
 */
using Duzoru.Model.Guild;
using Duzoru.Model.GvgBattleEvent;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A row of a ranking. Its template is that of a guild or that of a member, and has only the fields for it.</summary>
public sealed class GvgBattleEventRankingItemParts : Component
{
    const string DetailText = "詳細";

    [Authored] RankMark rankMark = null!;
    [Authored] Image guildMasterFavoriteQiraMemberImage = null!;
    [Authored] Text guildWinValueText = null!;
    [Authored] Text guildPointValueText = null!;
    [Authored] Text favoriteMemberNameText = null!;
    [Authored] Node guildSelfBackgroundParts = null!;

    [Authored(Optional = true)] Text? guildNameValueText;
    [Authored(Optional = true)] Text? guildBattleTimeValueText;
    [Authored(Optional = true)] GvgBattleEventRankingDetailButton? gvgBattleEventDetailButton;

    [Authored(Optional = true)] Node? guildBattleEventBadgeImage;
    [Authored(Optional = true)] Text? guildBattleEventBadgeText;
    [Authored(Optional = true)] GvgBattleEventTopGuilds? top3Guilds;

    public void SetView(GuildBattleEventRankingType rankingType, int guildRank, GvgBattleEventRankingModel gvgBattleModel,
        QiraMemberMstModel? qiraMemberMstModel, string guildBattleTimeString, GuildDataModel? selfGuildData)
    {
        // Show takes the win points as finished text but groups the other points itself, so only
        // WinPoint is grouped here.
        Show(guildRank, qiraMemberMstModel, gvgBattleModel.WinPoint.Grouped(), gvgBattleModel.Point);
        guildNameValueText?.SetLine(gvgBattleModel.GuildName ?? "");
        guildBattleTimeValueText?.Content = guildBattleTimeString;
        gvgBattleEventDetailButton?.SetGuildDataId(gvgBattleModel.GuildDataId);
        gvgBattleEventDetailButton?.SetIsDeleted(gvgBattleModel.IsDeleted);
        SetDetailButtonText(DetailText);
        // Without an own guild the left side is null, which equals no id, and the row stays
        // unmarked.
        SetSelfBackground(selfGuildData?.GuildDataId == gvgBattleModel.GuildDataId);
    }

    /// <summary>
    /// The member's model may be null when it was not found: the row then keeps the template's
    /// face, has an empty name and is not marked as one's own.
    /// </summary>
    public void SetView(GvgBattleEventApi.GetRankingRes res, GvgWarmootMemberRankingData memberRankingData,
        QiraMemberMstModel? qiraMemberMstModel, GuildDataModel? selfGuildData)
    {
        Show(memberRankingData.ranking, qiraMemberMstModel, $"{memberRankingData.winPoint}", memberRankingData.point);
        top3Guilds?.Show(memberRankingData.guildRankDataList);
        guildBattleEventBadgeText?.Content = res.gvgWarmootInfo?.eventName ?? "";
        // The text that reads as the detail label on a guild's row carries the member's name here.
        SetDetailButtonText(qiraMemberMstModel?.Name ?? "");
        // Marks the favourite member of the own guild. The model is tested first because its id is
        // read on the right.
        SetSelfBackground(qiraMemberMstModel != null && selfGuildData?.FavoriteQiraMember == qiraMemberMstModel.QiraMemberMstId);
        SetGuildBattleEventBadge(memberRankingData.isRealReward);
    }

    public void SetDetailButtonText(string detailText) => favoriteMemberNameText.Content = detailText;
    public void SetGuildBattleEventBadge(bool isShow) => guildBattleEventBadgeImage?.Active = isShow;
    public void SetSelfBackground(bool isShow) => guildSelfBackgroundParts.Active = isShow;

    void Show(int rank, QiraMemberMstModel? member, string winPoints, string? yellPoints)
    {
        // Without a member the image is left as it is, not emptied.
        if (member != null) guildMasterFavoriteQiraMemberImage.ShowFace(member.QiraMemberMstId);
        rankMark.Show(rank);
        guildWinValueText.Content = winPoints;
        guildPointValueText.Content = yellPoints.Grouped();
    }
}

/// <summary>The best three guilds whose favourite a member is. Each leads to its hall.</summary>
public sealed class GvgBattleEventTopGuilds : Component
{
    /// <summary>
    /// Paired by index with top3GuildNamesList, so both must be authored in the same order.
    /// </summary>
    [Authored] GvgBattleEventRankingDetailButton[] top3GuildButtonList = [];
    [Authored] Text[] top3GuildNamesList = [];

    public void Show(GuildRankData[]? guilds)
    {
        // Zip ends with the shortest of the three: two guilds and three buttons fill two buttons,
        // and a null list fills none. Buttons past the end keep the state they had, since nothing
        // here switches one off.
        foreach (var (guild, button, name) in (guilds ?? []).Zip(top3GuildButtonList, top3GuildNamesList))
        {
            button.Node.Active = true;
            button.SetGuildDataId(guild.guildDataId);
            button.SetIsDeleted(guild.isDeleted);
            name.SetLine(guild.guildName ?? "");
        }
    }
}
