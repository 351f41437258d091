/*
 * Offers the profile's edit menu and the two popups for entering a name or a comment. Each Show
 * accepts only its own InitData and otherwise returns without showing anything. The entry popups
 * set the length limit before base.Show and the current text after it. Their OverLimit and
 * UnderLimit methods then switch okButton, and for a name the coins count as well.
 */
using System.Globalization;
using Duzoru.Config;
using Duzoru.Data.Coin;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Profile;

/// <summary>Leads to the name, the comment and the earlier names.</summary>
public sealed class ProfileEditPopupView : PopupView
{
    public sealed record InitData(bool hasUserNameChangeLog);

    [Authored] Button profileNameChangeLogButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData menu) return;
        profileNameChangeLogButton.Interactable = menu.hasUserNameChangeLog;
        base.Show(container, data, action);
    }
}

public sealed class ProfileEditUserNamePopupView : EntryPopup
{
    public enum YesButtonState { Disabled = 0, Enabled = 1, Lack = 2 }

    public sealed record InitData(string userName, int userNameLength, int changeNameCoin, bool isEnoughCoin);

    /// <summary>
    /// Set before the field gets its text, because the limit methods and SetState read it.
    /// </summary>
    InitData offer = null!;

    [Authored] TextCountInputField userNameInputField = null!;
    [Authored] Text descriptionText = null!;
    [Authored] Text popupYesButtonLackParts = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        var culture = CultureInfo.InvariantCulture;
        // A price of 100 with a balance of 30 leaves 70 missing, and an absent balance counts as
        // 0. With enough coins the result is 0 or less, but SetState hides that text while
        // isEnoughCoin is true.
        var missing = given.changeNameCoin - (CoinData.balance?.getTotal() ?? 0);
        offer = given;
        userNameInputField.SetMaxCharacterLimit(offer.userNameLength);
        userNameInputField.PlaceholderText!.Content = "{0}文字以内で入力してください。".Filled(offer.userNameLength);
        var yellow = TextColorConfig.GetHtmlColor(TextColorConfig.TextColor.Yellow);
        descriptionText.Content = "<color={0}>クリスタル×{1}</color>を消費して\n名前を変更しますか？".Filled(yellow, offer.changeNameCoin);
        popupYesButtonLackParts.Content = "クリスタルがあと{0:#,0}個足りません".Filled(missing);
        base.Show(container, data, action);
        userNameInputField.Text = offer.userName;
    }

    public void OnInputFieldOverLimit() => SetState(YesButtonState.Disabled);
    /// <summary>
    /// The field starts with the current name, so this keeps okButton off until the name differs;
    /// typing the old name again turns it off once more.
    /// </summary>
    public void OnInputFieldUnderLimit() =>
        SetState(userNameInputField.Text == offer.userName ? YesButtonState.Disabled : YesButtonState.Enabled);

    void SetState(YesButtonState state)
    {
        // Too few coins override whichever state was asked for, so no edit can switch okButton on.
        if (!offer.isEnoughCoin) state = YesButtonState.Lack;
        okButton.Interactable = state == YesButtonState.Enabled;
        popupYesButtonLackParts.Node.Active = state == YesButtonState.Lack;
    }
}

public sealed class ProfileEditCommentPopupView : EntryPopup
{
    public sealed record InitData(string comment, int userCommentLength);

    [Authored] TextCountInputField commentInputField = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData given) return;
        commentInputField.SetMaxCharacterLimit(given.userCommentLength);
        commentInputField.PlaceholderText!.Content = "{0}文字以内で入力してください".Filled(given.userCommentLength);
        base.Show(container, data, action);
        commentInputField.Text = given.comment;
    }

    public void OnCommentInputFieldOverLimit() => okButton.Interactable = false;
    /// <summary>
    /// Only the length counts here: unlike a name, an unchanged comment leaves okButton on.
    /// </summary>
    public void OnCommentInputFieldUnderLimit() => okButton.Interactable = true;
}
