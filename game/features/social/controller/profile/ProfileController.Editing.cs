/*
 * Opens the popups of a profile and carries through changes of name and comment. Both texts go
 * through Check, which turns blank ones away and lets one text at a time be with the filter. An
 * accepted comment is sent at once, while an accepted name first leads to the payment popup, whose
 * confirmation sends it. Either success ends in Changed, which renews the model, redraws the page
 * and closes the popups.
 */
using Duzoru.Config;
using Duzoru.Config.Common;
using Duzoru.Data.Coin;
using Duzoru.Data.User;
using Duzoru.EventHandler.Profile;
using Duzoru.Net.Http.Profile;
using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Duzoru.View.Deck;
using Duzoru.View.Profile;
using Engine;
using static Duzoru.Config.Profile.ProfileConfig;

namespace Duzoru.Controller.Profile;

/// <summary>The popups of a profile. One in which the player has typed stays open, with her text, until the change has succeeded.</summary>
public sealed partial class ProfileController : IProfileEditUserNameEventHandler, IProfileEditCommentEventHandler
{
    static readonly Popup<ProfileEditPopupView.InitData> EditPopup = new("ProfileEditPopup");
    static readonly Popup<ProfileEditUserNamePopupView.InitData> NamePopup = new("ProfileEditUserNamePopup");
    static readonly Popup<ProfileEditCommentPopupView.InitData> CommentPopup = new("ProfileEditCommentPopup");
    static readonly Popup<ProfileNameChangeLogPopupView.InitData> LogPopup = new(ProfileNameChangeLogPopupView.Name);
    static readonly Popup<DeckStatusPopupView.InitData> DeckPopup = new(nameof(DeckStatusPopupView));
    static readonly Popup<CommonPaymentConfirmPopupView.InitData> PaymentPopup = new("CommonPaymentConfirmPopup");

    /// <summary>A text is with the filter.</summary>
    bool onProcess;

    /// <summary>
    /// A balance that isn't there counts as 0 crystals.
    /// </summary>
    static int Crystals => CoinData.balance?.getTotal() ?? 0;

    /// <summary>
    /// The name popup learns the price and whether the crystals cover it; owning exactly the price
    /// is enough.
    /// </summary>
    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        var (model, price) = (profileModel, LoadedConfig.ChangeNameCoin);
        if (pagePopupName == EditPopup.Name) Open(EditPopup, new(model.GetUserNameChangeLogModelList().Count > 0), action);
        else if (pagePopupName == DeckPopup.Name) Open(DeckPopup, new(model.GetDeckModel(), model.GetJobBonusModel()), action);
        else if (pagePopupName == CommentPopup.Name) Open(CommentPopup, new(model.Comment ?? "", LoadedConfig.UserCommentLength), action);
        else if (pagePopupName == LogPopup.Name) Open(LogPopup, new(model.GetUserNameChangeLogModelList()), action);
        else if (pagePopupName == NamePopup.Name)
            Open(NamePopup, new(model.UserName ?? "", LoadedConfig.UserNameLength, price, Crystals >= price), action);
        else base.OnShowPopup(pagePopupName, action);
    }

    public void OnEditUserName(string userName)
    {
        // Catches the empty and the unchanged name before the filter is troubled. A name of spaces
        // only gets past the first test and is turned away in Check.
        if (userName == "") Say(EditUserNameErrorMessage);
        else if (userName == profileModel.UserName) Say(NotEditUserNameErrorMessage);
        else Check(userName, AskForCrystals);

        void AskForCrystals()
        {
            // Price and balance are read again after the filter's answer, so the payment popup
            // shows them as they are then. With 120 crystals and a price of 50 it shows 120 before
            // and 70 after.
            var price = LoadedConfig.ChangeNameCoin;
            var words = EditUserNameCoinCountMessage.Filled(price);
            Open(PaymentPopup, new(EditUserNameConfirmMessage, isSupportRichText: false, words, Crystals, Crystals - price,
                () => StartAsyncCoroutine(profileModel.AsyncSetUserName(userName, OnSuccessSetUserName, OnError)), null));
        }
    }

    /// <summary>
    /// Check refuses empty text as well, so a comment can be replaced here but not emptied.
    /// </summary>
    public void OnEditComment(string comment) =>
        Check(comment, () => StartAsyncCoroutine(profileModel.AsyncSetComment(comment, OnSuccessSetComment, OnError)));

    void Check(string text, Action accepted)
    {
        // A second text sent while one is being checked is dropped without a message.
        if (onProcess) return;
        if (string.IsNullOrWhiteSpace(text))
        {
            Say(CommonMessageConfig.SpaceErrorMessage);
            return;
        }
        // Raised only after the blank test, whose early return would otherwise leave it up and
        // shut out later edits. Both outcomes of the filter lower it again.
        onProcess = true;
        TypedText.Check(text, () =>
        {
            onProcess = false;
            // The screen may have gone while the filter was working; nothing may be opened or sent
            // from it then.
            if (this.IsAlive()) accepted();
        }, () => onProcess = false);
    }

    void OnSuccessSetUserName(ProfileApi.SetUserNameRes answer)
    {
        profileModel.SetUserNameChangeLogModelList(answer.userNameChangeLogList);
        Changed(answer.userData, answer.message);
    }

    void OnSuccessSetComment(ProfileApi.SetCommentRes answer) => Changed(answer.userData, answer.message);

    void Changed(UserDataRecord? user, string? message)
    {
        profileModel.SetUserModel(user);
        SetView();
        // The message is handed over to follow the closing of the popups, not to come before it.
        OnHidePopupAll(() => Say(message.Literal()));
    }
}
