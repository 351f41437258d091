/*
 * Fills a member's page with her names, profile, album count, favourite badges, pictures and
 * avatar. The text setters go through Write, which logs a missing value and leaves the old text
 * standing. The avatar hangs on two flags, whether it is wanted and whether it is ready, and
 * ShowOrHideAvater brings both together. SetAvatar and the page's tabs can thus act in any order.
 */
using Duzoru.Model.User;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Engine;

namespace Duzoru.View.MemberLibrary;

/// <summary>What a member's page says and shows of her.</summary>
public sealed class MemberStatusParts : Component
{
    const string NoName = "名前が存在しない", UnknownBloodType = "不明";
    const int PortraitLayer = 2;

    [Authored] Image keyVisualImage = null!, cardNameValueJpImage = null!;
    [Authored] SkeletonAvatar skeletonAvatar = null!;

    /// <summary>For a page without a name plate.</summary>
    [Authored(Optional = true)] Text? cardNameValueJpText;

    [Authored] Text cardNameValueEnText = null!, qiraTeamNameValueText = null!, nickNameValueText = null!;
    [Authored] Text birthdayValueText = null!, birthPlaceValueText = null!, constellationValueText = null!;
    [Authored] Text bloodTypeValueText = null!, periodValueText = null!, albumButtonCountValueText = null!;
    [Authored] Node albumButton = null!, albumDisableButton = null!;
    [Authored] Node favoriteMember1Badge = null!, favoriteMember2Badge = null!, favoriteMember3Badge = null!;

    /// <summary>
    /// The avatar is seen only when both hold. It is wanted by default, so a page without tabs need
    /// not ask for it.
    /// </summary>
    bool isAvatarWanted = true, isAvatarReady;

    public void SetCardNameValueJpImage(Sprite? sprite)
    {
        cardNameValueJpImage.Sprite = sprite;
        cardNameValueJpImage.Enabled = sprite != null;
    }

    public void SetImage(Sprite? sprite) => SetMixImage(new(sprite));

    /// <summary>
    /// Switches the image off when the holder has no sprite, so that no blank picture is drawn.
    /// </summary>
    public void SetMixImage(MixImageHolder picture)
    {
        picture.SetImage(keyVisualImage);
        keyVisualImage.Enabled = picture.ImageSprite != null;
    }

    /// <summary>
    /// Null skips the correction and goes on to Write, which reports it.
    /// </summary>
    public void SetCardNameValueJpText(string? name) =>
        Write(cardNameValueJpText, name == null ? null : MemberNameCharacterCodeCorrector.MemberNameCorrect(name), NoName);

    public void SetCardNameValueEnText(string? name) => Write(cardNameValueEnText, name, NoName);
    public void SetQiraTeamNameValueText(string? team) => Write(qiraTeamNameValueText, team, NoName);
    public void SetNickNameValueText(string? nickName) => Write(nickNameValueText, nickName, NoName);
    public void SetBirthdayValueText(string? birthday) => Write(birthdayValueText, birthday, "生年月日が存在しない");
    public void SetBirthPlaceValueText(string? place) => Write(birthPlaceValueText, place, "出身地が存在しない");
    public void SetConstellationValueText(string? sign) => Write(constellationValueText, sign, "星座が存在しない");
    /// <summary>
    /// Adds the suffix for a known type, so "A" becomes "A型". The word for unknown stays as it is,
    /// and null is passed on to be logged.
    /// </summary>
    public void SetBloodTypeValueText(string? type) =>
        Write(bloodTypeValueText, type is null or UnknownBloodType ? type : $"{type}型", "血液型が存在しない");
    public void SetPeriodValueText(string? period) => Write(periodValueText, period, "期生が存在しない");

    /// <summary>
    /// One of the two buttons shows: with 3 the live one, with 0 or less the disabled one.
    /// </summary>
    public void SetAlbumButtonCountValue(int n)
    {
        albumButtonCountValueText.Content = $"{n}枚";
        albumButton.Active = n > 0;
        albumDisableButton.Active = n < 1;
    }

    /// <summary>
    /// Treats the whole album corner alike and so overrides the choice between the buttons. A later
    /// SetAlbumButtonCountValue turns one of them on again, so the order of the two calls matters.
    /// </summary>
    public void SetAlbumButton(bool isViewAlbum) =>
        albumButton.Active = albumDisableButton.Active = albumButtonCountValueText.Enabled = isViewAlbum;

    /// <summary>Hides none: the badges lie on one spot, the later on top.</summary>
    public void SetFavoritMember(int qiraMemberMstId, UserModel userModel)
    {
        // The |= turns a badge on but leaves a lit one alone, so calls for several members add up.
        favoriteMember1Badge.Active |= userModel.FavoriteQiraMember1 == qiraMemberMstId;
        favoriteMember2Badge.Active |= userModel.FavoriteQiraMember2 == qiraMemberMstId;
        favoriteMember3Badge.Active |= userModel.FavoriteQiraMember3 == qiraMemberMstId;
    }

    /// <summary>
    /// The only way here to put badges out. Call it before SetFavoritMember when the page moves on
    /// to another member, or the former one's badge stays.
    /// </summary>
    public void HideFavoriteMemberBadge() =>
        favoriteMember1Badge.Active = favoriteMember2Badge.Active = favoriteMember3Badge.Active = false;

    public void SetAvatar(int qiraMemberMstId, int costumeMstId)
    {
        isAvatarReady = false;
        // Hides the former avatar at once, as nothing is ready at this point; the callback shows
        // the new one when its setup is done.
        ShowOrHideAvater(isAvatarWanted);
        skeletonAvatar.Setup(qiraMemberMstId, costumeMstId, () =>
        {
            isAvatarReady = true;
            // the other tab may have been opened meanwhile
            ShowOrHideAvater(isAvatarWanted);
            skeletonAvatar.SetAnimatorLayerWeight(PortraitLayer, 1);
        });
    }

    /// <summary>
    /// Remembers the wish even while the avatar is loading, so that the setup callback can honour
    /// it.
    /// </summary>
    public void ShowOrHideAvater(bool isShowAvatar)
    {
        isAvatarWanted = isShowAvatar;
        // The animator and the shadow are switched, not the avatar's node itself. The node must
        // have a child called "ShadowImage".
        skeletonAvatar.skeletonAnimator.Enabled = skeletonAvatar.Node.Find("ShadowImage")!.Active = isShowAvatar && isAvatarReady;
    }

    public void OnSelfIntroductionButton() => Log.Debug("OnSelfIntroductionButton()");
    public void OnOtherButton() => Log.Debug("OnOtherButton()");

    /// <summary>
    /// A page without this text is no error, and the value is simply dropped. A null value is
    /// logged either way.
    /// </summary>
    static void Write(Text? text, string? value, string lack)
    {
        if (value == null) Log.Error(lack);
        else text?.Content = value;
    }
}
