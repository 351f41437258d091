/*
 * Holds the slots of a merge and pages through them. OnCreated copies the slots from one template,
 * and callers then fill them by index, so it has to run first. The pager's node doubles as the
 * sign that paging is allowed: LockScroll hides it, and OnFrame reads it for the arrows.
 */
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Card;

/// <summary>The twenty slots of a merge, on two pages.</summary>
public sealed partial class CardMergeMaterial : MaterialPanel
{
    /// <summary>
    /// Slots per page, for the second page as well as the first.
    /// </summary>
    public const int FirstPageMaxNum = 10;
    const float PageTime = 1;

    [Authored] MaterialSlot slotTemplate = null!;
    [Authored] Node[] pages = [];
    [Authored] ScrollSnapSelector scrollViewHorizontal = null!;
    [Authored] Text scrollSnapPager = null!;
    [Authored] Node cardGroupLeftArrowButton = null!, cardGroupRightArrowButton = null!;

    readonly List<MaterialSlot> slots = [];

    public void SetCardMergeButton(bool isSetCardMerge) => goButton.Interactable = isSetCardMerge;
    public void SetCardMaterialView(int selectCount, CardModel cardModel) => slots[selectCount].SetView(cardModel);

    /// <summary>
    /// Fills the SimpleCardView that sits on the same node as the slot, while SetCardMaterialView
    /// fills the slot itself.
    /// </summary>
    public void InitializeMaterialCard(int selectCount, CardModel? cardModel)
    {
        if (cardModel == null) Log.Error(Labels.NoValue);
        else ViewOf(slots[selectCount]).Init(cardModel);
    }

    public void SetMaterialCardImage(int selectCount, Sprite? sprite)
    {
        if (sprite == null) Log.Error(Labels.NoValue);
        else ViewOf(slots[selectCount]).SetCardImage(sprite);
    }

    public void SetMaterialCountValueText(string? text) => Labels.Write(materialCountValueText, text, NoCount);

    public void SetMoneyValueText(string? text)
    {
        Labels.Write(moneyValueText, text, NoPrice);
        // Takes back the red that SetNoticeText may have left on the price. A null text leaves the
        // colour alone.
        if (text != null) moneyValueText.Color = Color.White;
    }

    /// <summary>
    /// A notice here also turns the price red, so a new price has to be set after it to be white
    /// again.
    /// </summary>
    public override void SetNoticeText(string? text)
    {
        base.SetNoticeText(text);
        PaintPriceRed();
    }

    public void LockScroll() => scrollSnapPager.Node.Active = scrollViewHorizontal.Enabled = false;
    public void UnLockScroll() => scrollSnapPager.Node.Active = true;
    public bool IsFirstPage() => scrollViewHorizontal.HIndex == 0;

    /// <param name="scrollPos">Where the pages shall stand: 0 for the first, below that for the second.</param>
    public void OnSetCardGroupScrollButon(int scrollPos)
    {
        // Positions run downwards, so 0 goes to page 0 and -1, like anything lower, to page 1.
        if (scrollPos > 0) Log.Error(Labels.NoValue);
        else scrollViewHorizontal.GoTo(scrollPos == 0 ? 0 : 1, 0, PageTime);
    }

    /// <summary>Only what is seen vanishes.</summary>
    public void MaterialListParticleStart(int listCount, bool isFirstPage)
    {
        // With 14 cards on the second page this skips 10 and lets slots 10 to 13 vanish. With 10
        // or fewer the second page is empty, so the first is used whatever the flag says.
        var first = isFirstPage || listCount <= FirstPageMaxNum ? 0 : FirstPageMaxNum;
        foreach (var slot in slots.Take(listCount).Skip(first).Take(FirstPageMaxNum)) slot.Vanish(1);
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < pages.Length * FirstPageMaxNum; i++)
        {
            // Whole division picks the page, so with two pages slot 12 lands on pages[1]. Names
            // count from 1, indexes from 0.
            slots.Add(slotTemplate.Node.Copy(pages[i / FirstPageMaxNum]).Get<MaterialSlot>()!);
            slots[i].Node.Name = $"Slot{i + 1}";
        }
        scrollViewHorizontal.onBeginDragDelegate = SoundManager.Flick;
    }

    protected override void OnFrame()
    {
        // Read on each frame, so the arrows follow both a swipe and LockScroll without being told.
        var hasPages = scrollSnapPager.Node.Active;
        cardGroupLeftArrowButton.Active = hasPages && !IsFirstPage();
        cardGroupRightArrowButton.Active = hasPages && IsFirstPage();
        scrollSnapPager.Content = IsFirstPage() ? "● ○" : "○ ●";
    }

    static SimpleCardView ViewOf(MaterialSlot slot) => slot.Get<SimpleCardView>()!;
}
