/*
 * Fills one row with a guild's rank, texts, buttons and the card picture. SetView may be called
 * again on the same row for another guild, so it first stops the old picture's load and empties
 * the image, then starts the new one. The two buttons only carry ids, which they hand to the scene
 * when pressed.
 */
using Duzoru.AssetBundle.Card;
using Duzoru.Model.Guild;
using Duzoru.Model.Ranking;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Ranking;

/// <summary>A guild's row in its ranking.</summary>
public sealed class GuildRankingGuildParts : Component
{
    /// <summary>
    /// The latest picture load, kept so that the next SetView can stop it.
    /// </summary>
    Routine? pictureLoad;

    [Authored] RankMark rankMark = null!;
    [Authored] Image guildMasterFavoriteQiraMemberImage = null!;
    [Authored] Text guildNameValueText = null!, guildPointValueText = null!, guildFavoriteMemberValueText = null!;
    [Authored] Text guildMemberCountValueText = null!, guildMasterButtonText = null!;
    [Authored] GuildMasterButton guildMasterButton = null!;
    [Authored] GuildDetailButton guildDetailButton = null!;
    [Authored] Node ownParts = null!;

    /// <summary>
    /// Null until the first SetView; the ranking view compares it with its own list to find the row
    /// for an index.
    /// </summary>
    public GuildRankingModel? Guild { get; private set; }

    public void SetView(int guildRank, GuildRankingModel guildModel, GuildDataModel? selfGuildDataModel)
    {
        Guild = guildModel;
        rankMark.Show(guildRank);
        guildNameValueText.SetLine(guildModel.Name);
        guildPointValueText.Content = guildModel.Point.Grouped();
        guildFavoriteMemberValueText.Content = guildModel.QiraMemberName;
        guildMemberCountValueText.Content = "{0}人".Filled(guildModel.MemberNum);
        guildMasterButtonText.SetLine(guildModel.GuildMasterName);
        guildMasterButton.SetValue(guildModel.GuildMasterUserId);
        guildDetailButton.SetValue(guildModel.GuildDataId);
        // A coach without a guild gives null here, which equals no id, so the mark stays off.
        ownParts.Active = selfGuildDataModel?.GuildDataId == guildModel.GuildDataId;
        SetGuildDetailButtonActive(guildModel.MemberNum);

        // the row may have shown another guild, whose picture is still on its way
        pictureLoad?.Stop();
        SetCardImage(null);
        // A guild without a card keeps the empty picture, and so does a row that isn't running
        // when it's set, since only a running one starts the load.
        if (guildModel.CardMst is { } card && IsRunning) pictureLoad = Run(CardAssetLoader.Instance.LoadCardSSprite(card, SetCardImage));
    }

    /// <summary>
    /// A guild with 0 members has no details to visit, so its button is hidden.
    /// </summary>
    public void SetGuildDetailButtonActive(int guildMembernum) => guildDetailButton.Node.Active = guildMembernum != 0;
    public void SetCardImage(Sprite? sprite) => guildMasterFavoriteQiraMemberImage.Fit(sprite);
}
