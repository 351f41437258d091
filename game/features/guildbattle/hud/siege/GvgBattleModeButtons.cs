using Duzoru.Data.GvgBattle;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>A large button in the place of the cards, with its cost in SP.</summary>
public abstract class PricedButton : Component
{
    /// <summary>That of a card's cost.</summary>
    static readonly Color tooDear = Color.Parse("#FF3838");

    [Authored] protected Button button = null!;
    [Authored] Text spText = null!;

    int price;

    public virtual void SetActive(bool isActive) => Node.Active = isActive;

    /// <summary>Comes with every tick, and so shows in time when the player can't pay.</summary>
    public virtual void SetInteractive(bool isInteract)
    {
        button.Interactable = isInteract;
        spText.Color = OwnMember.GvgSp < price ? tooDear : Color.White;
    }

    public void SetupSp(int useSp) => spText.Content = $"{price = useSp}SP";
}

public sealed class GvgBattleRecoveryOwnButton : PricedButton;

public sealed class GvgBattleRecoveryMemberButton : PricedButton;

/// <summary>Strikes the statue.</summary>
public sealed class GvgBattleSiegeModeButton : PricedButton
{
    bool isInteractive = true;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        if (isActive) SetInteractive(true);
    }

    public override void SetInteractive(bool isInteract)
    {
        isInteractive = isInteract;
        UpdateButtonDisplay();
    }

    /// <summary>Before the siege has begun and after its end it keeps its look.</summary>
    public void UpdateButtonDisplay()
    {
        if (OwnGuild.SiegeMode == GvgBattleSiegeMode.Siege) base.SetInteractive(isInteractive && OwnMember.CanAttackSiege());
    }

    public void AutoClickAttackButton() => new Sequence().Append(button.Node.ScaleTo(0.9f, 0.1f)).Append(button.Node.ScaleTo(1, 0.1f));
}

public sealed class GvgBattleSiegeAttackEnableButton : BaseButton<IGvgBattleUiEventHandler>
{
    public void SetupSp(int useSp) => Node.FindUp<PricedButton>()!.SetupSp(useSp);

    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickUseNormalAttackSiege();
}
