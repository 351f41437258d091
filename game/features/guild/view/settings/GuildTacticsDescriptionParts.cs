/*
 * Switches the battle plan between a panel to read and a form to edit, and decides when the edited
 * text may be saved. ChangeTacticsSettingView shows one side with its own button, adjusts the
 * scrolling and judges the save button anew. While the player types, OnValueChanged passes the
 * text to RealTimeValueChange, which loads it into the save button and compares it with
 * guildTacticsDescription. Panel, field and that stored text have separate setters, so a caller
 * has to fill each of them.
 */
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The battle plan: to read, or in a field to edit.</summary>
public sealed class GuildTacticsDescriptionParts : Component
{
    /// <summary>As it was when the screen opened. Only another text can be saved, also after a first save.</summary>
    string guildTacticsDescription = "";

    [Authored] ScrollView guildTacticsPanel = null!, guildTacticsForm = null!;
    [Authored] Text guildTacticsDescriptionPanelText = null!;
    [Authored] Node noPlan = null!, guildTacticsEditButton = null!;
    [Authored] FilteredInputField guildTacticsInputField = null!;
    [Authored] GuildTacticsSettingButton guildTacticsSettingButton = null!;

    public bool IsEdit { get; private set; }

    public void ChangeTacticsSettingView(bool isEdit)
    {
        IsEdit = isEdit;
        SetGuildTacticsForm(isEdit);
        SetGuildTacticsPanel(!isEdit);
        SetGuildTacticsSettingButton(isEdit);
        SetGuildTacticsEditButton(!isEdit);
        // Both views are measured after the switch, when their nodes have their new visibility.
        SetGuildTacticsDescriptionPanelScrollView();
        SetGuildTacticsDescriptionFormScrollView();
        // The setters for the field and the stored text don't judge the save button themselves, so
        // it is done here for what they left.
        OnValueChanged();
    }

    public void SetGuildTacticsDescriptionPanelText(string text)
    {
        guildTacticsDescriptionPanelText.Content = text.Literal();
        // The test uses the text as given, before Literal. A plan of spaces alone doesn't count as
        // missing.
        noPlan.Active = text == "";
    }

    /// <summary>
    /// Moves only the text to compare with. The save button keeps its state until the next
    /// OnValueChanged.
    /// </summary>
    public void SetGuildTacticsDescription(string desc) => guildTacticsDescription = desc;
    public void SetGuildTacticsInputFieldText(string text) => guildTacticsInputField.Text = text;
    public void SetGuildTacticsDescriptionPlaceholder(string text) => guildTacticsInputField.SetPlaceholder(text);
    public void SetGuildTacticsForm(bool isView) => guildTacticsForm.Node.Active = isView;
    public void SetGuildTacticsPanel(bool isView) => guildTacticsPanel.Node.Active = isView;
    public void SetGuildTacticsEditButton(bool isView) => guildTacticsEditButton.Active = isView;
    public void SetGuildTacticsSettingButton(bool isView) => guildTacticsSettingButton.Node.Active = isView;
    [Spare] public void SetParentView(bool isView) => Node.Active = isView;
    public void SetGuildTacticsDescriptionPanelScrollView() => ScrollOnlyIfLong(guildTacticsPanel);
    public void SetGuildTacticsDescriptionFormScrollView() => ScrollOnlyIfLong(guildTacticsForm);

    public void OnValueChanged() => RealTimeValueChange(guildTacticsInputField.Text ?? "");

    public void RealTimeValueChange(string text)
    {
        guildTacticsSettingButton.SetData(text);
        // With a stored text of A, typing AB enables the button if AB is within the limit, and
        // going back to A disables it again.
        guildTacticsSettingButton.Get<Button>()!.Interactable = text != guildTacticsDescription && guildTacticsInputField.IsWithin(text);
    }

    /// <summary>
    /// The edit may have made the text longer or shorter, so the form goes back to a fixed position
    /// and its need to scroll is measured again.
    /// </summary>
    public void OnEndEdit()
    {
        guildTacticsForm.Position = new(0, 1);
        SetGuildTacticsDescriptionFormScrollView();
    }

    protected override void OnCreated()
    {
        guildTacticsInputField.Prepare(LoadedConfig.MaxTacticsDescriptionLength, OnValueChanged, OnEndEdit);
        // The limit is read from the field after Prepare has been given it, so the placeholder
        // names the limit in force.
        SetGuildTacticsDescriptionPlaceholder($"{guildTacticsInputField.MaxCharacterLimit}文字以内で入力してください");
    }

    static void ScrollOnlyIfLong(ScrollView view)
    {
        const int Vertical = 1;
        // Lays the node out first, since the next line would otherwise measure the size from
        // before the text or the visibility changed.
        view.Node.LayOut();
        // A result of 0.5 turns vertical scrolling on, and 1 or more turns it off.
        view.Vertical = view.Seen(Vertical) < 1;
    }
}
