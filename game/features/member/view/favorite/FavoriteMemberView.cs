/*
 * Fills the card of one favourite member, or marks its place as empty. SetData decides: a null
 * model goes to SetNoData, while any other sets the texts at once and starts two loads whose
 * pictures fade in when they are handed over. The love level isn't part of the model and comes
 * through SetLovePoint.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.Member;
using Duzoru.Model.QiraMember;
using Duzoru.View.MemberLibrary;
using Engine;

namespace Duzoru.View.FavoriteMember;

/// <summary>The card of one favourite.</summary>
public sealed class FavoriteMemberView : Component
{
    [Spare] public enum FavoriteMemberRank { God = 0, Second = 1, Third = 2 }

    [Authored] Image memberImage = null!, memberNameImage = null!;
    [Authored] Text memberNameText = null!, teamText = null!, nicknameText = null!;
    [Authored] Text birthdayText = null!, birthplaceText = null!, constellationText = null!;

    /// <summary>The facts with their headings, which an empty place doesn't have.</summary>
    [Authored] Node facts = null!;

    [Authored] Node noDataVisual = null!, lovePointObject = null!;
    [Authored] Text lovePointText = null!;

    [Authored] public Node EffFavoriteMemberParticle { get; private set; } = null!;

    public void SetData(QiraMemberMstModel? model)
    {
        if (model == null)
        {
            SetNoData();
            return;
        }
        SetText(model);
        SetMemberNameImage(model);
        SetMemberImage(model);
    }

    public void SetText(QiraMemberMstModel model)
    {
        teamText.Content = model.Team;
        teamText.Color = TeamColors.Of(model);
        // Nickname, birthplace and constellation may be null, which gives an empty text beside a
        // heading that stays.
        nicknameText.Content = model.NickName ?? "";
        birthdayText.Content = model.BirthdayText;
        birthplaceText.Content = model.Birthplace ?? "";
        constellationText.Content = model.Constellation ?? "";
        facts.Active = EffFavoriteMemberParticle.Active = true;
    }

    /// <summary>
    /// The name of a member is a picture. Run starts its load and doesn't hold up the caller, so
    /// the plate may come later than the texts.
    /// </summary>
    public void SetMemberNameImage(QiraMemberMstModel model) =>
        Run(QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(model, plate => memberNameImage.FadeIn(plate)));

    public void SetMemberImage(QiraMemberMstModel model) =>
        Run(QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(model, face => memberImage.FadeIn(face)));

    public void SetNoData() => (memberNameText.Content, noDataVisual.Active) = ("未設定", true);

    public void SetLovePoint(int lovePoint)
    {
        // SetLovePointObject(false) hides the level again and leaves the number in place.
        lovePointText.Content = $"{lovePoint}";
        SetLovePointObject(true);
    }

    public void SetLovePointObject(bool isView) => lovePointObject.Active = isView;
}
