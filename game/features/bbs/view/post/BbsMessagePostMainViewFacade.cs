using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Bbs.MessagePost;

/// <summary>The form for a reply, with the name of whom it answers.</summary>
public sealed class BbsMessagePostMainViewFacade : Component
{
    [Authored] TextCountInputField threadDescriptionInputField = null!;
    [Authored] Node replayNameArea = null!;
    [Authored] Text playerName = null!;
    [Authored] Button sendButton = null!;

    public string GetDescription() => threadDescriptionInputField.Text ?? "";

    public void SetReplyNameArea(bool isActive, string? name)
    {
        replayNameArea.Active = isActive;
        playerName.SetLine(name);
    }

    // no field calls these two: with all selected, the next key would replace what the player has written, and it counts by itself
    public void OnDescriptionInputSelected() => threadDescriptionInputField.SelectAll();
    public void OnDescriptionInputChanged() => threadDescriptionInputField.OnValueChanged(GetDescription());
    public void OnDescriptionInputEnded() => threadDescriptionInputField.ScrollToTop();
    public void OnDescriptionInputOverLimit() => sendButton.Interactable = false;
    public void OnDescriptionInputUnderLimit() => sendButton.Interactable = true;
}
