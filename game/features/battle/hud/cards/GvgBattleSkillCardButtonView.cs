using System.Collections;
using System.Globalization;
using System.Numerics;
using Duzoru.Controller.Common;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Extension;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Battle;

/// <summary>What a card's button tells the scene's controller, unless it has been taught otherwise.</summary>
public interface ISkillCardEventHandler
{
    void OnClickUseSkillAttack(int cardDataId);
    void OnClickShowSkillDetail(int cardDataId);
}

/// <summary>A card of the hand. A tap plays it; held, it shows its skill for as long as the finger stays.</summary>
public class GvgBattleSkillCardButtonView : SkillCardCoolTimeEffectView, ITapHandler, IPressHandler, IReleaseHandler, IExitHandler
{
    protected const float pressTime = 0.5f;

    const int topRarityValue = 5, SingleRange = 0, MultiRange = 1;
    const string hexColorFire = "#6d1a31", hexColorWater = "#004b8a", hexColorWind = "#0c5726", hexColorDefault = "#004B8A";
    const string defaultCardSpColor = "#FFFFFF", unUseableCardSpColor = "#FF3838", artUseSpDecreaseColor = "#FFFF00";

    [Authored, ForEach(typeof(AttributeType))] Sprite[] cardFrameSprites = [];
    [Authored, ForEach(typeof(CardRoleType))] Sprite[] iconTypeSprites = [];
    [Authored] Sprite[] rarityValueImageSprites = [];
    [Authored] Sprite normalRarityIconSprite = null!, topRarityIconSprite = null!;
    [Authored] Image cardFrameImage = null!, iconTypeImage = null!, rarityIconImage = null!, rarityValueImage = null!;
    [Authored] Node rangeTypeImage = null!, enoughSpMask = null!;
    [Authored] Text useSpText = null!;

    /// <summary>Where the scene's popups stand.</summary>
    [Authored(Optional = true)] Node? popupParts;

    Routine? pressCor;

    protected bool isPress;

    /// <summary>0 or less for none.</summary>
    public int cardDataId { get; set; }

    [Authored] public Image cardImage { get; private set; } = null!;

    /// <summary>What its song does, as its icon tells.</summary>
    public int Role { get; private set; }

    /// <summary>This touch has been held, so it is no tap any more.</summary>
    public bool IsHeld => isPress;

    protected bool IsTap => !isPress && Get<Button>()!.Interactable;

    public virtual void SetActivate(bool active) => Node.Scale = active ? Vector3.One : Vector3.Zero;
    public virtual bool IsActivate() => Node.Scale == Vector3.One;

    public void SetInteractable(bool interactable) => Get<Button>()!.Interactable = interactable;

    // one under the finger stays until it is asked again: hidden, it wouldn't hear of the release
    public void SetMask(bool isMaskEnable) => enoughSpMask.Active = isMaskEnable || World.Pointer.Pressed == enoughSpMask;

    public void SetupUseSp(int useSp, bool isLackSp, bool isDecreaseSp, AttributeType attribute)
    {
        var color = isLackSp ? unUseableCardSpColor : isDecreaseSp ? artUseSpDecreaseColor : defaultCardSpColor;
        useSpText.Content = "<color={0}>{1}</color>".Filled(color, useSp);
        useSpText.Get<Outline>()!.Color = attribute switch
        {
            AttributeType.Void => Color.Parse(hexColorDefault),
            AttributeType.Fire => Color.Parse(hexColorFire),
            AttributeType.Water => Color.Parse(hexColorWater),
            AttributeType.Wind => Color.Parse(hexColorWind),
            _ => Color.Clear,
        };
    }

    public void SetFrameImage(AttributeType attribute)
    {
        if (Enum.IsDefined(attribute)) cardFrameImage.ShowOneOf(cardFrameSprites, (int)attribute);
    }

    // Each battle has enumerations of its own for these two, with the same numbers.
    public void SetIconImage(Enum type) => SetIconImage(Convert.ToInt32(type, CultureInfo.InvariantCulture));
    public void SetRangeTypeImage(Enum type) => SetRangeTypeImage(Convert.ToInt32(type, CultureInfo.InvariantCulture));

    public void SetIconImage(int role)
    {
        Role = role;
        iconTypeImage.ShowOneOf(iconTypeSprites, role - 1);
    }

    public void SetRangeTypeImage(int rangeType)
    {
        if (rangeType is SingleRange or MultiRange) rangeTypeImage.Active = rangeType == MultiRange;
    }

    public void SetRarity(int rarityValue)
    {
        rarityIconImage.Sprite = rarityValue < topRarityValue ? normalRarityIconSprite : topRarityIconSprite;
        rarityValueImage.ShowOneOf(rarityValueImageSprites, rarityValue - 1);
    }

    public virtual void OnPointerDown(Pointer pointer)
    {
        pressCor?.Stop();
        (pressCor, isPress) = (Run(PressCoroutine()), false);
    }

    public virtual void OnPointerUp(Pointer pointer)
    {
        pressCor?.Stop();
        ClosePopup();
    }

    public virtual void OnPointerExit(Pointer pointer) => pressCor?.Stop();

    public virtual void OnPointerClick(Pointer pointer)
    {
        if (IsTap) BaseController.Tell<ISkillCardEventHandler>(handler => handler.OnClickUseSkillAttack(cardDataId));
    }

    /// <summary>Only the skill's own: the guide may be speaking about this very card.</summary>
    public void ClosePopup() => this.NextFrameExecute(() =>
    {
        if (popupParts?.FindDown<GvgBattleSkillDetailPopupView>() is PopupView detail) BaseController.Instance?.OnHidePopup(detail, null);
    });

    protected virtual IEnumerator PressCoroutine()
    {
        yield return Wait.Seconds(pressTime);
        BaseController.Tell<ISkillCardEventHandler>(handler => handler.OnClickShowSkillDetail(cardDataId));
        isPress = true;
    }

    // the row may be hidden under the finger, and the release is then never heard of
    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (isPress && Node.IsAlive() && popupParts.IsAlive()) popupParts.FindDown<GvgBattleSkillDetailPopupView>()?.Close();
    }
}
