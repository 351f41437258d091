using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Duzoru.View.MemberLibrary;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The rows of the syllabary above the members whom a guild can choose from.</summary>
public sealed class GuildFavoriteQiraMemberHeaderParts : MemberHeaderParts;

/// <summary>A guild's favourite by face and name.</summary>
public sealed class FavoriteQiraMemberSettingParts : Component
{
    [Authored] Text favoriteQiraMemberNameValueText = null!;
    [Authored] Image favoriteQiraMemberImage = null!;
    [Authored] CoachPortrait portrait = null!;

    public void Show(int qiraMemberMstId)
    {
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId) is not { } member) return;
        SetfavoriteQiraMemberNameValueText(member.Name);
        portrait.Show(0, qiraMemberMstId);
    }

    public void SetfavoriteQiraMemberNameValueText(string? favoriteQiraMemberNameValueString) =>
        favoriteQiraMemberNameValueText.Write(favoriteQiraMemberNameValueString);

    public void SetFavoriteMemberSprite(Sprite? sprite) => favoriteQiraMemberImage.Fit(sprite);
}
