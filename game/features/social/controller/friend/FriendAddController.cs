/*
 * Turns a typed id or pass into a visit to a coach's profile, and shows a pass that the server has
 * issued. Both searches run alike: Digits checks the text, Find asks RelationShipApi, and the user
 * id in the answer opens the profile. Text that fails the check brings a message and no request.
 */
using System.Globalization;
using Duzoru.Config.Friend;
using Duzoru.Controller.Profile;
using Duzoru.EventHandler.Friend;
using Duzoru.Net.Common;
using Duzoru.Net.Http.RelationShip;
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Friend;

/// <summary>Finds a coach by her id or by the pass that she has handed out, and hands out the player's own.</summary>
public sealed class FriendAddController : SocialController, IFriendSearchEventHandler, IFriendPassIssueEventHandler,
    IFriendPassRegistEventHandler
{
    public const int PlayerIdLength = 9, PassNumbwerLength = 5;

    static readonly Popup<GeneralPopupView.InitData> InputPopup = new("FriendPassInputPopup"), IssuePopup = new("FriendPassIssuePopup");

    [Authored] TextInput searchIdText = null!;

    public void OnSearchFriend()
    {
        if (Digits(searchIdText.Value, PlayerIdLength) is { } playerId) Find(playerId, RelationShipApi.GetFindUserDataByPlayerId);
        else Say(FriendConfig.SearchFriendErrorMessage);
    }

    public void OnFriendPassIssue() => RelationShipApi.GetFriendPassNumber(answer =>
    {
        // Puts back the zeros that a number cannot hold: 42 becomes 00042, which has the length
        // that Digits asks for when it is typed in.
        var pass = answer.passNumber.ToString(CultureInfo.InvariantCulture).PadLeft(PassNumbwerLength, '0');
        // The scene may be gone when the answer comes; then no popup is opened.
        if (this.IsAlive()) Open(IssuePopup, new(pass, null, null));
    }, OnError);

    public void OnFriendPassRegist(PopupView? popupView, string friendPass) => OnHidePopup(popupView, () =>
    {
        // 00000 parses to 0 and is turned away, just like text that is no number.
        if (Digits(friendPass, PassNumbwerLength) is > 0 and var pass) Find(pass, RelationShipApi.CheckFriendPassNumber);
        else Say(FriendConfig.FriendPassErrorMessage);
    });

    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        if (pagePopupName == InputPopup.Name) Open(InputPopup, new(FriendConfig.FriendPassInputTitle, null, null), action);
        else base.OnShowPopup(pagePopupName, null);
    }

    /// <summary>
    /// NumberStyles.None admits no sign, space or separator, so -1234 fails although it has five
    /// characters. Nine digits stay below the int limit of 2147483647; ten could overflow and give
    /// null.
    /// </summary>
    static int? Digits(string text, int length) =>
        text.Length == length && int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>
    /// Started through StartAsyncCoroutine, so leaving the scene ends the search and no profile
    /// opens afterwards.
    /// </summary>
    void Find(int number, Func<int, Action<RelationShipTargetIdRes>, Errors, INubboAPI> search) =>
        StartAsyncCoroutine(FeatureApi.Ask(number, search, found => VisitProfile(found.targetUserId), OnError));
}
