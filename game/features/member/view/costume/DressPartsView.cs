/*
 * Draws one costume of the list and keeps its button and its two marks in step. Init comes first,
 * as it stores the costume that SetAvatarImage needs later. SetSelectDress then flags the worn
 * costume, and SetButton reads that flag each time the choice moves.
 */
using Duzoru.AssetBundle.Costume;
using Duzoru.Model.Costume;
using Engine;

namespace Duzoru.View.Common.Costume;

/// <summary>A costume in the list of those to choose from.</summary>
public sealed class DressPartsView : Component
{
    const string Missing = "値が存在しない";

    CostumeMstModel costumeMstModel = null!;
    bool isWorn;

    [Authored] Text dressNameText = null!;
    [Authored] Image avatarImage = null!;
    [Authored] Button selectButton = null!;

    /// <summary>Marks the costume that is worn now.</summary>
    [Authored] Node oldSelectObject = null!;

    /// <summary>Marks the one that is chosen instead.</summary>
    [Authored] Node choiceBadgeImage = null!;

    /// <summary>Its place in the list.</summary>
    public new int Id { get; private set; }

    public void Init(string? name, int id, Action onClick, CostumeMstModel costumeMstModel)
    {
        (Id, this.costumeMstModel) = (id, costumeMstModel);
        SetDressNameText(name);
        // Adds the handler and replaces none, so a second Init on the same entry would make one
        // tap count twice.
        selectButton.OnClick.Add(onClick);
        // Hidden because the icon comes later, through SetAvatarImage.
        avatarImage.Enabled = false;
    }

    /// <summary>
    /// The chosen entry can't be pressed again. The worn one gets no choice badge even when chosen,
    /// since it has its own mark.
    /// </summary>
    public void SetButton(bool isSelected)
    {
        selectButton.Interactable = !isSelected;
        choiceBadgeImage.Active = isSelected && !isWorn;
    }

    /// <summary>
    /// The id is only checked for being negative, in which case nothing is marked. The flag set
    /// here isn't taken back by any method of the class.
    /// </summary>
    public void SetSelectDress(int dressId)
    {
        if (dressId < 0)
        {
            Log.Error(Missing);
            return;
        }
        isWorn = true;
        oldSelectObject.Active = true;
        choiceBadgeImage.Active = false;
    }

    public void SetAvatarImage() => Run(CostumeAssetLoader.Instance.LoadCostumeIconSprite(costumeMstModel, avatarImage.Fit));

    /// <summary>
    /// A null name is logged, and the text keeps what it had.
    /// </summary>
    public void SetDressNameText(string? name)
    {
        if (name == null) Log.Error(Missing);
        else dressNameText.Content = name;
    }
}
