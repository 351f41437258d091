/*
 * Lists the phrases of one tab and passes presses on to the scene, which decides. SetTabPage and
 * EditCancel only ask: the scene may first have the player confirm that edits are dropped. Then it
 * answers through FixTabPage, SetFixedMessage or SetAutoword, and SetOkButtonEnabled, or hides the
 * popup. Both lists are made by Build, which starts afresh each time.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.OptionSetting;
using Duzoru.Model.Chat;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.OptionSetting;

/// <summary>The player's phrases on two tabs, a line each. What is edited, the scene keeps.</summary>
public sealed class OptionSettingChatPopupView : PopupView
{
    public enum PageTabType { FixedMessage = 0, Autoword = 1 }

    const string templateName = "定型文{0}";

    PageTabType pageTabType;

    // the tab that is shown can't be pressed
    [Authored] Node templateDisableButton = null!;
    [Authored] Node templateEnableButton = null!;
    [Authored] Node autowordDisableButton = null!;
    [Authored] Node autowordEnableButton = null!;

    [Authored] OptionSettingChatPartsView rowTemplate = null!;
    [Authored] OptionSettingResetPartsView resetRowTemplate = null!;
    [Authored] ScrollView chatPartScrollView = null!;
    [Authored] Node okEnabledButton = null!;
    [Authored] Node okDisabledButton = null!;

    public override void DoShow(Node container, Action? action)
    {
        base.DoShow(container, action);
        SetTabPage((int)PageTabType.FixedMessage);
    }

    /// <summary>
    /// Closing goes the same way as cancelling, so edits aren't lost without a question.
    /// </summary>
    public override void Close() => EditCancel();

    public void SetTabPage(int tab) => Tell(scene => scene.OnSetTab(this, (PageTabType)tab));
    public void SendEditedText() => Tell(scene => scene.OnSendEditedText(pageTabType));
    public void EditCancel() => Tell(static scene => scene.OnEditCancel());

    /// <summary>
    /// Called by the scene once the change of tab is settled; until then the old buttons and
    /// pageTabType stand.
    /// </summary>
    public void FixTabPage(PageTabType tab)
    {
        pageTabType = tab;
        templateDisableButton.Active = tab == PageTabType.FixedMessage;
        templateEnableButton.Active = tab != PageTabType.FixedMessage;
        autowordDisableButton.Active = tab == PageTabType.Autoword;
        autowordEnableButton.Active = tab != PageTabType.Autoword;
    }

    /// <summary>
    /// Titles count the position, not the id: the first phrase is 定型文1 whatever its id. A missing
    /// text becomes an empty one.
    /// </summary>
    public void SetFixedMessage(IEnumerable<ChatFixedMessageDataModel> phrases, IReadOnlyDictionary<int, string> edited) =>
        Build(PageTabType.FixedMessage, edited, phrases.Select(static phrase => phrase.chatFixedMessageData).Select(static (row, index) =>
            (row.chatFixedMessageDataId, templateName.Filled(index + 1), row.fixedMessage ?? "")));

    /// <summary>
    /// Words of a type the enum doesn't define are left out.
    /// </summary>
    public void SetAutoword(IEnumerable<ChatAutoWordDataModel> words, IReadOnlyDictionary<int, string> edited) =>
        Build(PageTabType.Autoword, edited, words.Where(static word => Enum.IsDefined(word.AutoWordType))
            .Select(static word => (word.ChatAutoWordDataId, word.AutoWordTypeLabel, word.Message)));

    public void SetOkButtonEnabled(bool enabled)
    {
        okEnabledButton.Active = enabled;
        okDisabledButton.Active = !enabled;
    }

    void Build(PageTabType tab, IReadOnlyDictionary<int, string> edited, IEnumerable<(int Id, string Title, string Text)> phrases)
    {
        var list = chatPartScrollView.Content;
        // ToArray takes a copy, because destroying a child changes the list being walked.
        foreach (var old in list.Children.ToArray()) old.DestroyNow();
        // The new list starts at its beginning, without the old one's scrolling carrying on.
        chatPartScrollView.Velocity = default;
        list.Area!.AnchoredPosition = default;
        foreach (var (id, title, text) in phrases)
        {
            var row = rowTemplate.Node.Copy(list).Get<OptionSettingChatPartsView>()!;
            row.Node.Name = $"Phrase{list.Children.Count}";
            row.Init(tab, title, isLast: false);
            // An unsaved edit wins over the stored text, so a rebuilt tab still shows what the
            // player typed.
            row.SetInputText(id, edited.GetValueOrDefault(id, text));
        }
        resetRowTemplate.Node.Copy(list).Get<OptionSettingResetPartsView>()!.Init(tab);
    }

    static void Tell(Action<IOptionSettingEventHandler> news) => BaseController.Tell(news);
}
