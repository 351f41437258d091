/*
 * Keeps the player's unsaved phrases while the popup is open and sends them to the server.
 * OnSetTab fills a tab, OnEditText records each difference, and OnSendEditedText has the texts
 * judged before saving them. All of it rests on edited, whose ids count only for editedTab, so
 * changing the tab or cancelling goes through AfterDiscarding. Saving and resetting empty edited
 * themselves and then close the popup directly.
 */
using System.Collections;
using Duzoru.Config.Common;
using Duzoru.Data.Chat;
using Duzoru.Model.Chat;
using Duzoru.Net.Http.Chat;
using Duzoru.View.Common;
using Duzoru.View.OptionSetting;
using static Duzoru.View.OptionSetting.OptionSettingChatPopupView;

namespace Duzoru.Controller.OptionSetting;

public sealed partial class OptionSettingController
{
    const string AskToReset = "初期設定にしてもよろしいですか？", PhrasesSaved = "編集内容を保存しました";

    /// <summary>The texts that differ from the stored ones, by their ids. They belong to one tab: leaving it discards them.</summary>
    readonly Dictionary<int, string> edited = [];

    PageTabType editedTab;
    OptionSettingChatPopupView? optionPopupView;
    /// <summary>
    /// True while verdicts are awaited; a second press of OK in that time does nothing.
    /// </summary>
    bool isJudging;

    static List<ChatFixedMessageDataModel> FixedMessages => ChatFixedMessageDataModelRepository.Instance.GetAll();
    static List<ChatAutoWordDataModel> AutoWords => ChatAutoWordDataModelRepository.Instance.GetAll();

    public void LoadChatInfo()
    {
        if (FixedMessages.Count == 0) ChatApi.GetFixedMessageList(null, OnShowErrorPopup);
        if (AutoWords.Count == 0) ChatApi.GetAutoWordList(null, OnShowErrorPopup);
    }

    public void OnSetTab(OptionSettingChatPopupView optionPopupView, PageTabType pageTabType)
    {
        this.optionPopupView = optionPopupView;
        if (!Enum.IsDefined(pageTabType)) return;
        // Showing the same tab again keeps its edits. For another one the player may refuse, and
        // then neither tab nor edits change.
        if (pageTabType == editedTab) ShowTab();
        else AfterDiscarding(ShowTab);

        void ShowTab()
        {
            optionPopupView.FixTabPage(editedTab = pageTabType);
            if (pageTabType == PageTabType.FixedMessage) optionPopupView.SetFixedMessage(FixedMessages, edited);
            else optionPopupView.SetAutoword(AutoWords, edited);
            UpdateOkButtonEnabled(pageTabType);
        }
    }

    public void OnEditText(PageTabType pageTabType, int chatFixedMessageDataId, string inputString)
    {
        // An id means something only within its tab, so a report from the other one is dropped.
        if (pageTabType != editedTab) return;
        // Typing the stored text again takes the entry out: はい changed to はいは and back leaves
        // nothing to save, and OK goes off if no other text is edited.
        if (inputString == StoredText(pageTabType, chatFixedMessageDataId)) edited.Remove(chatFixedMessageDataId);
        else edited[chatFixedMessageDataId] = inputString;
        UpdateOkButtonEnabled(pageTabType);
    }

    public void OnSendEditedText(PageTabType pageTabType)
    {
        if (!isJudging) Run(Steps());

        IEnumerator Steps()
        {
            var verdicts = new List<bool>();
            // A copy, so that the texts sent are the very ones judged, even if edited changes
            // meanwhile.
            var texts = edited.ToArray();
            isJudging = true;
            // Verdicts may come in any order: only their number and a single false matter, and one
            // unfit text holds back all.
            foreach (var text in texts) TypedText.Judge(text.Value, verdicts.Add);
            while (verdicts.Count < texts.Length) yield return null;
            isJudging = false;

            if (verdicts.Contains(false)) OnShowOkPopup(TypedText.Unfit, null, null);
            else if (texts.Length == 0) ClosePhrases();
            else if (pageTabType == PageTabType.FixedMessage)
                ChatApi.SetFixedMessage([.. texts.Select(static text => new FixedMessage(text.Key, text.Value))],
                    _ => Saved(), OnShowErrorPopup);
            else ChatApi.SetAutoWord([.. texts.Select(static text => new AutoWord(text.Key, text.Value))], _ => Saved(), OnShowErrorPopup);
        }

        void Saved()
        {
            // Emptied only after success; on an error the edits stay for another try.
            edited.Clear();
            OnShowOkPopup(PhrasesSaved, null, ClosePhrases);
        }
    }

    public void OnResetText(PageTabType pageTabType)
    {
        OnShowConfirmPopup(AskToReset, () =>
        {
            if (pageTabType == PageTabType.FixedMessage) ChatApi.ResetFixedMessage(_ => WasReset(), OnShowErrorPopup);
            else ChatApi.ResetAutoWord(_ => WasReset(), OnShowErrorPopup);
        }, null, null);

        void WasReset()
        {
            edited.Clear();
            OnShowOkPopup(PhrasesSaved, ClosePhrases, null);
        }
    }

    public void OnEditCancel() => AfterDiscarding(ClosePhrases);

    /// <summary>
    /// One edited text that is empty or too long bars OK: 16 characters in an Autoword, 21 in a
    /// fixed message.
    /// </summary>
    void UpdateOkButtonEnabled(PageTabType tab) => optionPopupView?.SetOkButtonEnabled(
        edited.Count > 0 && edited.Values.All(text => text.Length >= 1 && text.Length <= OptionSettingChatPartsView.LimitOf(tab)));

    void AfterDiscarding(Action goOn)
    {
        // Joined delegates run in order: Clear comes before goOn, so a new tab isn't filled with
        // the old tab's edits.
        if (edited.Count == 0) goOn();
        else OnShowConfirmPopup(CommonMessageConfig.AskToDiscard, edited.Clear + goOn, null, null);
    }

    void ClosePhrases() => OnHidePopup(optionPopupView, null);

    static string? StoredText(PageTabType tab, int id) => tab == PageTabType.FixedMessage
        ? FixedMessages.Find(phrase => phrase.chatFixedMessageData.chatFixedMessageDataId == id)?.chatFixedMessageData.fixedMessage
        : AutoWords.Find(word => word.ChatAutoWordDataId == id)?.Message;
}
