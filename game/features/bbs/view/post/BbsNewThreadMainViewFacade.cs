/*
 * Gathers what a new thread needs. Setup lays out the pins, chooses the first and switches on the
 * category of the tab the player came from. A tap on a pin goes through SetFocus, which marks it
 * in the list and copies it to selectedIconImage, and GetIconId reads the choice from there.
 * Changes in either field decide anew whether the send button can be used. The category is not
 * kept here: its buttons tell the scene directly.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Bbs;
using Duzoru.Model.Bbs;
using Duzoru.View.Bbs.ThreadList;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Bbs.NewThread;

/// <summary>The form for a thread: its category, its pin, its title and its opening post.</summary>
public sealed class BbsNewThreadMainViewFacade : Component
{
    /// <summary>
    /// Both ends count, so there are twelve pins, and iconList needs a sprite for each id from 0 to
    /// 11.
    /// </summary>
    public const int MinIconId = 0, MaxIconId = 11;

    readonly List<BbsNewThreadIconView> selectableIconImageList = [];

    [Authored] BbsNewThreadCategorySelectButton[] categoryList = [];
    [Authored] BbsNewThreadIconView selectedIconImage = null!;
    [Authored] BbsNewThreadIconView threadIconPrefab = null!;
    [Authored] Node content = null!;
    [Authored] FilteredInputField threadTitleInputField = null!;
    [Authored] FilteredInputField threadDescriptionInputField = null!;
    [Authored] Node threadTitleAlertText = null!;
    [Authored] Button sendButton = null!;

    public void Setup(BbsTabViewType category)
    {
        // The pins must exist before SetFocus, or none of them would be marked as chosen.
        SetupIconList();
        SetFocus(MinIconId);
        // When no button has the category of this tab, the toggles stay as they are.
        Array.Find(categoryList, choice => choice.GetCateogry() == category.ToCategoryType())?.Get<Toggle>()!.On = true;
        UpdateSendButtonEnabled();
    }

    public string GetTitle() => threadTitleInputField.Text ?? "";
    public string GetDescription() => threadDescriptionInputField.Text ?? "";
    public int GetIconId() => selectedIconImage.Id;
    public void SetTitleAlertEnable(bool isShown) => threadTitleAlertText.Active = isShown;
    public void OnSelectIconObject(BbsNewThreadIconView icon) => SetFocus(icon.Id);
    public void OnTitleInputSelected() => threadTitleInputField.SelectAll();
    public void OnTitleInputEnded() => threadTitleInputField.ScrollToTop();
    public void OnDescriptionInputChanged() => UpdateSendButtonEnabled();
    public void OnDescriptionInputEnded() => threadDescriptionInputField.ScrollToTop();

    // no field calls this: with all selected, the next key would replace what the player has written
    public void OnDescriptionInputSelected() => threadDescriptionInputField.SelectAll();

    public void SetFocus(int id)
    {
        // An id outside the range, such as -1 or 12, is ignored and the earlier choice stands.
        if (id is < MinIconId or > MaxIconId) return;
        foreach (var icon in selectableIconImageList) icon.SetFocus(icon.Id == id);
        selectedIconImage.SetImage(id);
    }

    public void OnTitleInputChanged()
    {
        // A title is one line, so pasted line breaks are taken out. This goes before the check
        // below, so that a title of nothing but line breaks counts as empty.
        threadTitleInputField.Text = GetTitle().ReplaceLineEndings("");
        // Typing only takes the alert away; showing it is left to whoever calls
        // SetTitleAlertEnable.
        if (GetTitle() != "") SetTitleAlertEnable(false);
        UpdateSendButtonEnabled();
    }

    public void UpdateSendButtonEnabled() =>
        sendButton.Interactable = threadTitleInputField.IsWithinLimits && threadDescriptionInputField.IsWithinLimits;

    void SetupIconList()
    {
        // Setup may run more than once. Without this the old pins would stay beside the new ones.
        foreach (var old in selectableIconImageList) old.Node.DestroyNow();
        selectableIconImageList.Clear();
        for (var id = MinIconId; id <= MaxIconId; id++)
        {
            var icon = threadIconPrefab.Node.Copy(content).Get<BbsNewThreadIconView>()!;
            icon.Node.Name = $"Pin{id}";
            icon.SetImage(id);
            // Catches icon, which is new in each round. The loop's id is one variable for all
            // rounds and would be 12 by the time of a tap, which SetFocus ignores.
            icon.Get<Button>()!.OnClick.Add(() => OnSelectIconObject(icon));
            selectableIconImageList.Add(icon);
        }
    }
}

public sealed class BbsNewThreadIconView : Component
{
    [Authored] Image selectableIconImage = null!;
    [Authored] Node selectedEffectImage = null!;
    [Authored] Sprite[] iconList = [];

    public new int Id { get; private set; }

    /// <summary>
    /// The id is also the place in iconList; one beyond its end throws, so callers keep to the
    /// range.
    /// </summary>
    public void SetImage(int id) => (Id, selectableIconImage.Sprite) = (id, iconList[id]);
    public void SetFocus(bool isChosen) => selectedEffectImage.Active = isChosen;
}

public sealed class BbsNewThreadCategorySelectButton : Component, ITapHandler
{
    static readonly Color Resting = Color.Parse("#002060");

    [Authored] BbsThreadCategoryType category;
    [Authored] Text text = null!;

    public BbsThreadCategoryType GetCateogry() => category;
    public void SetOnTextColor(bool isOn) => text.Color = isOn ? Color.White : Resting;

    public void OnPointerClick(Pointer pointer) =>
        BaseController.Tell<IBbsNewThreadCategorySelectedEventHandler>(scene => scene.CategrySelected(category));
}
