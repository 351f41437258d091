/*
 * Drives the strip in which the player writes: which of the two button lists is open, which
 * buttons they hold, and what covers the strip. Init closes the lists and sets the length limits,
 * and Fill rebuilds both lists from their models. Opening and closing both go through ShowList, so
 * that the panel and its two toggle buttons change together. A stamp's picture comes later than
 * its button, from a routine started as the button is added.
 */
using Duzoru.AssetBundle.Chat;
using Duzoru.Config;
using Duzoru.Model.Chat;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Chat;

/// <summary>The strip to write with, in the chat popup and in the battles: a field, and pages of phrases and of stamps.</summary>
public sealed class ChatInputPartsView : Component
{
    /// <summary>
    /// The numbers are put into chatInputListViewChanger.Current, so they must keep to the order of
    /// its authored views.
    /// </summary>
    public enum ChatInputList { FixedMessage = 0, Stamp = 1 }

    /// <summary>What a tap on a list's button does next.</summary>
    public enum ButtonMode { Close = 0, Open = 1 }

    public const int ChatFixedMessageListPageMaxCount = 6, ChatStampListPageMaxCount = 8;

    /// <summary>The field takes more than may be sent, so that a text can be seen to be too long.</summary>
    const int Beyond = 100;

    [Authored] ViewChanger chatInputListViewChanger = null!;
    [Authored] ButtonPages chatFixedMessageScrollView = null!;
    [Authored] ButtonPages chatStampScrollView = null!;
    [Authored] ChatFixedMessageButtonView chatFixedMessageButtonPrefab = null!;
    [Authored] ChatStampButtonView chatStampButtonPrefab = null!;
    [Authored] ViewChanger chatFixedMessageListButtonViewChanger = null!;
    [Authored] ViewChanger chatStampListButtonViewChanger = null!;
    [Authored] ChatMessageInputFieldView chatMessageInputFieldView = null!;
    [Authored] Node chatInputDisabledImage = null!;
    [Authored] Node chatInputDisabledButton = null!;
    [Authored] Text[] placeholderList = [];
    [Authored] TextInput chatMessageInputFieldButton = null!;

    public bool IsListOpen => chatInputListViewChanger.Node.Active;

    public void Init()
    {
        CloseChatInputList();
        var longest = LoadedConfig.MaxFreeMessageLength;
        foreach (var placeholder in placeholderList) placeholder.Content = "最大{0}文字".Filled(longest);
        // A longest of 50 puts "最大50文字" into the placeholders but lets 150 characters into the
        // field, so the field alone doesn't hold a text to the sendable length.
        chatMessageInputFieldButton.Limit = longest + Beyond;
    }

    /// <summary>Makes all buttons anew, and fills the last page of stamps up with empty ones.</summary>
    public void Fill(List<ChatFixedMessageDataModel> phrases, List<ChatStampMstModel> stamps)
    {
        ResetChatFixedMessageButtons();
        phrases.ForEach(AddChatFixedMessageButton);
        ResetChatStampButtons();
        stamps.ForEach(AddChatStampButton);
        // With 10 stamps count runs from 10 to 15 and adds six empty buttons, which makes two full
        // pages of 8. With 0, 8 or 16 stamps the condition fails at once and none is added.
        for (var count = stamps.Count; count % ChatStampListPageMaxCount != 0; count++) AddChatStampDummyButton();
    }

    public void ResetChatFixedMessageButtons() => chatFixedMessageScrollView.Clear();
    public void ResetChatStampButtons() => chatStampScrollView.Clear();

    public void AddChatFixedMessageButton(ChatFixedMessageDataModel model) =>
        chatFixedMessageScrollView.Add(chatFixedMessageButtonPrefab, ChatFixedMessageListPageMaxCount).SetFixedMessageDataModel(model);

    public void AddChatStampButton(ChatStampMstModel stampModel)
    {
        var button = chatStampScrollView.Add(chatStampButtonPrefab, ChatStampListPageMaxCount);
        button.SetStampMstModel(stampModel);
        Run(ChatAssetLoader.Instance.LoadStampSprite(stampModel, button.SetImage));
    }

    /// <summary>
    /// Such a button never gets a model, so a tap on it finds no stamp to send.
    /// </summary>
    public void AddChatStampDummyButton() => chatStampScrollView.Add(chatStampButtonPrefab, ChatStampListPageMaxCount);

    /// <summary>
    /// Takes true for a player who may write; the covering button shows on false.
    /// </summary>
    public void SetPenaltyEnabled(bool enabled) => chatInputDisabledButton.Active = !enabled;
    public void SetEnabled(bool enabled) => chatInputDisabledImage.Active = !enabled;
    public void SetChatContractPopupView(ChatContractPopupView view) => chatMessageInputFieldView.SetChatContractPopupView(view);

    public void OpenChatFixedMessageList() => ShowList(ChatInputList.FixedMessage);
    public void OpenChatStampList() => ShowList(ChatInputList.Stamp);
    public void CloseChatInputList() => ShowList(null);

    /// <summary>
    /// Null closes the panel and leaves its Current as it was. The open list's own button gets
    /// Close, because the next tap on it closes the list, and the other gets Open. With null both
    /// get Open.
    /// </summary>
    void ShowList(ChatInputList? list)
    {
        if (list != null) chatInputListViewChanger.Current = (int)list;
        chatInputListViewChanger.Node.Active = list != null;
        chatFixedMessageListButtonViewChanger.Current = (int)(list == ChatInputList.FixedMessage ? ButtonMode.Close : ButtonMode.Open);
        chatStampListButtonViewChanger.Current = (int)(list == ChatInputList.Stamp ? ButtonMode.Close : ButtonMode.Open);
    }
}
