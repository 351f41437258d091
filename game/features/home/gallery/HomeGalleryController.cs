/*
 * Fills a scrolling list of buttons at the start, each of which opens one login bonus, pack or
 * poster popup with sample data. OnStarted first sets the emblem, trend and slide images, then
 * calls Add once for each entry. The posters are read once, at the start, but a bonus or a pack is
 * put together only when its button is pressed, so the login bonus master must be filled by then.
 * The two hide handlers pass straight on to OnHidePopup.
 */
using Duzoru.Config.Guild;
using Duzoru.Controller.Common;
using Duzoru.Data.MyPage;
using Duzoru.EventHandler.MyPage;
using Duzoru.Model.Appeal;
using Duzoru.Model.MyPage;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.MyPage;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.Controller.MyPage;

/// <summary>Opens what greets a player at home with sample data, whatever the day, and shows the small parts that no screen uses.</summary>
public sealed class HomeGalleryController : BaseController, ILoginBonusEventHandler
{
    /// <summary>
    /// Ids of login bonus master rows. Each needs a row in the master, because ShowBonus relies on
    /// finding one.
    /// </summary>
    const int Standard = 1, Event = 2, Beginner = 3, Birthday = 121;

    static readonly Popup<MyPageAppealPopup.InitialData> Poster = new(nameof(MyPageAppealPopup));

    [Authored] Node rows = null!, row = null!;
    [Authored] GuildRankImage[] emblems = [];
    [Authored] GuildRankingComparisonImage[] trends = [];
    [Authored] MyPageSlideIconParts[] slides = [];

    static UserModel Player => UserModelRepository.Instance.GetOwn()!;

    public void OnChangeAnimation(Animator popupAnimator, Animator[] stampAnimators) { }

    public void OnHideLoginBonusPopup(PopupView popupView, Action? action) => OnHidePopup(popupView, action);

    public void OnHideHelpPackLoginBonusPopup(PopupView popupView, Action? action) => OnHidePopup(popupView, action);

    protected override void OnStarted()
    {
        // The place in the array is the rank itself, from 0. A place whose number GuildRankType
        // doesn't define gets the empty image.
        foreach (var (rank, emblem) in emblems.Index())
            if (Enum.IsDefined((GuildRankType)rank)) emblem.SetImage(rank);
            else emblem.SetEmptyImage();
        // The comparison types count from 1, so the first image shows type 1.
        foreach (var (i, trend) in trends.Index()) trend.SetImage((GuildRankingComparisonType)(i + 1));
        foreach (var (i, slide) in slides.Index()) slide.SetSlideIconOnImage(i == 0);
        Add("毎日 5日目", () => ShowBonus(Standard, 5));
        Add("お祭り 3日目", () => ShowBonus(Event, 3));
        Add("はじめて 2日目", () => ShowBonus(Beginner, 2));
        Add("はじめて 7日目", () => ShowBonus(Beginner, 7));
        Add("お誕生日", () => ShowBonus(Birthday, 1));
        Add("スタンプのない日", () => ShowBonus(Standard, 11));
        Add("パック", () => ShowPack(daysLeft: 12));
        Add("パックの最後の日", () => ShowPack(daysLeft: 0));
        // GetAll instead of FindOpend, so posters outside their dates or for other systems are
        // listed too.
        foreach (var appeal in AppealModelRepository.Instance.GetAll())
            Add(appeal.Title ?? "", () => Open(Poster, new(appeal.AppealMstId)));
        Add("パックのポスター", () => OnShowPopup(nameof(MyPageHelpPackAppealPopup),
            new MyPageHelpPackAppealPopup.InitialData("まいにちクリスタル", "appeal", "home_poster_pack"), null));
    }

    void Add(string title, Action open)
    {
        // The row must have a Button on itself and a child named Title with a Text.
        var link = row.Copy(rows);
        link.Find("Title")!.Get<Text>()!.Content = title;
        link.Get<Button>()!.OnClick.Add(open);
    }

    void ShowBonus(int loginBonusMstId, int day)
    {
        // GetAll makes one model for each record it is given, so the single record here is always
        // at index 0.
        var bonus = LoginBonusDataModelRepository.Instance.GetAll([new() { loginBonusMstId = loginBonusMstId, dayCount = day }])[0];
        var kind = LoginBonusMstModelRepository.Instance.GetByLoginBonusId(loginBonusMstId)!;
        // The name of the enum value is also the name of the popup to open, so renaming one
        // without the other breaks the link.
        var template = (MyPageController.LoginBonusPopup)kind.DisplayType;
        OnShowPopup(template.ToString(), LoginBonusPopupData.Of(bonus, kind, Player, null), null);
    }

    void ShowPack(int daysLeft)
    {
        // With 12 days left at 15:00, the end is 12.6 days after this midnight, and getDaysLeft
        // cuts that to 12. With 0 the pack ends now and may be bought again.
        var pack = new HelpPackDataRecord
        {
            amount = 30,
            ticketEndDatetime = ServerTime.Now.AddDays(daysLeft),
            allowNextPurchase = daysLeft == 0 ? HelpPackLoginBonusPopup.IS_REPURCHASE : 0,
        };
        OnShowPopup(nameof(HelpPackLoginBonusPopup),
            new HelpPackLoginBonusPopupData(pack, QiraMemberMstModelRepository.Instance.GetAll(), Player, null), null);
    }
}
