/*
 * Fills a guild's hall: Show writes the common facts, then the battle record, the card bonus and
 * the battle hours. The buttons that lead on are left alone by Show, so the caller decides through
 * the single switches which of them a viewer gets. The two time setters write the same text
 * object, so the later call wins, size included.
 */
using Duzoru.Config.Guild;
using Duzoru.Data.GvgEvent;
using Duzoru.Model.Guild;
using Duzoru.Model.GvgEvent;
using Duzoru.Util;
using Duzoru.View.WebView;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Guild;

/// <summary>A guild's hall with its notice board, and the ways on from there.</summary>
public sealed class GuildTopParts : GuildFacts
{
    /// <summary>
    /// Hours are written at 26 and a message in their place at 21. Each setter sets the size anew
    /// because the other may have changed it.
    /// </summary>
    public const int TextFontSize_21 = 21, TextFontSize_26 = 26;

    /// <summary>How far the facts move up to make room for the bonus.</summary>
    const float BonusRoom = 18;

    [Authored] Text guildBattleRecordValueText = null!, joinRequestText = null!, gvgCardBonusText = null!;
    [Authored] Image baseCardImage = null!;
    [Authored] Node tacticsDescriptionButton = null!, personalSettingsButton = null!, guildSearchButton = null!;
    [Authored] Node invitationApprovalButton = null!, invitationApprovalBadgeIcon = null!;
    [Authored] Node scoutManagementButton = null!, scoutManagementDisableButton = null!;
    [Authored] GuildTransitionButton guildManagementButton = null!;
    [Authored] GuildJoinRequestButton joinRequestButton = null!;
    [Authored] Node gvgCardBonusParts = null!, guildStatusParts = null!;
    [Authored] ShowWebViewPopupButton webViewButton = null!;

    public void Show(GuildDataModel guild, int slots)
    {
        ShowFacts(guild, guild.GuildDescription);
        SetGuildBattleRecordValueText(guild.GvgWin, guild.GvgLose);
        SetGvgCardBonus(guild.IsOwnGuild);
        // Needs at least four entries, a start and an end for each of two times, and ignores
        // further ones. With a shorter list the time text stays as it was.
        if (GuildConfig.GetGuildSettingGvgTimeList(slots) is [var start1, var end1, var start2, var end2, ..])
            SetGvgTimeTypeValueText(start1, end1, start2, end2);
    }

    public override void SetGuildLevelValueText(int level) => guildLevelValueText.Content = $"{level}";
    public void SetGuildMasterUserValueText(string? name) => SetGuildMasterValueText(name);
    [Spare] public void SetGuildRankTypeImage(int guildRank) => SetGuildRankImage(guildRank);

    /// <summary>
    /// Wins come before 勝 and losses before 敗, both formatted by GuildWords.Number.
    /// </summary>
    public void SetGuildBattleRecordValueText(int guildBattleWinRecordValue, int guildBattleLoseRecordValue) =>
        guildBattleRecordValueText.Content =
            $"{GuildWords.Number(guildBattleWinRecordValue)}勝{GuildWords.Number(guildBattleLoseRecordValue)}敗";

    /// <summary>
    /// When GuildWords.Hours gives null, neither size nor content changes, so the earlier text
    /// remains.
    /// </summary>
    public void SetGvgTimeTypeValueText(string? start1, string? end1, string? start2, string? end2)
    {
        if (GuildWords.Hours(start1, end1, start2, end2) is { } hours)
            (gvgTimeValueText.Size, gvgTimeValueText.Content) = (TextFontSize_26, hours);
    }

    public void SetGvgNoTimeTypeValueText(string message) => (gvgTimeValueText.Size, gvgTimeValueText.Content) = (TextFontSize_21, message);

    /// <summary>
    /// The bonus shows only for the viewer's own guild while the repository returns an event. For
    /// another guild the repository is not even asked.
    /// </summary>
    public void SetGvgCardBonus(bool IsOwnGuild)
    {
        var running = IsOwnGuild ? GvgEventMstModelRepository.Instance.GetGvgEventMstModel() : null;
        gvgCardBonusParts.Active = running != null;
        // Set in both cases, so that a hall shown again without the bonus moves from 18 back to 0.
        guildStatusParts.Area!.AnchoredPosition = new(0, running == null ? 0 : BonusRoom);
        if (running == null) return;
        // A bonus that was never stored counts as 0, so the line is still written while an event
        // runs.
        gvgCardBonusText.Content = $"エール+{GuildWords.Percent(Kvs.Instance.GetDataSync<GuildGvgEventCardBonusValue>()?.bonus ?? 0)}%";
        // Built after the early return because the address needs the running event's
        // AnnounceMstId.
        webViewButton.SetUrl($"/web/announce/body?announceMstId={running.AnnounceMstId}&isHideBackButton=1");
    }

    public void SetGuildFavoriteMemberSprite(MixImageHolder picture)
    {
        // The holder's sprite decides whether the card is drawn at all: with none, the image is
        // switched off instead of staying empty.
        picture.SetImage(baseCardImage);
        baseCardImage.Enabled = picture.ImageSprite != null;
    }

    public void SetTacticsDescriptionButton(bool isView) => tacticsDescriptionButton.Active = isView;
    public void SetPersonalSettingsButton(bool isView) => personalSettingsButton.Active = isView;
    public void SetGuildSearchButton(bool isView) => guildSearchButton.Active = isView;
    public void SetInvitationApprovalButton(bool isView) => invitationApprovalButton.Active = isView;
    public void SetInvitationApprovalBadgeIcon(bool isView) => invitationApprovalBadgeIcon.Active = isView;
    public void SetScoutManagementButton(bool isView) => scoutManagementButton.Active = isView;
    public void SetScoutManagementDisableButton(bool isView) => scoutManagementDisableButton.Active = isView;
    public void SetGuildManagementButton(bool isView) => guildManagementButton.Node.Active = isView;
    /// <summary>
    /// The first argument is 0 whichever guild is on view; only the scene type varies.
    /// </summary>
    public void SetParameterGuildManagementButton(SceneType sceneType) => guildManagementButton.SetGuildInfo(0, sceneType);
    public void SetJoinRequestButton(bool isView) => joinRequestButton.Node.Active = isView;
    public void SetJoinRequestButtonText(string text) => joinRequestText.Content = text;
    public void SetParameterJoinRequestButton(GuildDataModel guild) => joinRequestButton.SetGuildDataId(guild);
}
