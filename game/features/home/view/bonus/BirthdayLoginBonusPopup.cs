/*
 * Greets the player on a member's birthday. Fill finds the member by the bonus's QiraMemberMstId,
 * writes names, date and message from it, and leaves today's reward in large to FillHeader. There
 * is no sheet of days, so the base's StampAnimators stays null.
 */
using Duzoru.Config;
using Duzoru.Model.Common;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.MyPage;

public sealed class BirthdayLoginBonusPopup : BaseLoginBonusPopup
{
    [Authored] Text birthdayPopupFooterNameText = null!, birthdayPopupFooterRomajiNameText = null!, birthdayPopupFooterMessageText = null!;
    [Authored] Image birthdayPopupHeaderMember = null!;

    // 1 is the tens, 2 the ones
    [Authored] Image birthdayMonth1Image = null!, birthdayMonth2Image = null!, birthdayDay1Image = null!, birthdayDay2Image = null!;
    [Authored] Sprite[] numberImages = [];

    public void SetMonth(int month) => SetDigits(birthdayMonth1Image, birthdayMonth2Image, month);

    public void SetDay(int day) => SetDigits(birthdayDay1Image, birthdayDay2Image, day);

    protected override void Fill()
    {
        var memberId = Bonus.currentLoginBonusMst.QiraMemberMstId;
        var member = Bonus.qiraMemberdMstList.Find(one => one.QiraMemberMstId == memberId);
        birthdayPopupFooterNameText.Content = member?.Name ?? "";
        birthdayPopupFooterRomajiNameText.Content = member?.RomanizationName?.ToUpperInvariant() ?? "";
        // A member that isn't found, or has no birthday, gives the server's present date, so there
        // is still something to draw.
        var birthday = member?.Birthday ?? ServerTime.Now;
        SetMonth(birthday.Month);
        SetDay(birthday.Day);
        FillHeader();
        ShowMember(Bonus.qiraMemberdMstList, memberId, birthdayPopupHeaderMember);
        birthdayPopupFooterMessageText.Content = $"今日は{member?.NickName}の誕生日です♪\nお祝いとして、本日ログインした皆さんに\n"
            + $"{NameOf(Today?.Slot(0) ?? default)}をプレゼントいたします!!";
    }

    /// <summary>
    /// Needs the sprites for 0 to 9 in that order. 12 shows 1 and 2; 7 hides the tens and shows
    /// only 7.
    /// </summary>
    void SetDigits(Image tens, Image ones, int number)
    {
        tens.Node.Active = number >= 10;
        tens.Sprite = numberImages[number / 10];
        ones.Sprite = numberImages[number % 10];
    }

    /// <summary>
    /// 500 of gold reads 500G, and three of an item its name and ×3; kinds not listed here leave
    /// the name empty.
    /// </summary>
    static string NameOf(Reward reward) =>
        reward.Type == ObjectType.Money ? $"{reward.Count}{Currency}"
        : reward.IsCrystal || IsItemOrCard(reward) ? $"{reward.Name}×{reward.Count}"
        : "";
}
