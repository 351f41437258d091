/*
 * Tells a player that the account is locked, choosing between the temporary and the permanent
 * wording by isForeverBan. Show accepts only its own InitData; with other data it returns and
 * nothing appears.
 */
using Duzoru.View.Common;
using Duzoru.View.WebView;
using Engine;

namespace Duzoru.View.Login.Popup;

/// <summary>The account is locked, for a time or for good.</summary>
public sealed class BanPopupView : PopupView
{
    const string temporaryBanText = "不正行為を確認した為\nアカウントを一時停止いたしました\n万が一、不正行為に心当たりがない場合\nお問い合わせ下さい";
    const string foreverBanText = "不正行為を確認した為\nアカウントを停止いたしました\n万が一、不正行為に心当たりがない場合\nお問い合わせ下さい";

    public sealed record InitData(bool isForeverBan, Action? closeAction);

    [Authored] Text descriptionText = null!;
    /// <summary>For players who don't know why.</summary>
    [Authored(Optional = true)] ShowWebViewPopupButton? contactButton;
    [Authored(Optional = true)] HidePagePopupButton? closeButton;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData ban) return;
        descriptionText.Content = ban.isForeverBan ? foreverBanText : temporaryBanText;
        // Both ways out lead to the same action. Without one, the buttons keep whatever they were
        // set up with.
        if (ban.closeAction != null)
        {
            contactButton?.SetCloseAction(ban.closeAction);
            closeButton?.SetAction(ban.closeAction);
        }
        // Comes last, so the popup opens with its text and actions in place.
        base.Show(container, data, action);
    }
}
