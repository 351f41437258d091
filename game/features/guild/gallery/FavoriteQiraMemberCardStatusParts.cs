/*
 * Fills a member's profile with two pictures and nine labels, each through a setter of its own.
 * The setters share no state, so a caller may use them in any order and call one again to replace
 * its value. A label's text may be null, which is why each setter also hands Write a message
 * saying that this particular value doesn't exist. The two button handlers only write a debug
 * line.
 */
using Engine;

namespace Duzoru.View.Guild;

/// <summary>A member's profile whose every word and picture is handed in.</summary>
public sealed class FavoriteQiraMemberCardStatusParts : Component
{
    /// <summary>
    /// Shared by the four labels that hold a name; the others pass a message about their own value.
    /// </summary>
    const string NoName = "名前が存在しない";

    [Authored] Image cardDetailImage = null!, avatarImage = null!;
    [Authored] Text cardNameValueJpText = null!, cardNameValueEnText = null!, qiraTeamNameValueText = null!, nickNameValueText = null!;
    [Authored] Text birthdayValueText = null!, birthPlaceValueText = null!, constellationValueText = null!;
    [Authored] Text bloodTypeValueText = null!, periodValueText = null!;

    /// <summary>
    /// Unlike the avatar's setter, this one passes no message along with the picture's name.
    /// </summary>
    public void SetCardDetailImage(string? name) => cardDetailImage.ShowSample(name);
    public void SetAvatarImage(string? name) => avatarImage.ShowSample(name, "アバター画像が存在しない");
    public void SetCardNameValueJpText(string? text) => cardNameValueJpText.Write(text, NoName);
    public void SetCardNameValueEnText(string? text) => cardNameValueEnText.Write(text, NoName);
    public void SetQiraTeamNameValueText(string? text) => qiraTeamNameValueText.Write(text, NoName);
    public void SetNickNameValueText(string? text) => nickNameValueText.Write(text, NoName);
    public void SetBirthdayValueText(string? text) => birthdayValueText.Write(text, "生年月日が存在しない");
    public void SetBirthPlaceValueText(string? text) => birthPlaceValueText.Write(text, "出身地が存在しない");
    public void SetConstellationValueText(string? text) => constellationValueText.Write(text, "星座が存在しない");
    public void SetBloodTypeValueText(string? text) => bloodTypeValueText.Write(text, "血液型が存在しない");
    public void SetPeriodValueText(string? text) => periodValueText.Write(text, "期生が存在しない");
    public void OnSelfIntroductionButton() => Log.Debug("OnSelfIntroductionButton()");
    public void OnOtherButton() => Log.Debug("OnOtherButton()");
}
