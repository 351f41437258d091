/*
 * Writes a guild's name, level, master, ranking, rank and number of members, on top of the terms
 * that the base class shows. Subclasses call ShowFacts with the guild and the comment that suits
 * their place; it fills the terms first, then passes each fact to its own setter. The label for
 * the battle times is only held here and is left to the subclasses.
 */
using Duzoru.Config;
using Duzoru.Model.Guild;
using Engine;
using Zephan.Http;

namespace Duzoru.View.Guild;

/// <summary>Who a guild is: on its top, as a recommendation and on a tile.</summary>
public abstract class GuildFacts : GuildTerms
{
    [Authored] protected Text guildLevelValueText = null!, guildMemberValueText = null!, gvgTimeValueText = null!;
    [Authored] Text guildNameValueText = null!, guildMasterValueText = null!, guildRankNumValueText = null!;
    [Authored] MemberProfileButton guildMasterButton = null!;
    [Authored] Image guildRankImage = null!;

    /// <summary>From E to S.</summary>
    [Authored] Sprite[] guildRankImageList = [];
    [Authored(Optional = true)] GuildLanterns? lanterns;

    /// <summary>
    /// ShowFacts calls this too, so an override also changes what is written there.
    /// </summary>
    public virtual void SetGuildLevelValueText(int level) => guildLevelValueText.Content = $"Lv.{level}";
    public void SetGuildNameValueText(string? name) => guildNameValueText.Write(name);
    public void SetGuildMasterValueText(string? name) => guildMasterValueText.Write(name);
    public void SetGuildMasterButton(int targetUserId, bool isMine) => guildMasterButton.Set(targetUserId, isMine);
    public void SetGuildRankNumValueText(int ranking) => guildRankNumValueText.Content = GuildWords.Ranking(ranking);
    /// <summary>
    /// Rank 0 takes the first picture, E. A rank outside the list finds none, and the image is
    /// switched off instead of keeping the old one.
    /// </summary>
    public void SetGuildRankImage(int rank) =>
        guildRankImage.Enabled = (guildRankImage.Sprite = guildRankImageList.ElementAtOrDefault(rank)) != null;

    /// <summary>
    /// Views without lanterns show only the figures, such as 12/30.
    /// </summary>
    public void SetGuildMemberValueText(int joinMemberNum, int maxMemberNum)
    {
        guildMemberValueText.Content = $"{joinMemberNum}/{maxMemberNum}";
        lanterns?.Light(joinMemberNum, maxMemberNum);
    }

    protected void ShowFacts(GuildDataModel guild, string comment)
    {
        ShowTerms(guild, comment);
        SetGuildNameValueText(guild.GuildName);
        SetGuildLevelValueText(guild.GuildLevel);
        SetGuildMasterValueText(guild.MasterName);
        SetGuildMasterButton(guild.GuildMasterUserId, guild.GuildMasterUserId == NubboUserInfo.UserId);
        SetGuildRankNumValueText(guild.Ranking);
        SetGuildRankImage(guild.Rank);
        SetGuildMemberValueText(guild.JoinMember, LoadedConfig.MaxGuildDataNum);
    }
}
