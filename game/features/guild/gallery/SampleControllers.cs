/*
 * Fills a favourite's profile with sample content on start. The base controller sets the two
 * pictures; the derived one lets it do so and then writes one word into all nine labels of the
 * same parts.
 */
using Duzoru.Controller.Common;
using Duzoru.View.Guild;
using Engine;

namespace Duzoru.Controller.Guild;

/// <summary>A draft of the favourite's page, with sample pictures. No screen leads here.</summary>
public class GuildFavoriteQiraMemberSetController : BaseController
{
    /// <summary>
    /// Protected, so that the derived controller writes to the very parts whose pictures are set
    /// here.
    /// </summary>
    [Authored] protected FavoriteQiraMemberCardStatusParts favoriteQiraMemberCardStatusParts = null!;

    protected override void OnStarted()
    {
        favoriteQiraMemberCardStatusParts.SetCardDetailImage("BaseCardImage");
        favoriteQiraMemberCardStatusParts.SetAvatarImage("AvatarSampleImage");
    }
}

/// <summary>The same with a sample word in every label.</summary>
public sealed class GuildFavoriteQiraMemberDetailController : GuildFavoriteQiraMemberSetController
{
    protected override void OnStarted()
    {
        // The override replaces the base's start, so without this call the pictures wouldn't be
        // set.
        base.OnStarted();
        var page = favoriteQiraMemberCardStatusParts;
        // The setters are gathered as delegates so that one loop serves them; a label not listed
        // here gets no sample.
        Action<string>[] labels =
        [
            page.SetCardNameValueJpText, page.SetCardNameValueEnText, page.SetQiraTeamNameValueText, page.SetNickNameValueText,
            page.SetBirthdayValueText, page.SetBirthPlaceValueText, page.SetConstellationValueText, page.SetBloodTypeValueText,
            page.SetPeriodValueText,
        ];
        foreach (var write in labels) write("ほげほげ");
    }
}
