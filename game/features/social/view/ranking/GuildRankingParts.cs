/*
 * Shows the guild ranking in its two modes, all guilds or the coach's own. The scene sets
 * IsJoinGuild, picks the tab, fills the header and hands over the rows through SetList. The guilds
 * are kept after that, so that a row can be found by its index. The two modals share the space
 * with the list: a filled list closes them, an empty one leaves them as they are.
 */
using Duzoru.Model.Guild;
using Duzoru.Model.Ranking;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.Ranking;

/// <summary>The guild ranking's tabs, header, rows and pager.</summary>
public sealed class GuildRankingParts : Component
{
    public enum ModalType { None = 0, Calc = 1, NoGuild = 2 }

    /// <summary>
    /// The guilds last given to SetList, in the order of the rows, never null.
    /// </summary>
    List<GuildRankingModel> guilds = [];

    [Authored] Node allRankingButton = null!, selfRankingButton = null!;
    [Authored] Text guildRankHeadingText = null!, guildRankTypeValueText = null!, periodText = null!;
    [Authored] Node guildRankingRankButton = null!, periodButton = null!;
    [Authored] Node modalCalcParts = null!, modalNoGuildParts = null!;
    [Authored] RowList scrollView = null!;
    [Authored] PagingPartsView pagingParts = null!;

    /// <summary>
    /// Read only while a tab is being activated, so set it before ActivateRankingModeTab; a later
    /// change doesn't move the period button by itself.
    /// </summary>
    public bool IsJoinGuild { get; set; }

    /// <summary>
    /// At most one modal is up; None, or a value without a node, closes both.
    /// </summary>
    public void SetModal(ModalType type)
    {
        modalCalcParts.Active = type == ModalType.Calc;
        modalNoGuildParts.Active = type == ModalType.NoGuild;
    }

    public void ActivateRankingModeTab(GuildRankingMode mode)
    {
        allRankingButton.ShowChosen(mode == GuildRankingMode.All);
        selfRankingButton.ShowChosen(mode == GuildRankingMode.Self);
        // The own ranking has periods to choose from only for a member of a guild.
        periodButton.Active = mode == GuildRankingMode.All || IsJoinGuild;
    }

    public void SetHeader(string guildRankHeadingString, string guildRankType, bool hasGuildRankingRankButton, string periodString)
    {
        guildRankHeadingText.Content = guildRankHeadingString;
        guildRankTypeValueText.Content = guildRankType;
        periodText.Content = periodString;
        guildRankingRankButton.Active = hasGuildRankingRankButton;
    }

    public void SetList(GuildRankingMode mode, List<GuildRankingModel>? guildRankingModelList, GuildDataModel? selfGuildDataModel,
        List<int> guildRankList, int currentPageNum, int maxPageCount)
    {
        guilds = guildRankingModelList ?? [];
        // Ranks and guilds are paired by position and the shorter list decides: three ranks and
        // two guilds make two rows.
        scrollView.Show([.. guildRankList.Zip(guilds)],
            (GuildRankingGuildParts row, (int Rank, GuildRankingModel Guild) entry) =>
                row.SetView(entry.Rank, entry.Guild, selfGuildDataModel));
        // Only the ranking of all guilds is split into pages, and an empty one needs no pager.
        pagingParts.Node.Active = guilds.Count > 0 && mode == GuildRankingMode.All;
        // With no guilds the modal that was chosen by SetModal stays up to explain the empty list.
        if (guilds.Count == 0) return;
        SetModal(ModalType.None);
        scrollView.SlideIn();
        pagingParts.SetData(maxPageCount, isSkipButton: false, currentPageNum, isInputText: false);
    }

    /// <summary>Only rows that have been scrolled into sight exist.</summary>
    public GuildRankingGuildParts? GetGuildRankingGuildParts(int index) =>
        Node.FindAllDown<GuildRankingGuildParts>().Find(row => row.Guild == guilds.ElementAtOrDefault(index));
}
