/*
 * Draws one team's button and sends its symbol when tapped. The attribute, symbol and card count
 * are set from outside, then Activate or InActivate decides whether it can be used. EnableEffect
 * comes after that, because it looks at whether the button is interactable. A tap goes through
 * Execute, which closes itself until Activate or Init opens it again.
 */
using Duzoru.EventHandler.QuestBattle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>One team of the open attribute. It sends its symbol once.</summary>
public sealed class QuestBattleTeamBurstTeamButtonView : BaseButton<IQuestBattleUIEventHandler>
{
    static readonly Color semiTransparent = new(1, 1, 1, 0.5f), iconDisableColor = new(0.6f, 0.6f, 0.6f, 1), opaque = new(1, 1, 1, 1);

    [Authored] Image questTeamBurstAttributeImage = null!, questTeamBurstTeamSymbolImage = null!, teamBurstTeamEffectImage = null!;
    /// <summary>Fire, water, wind.</summary>
    [Authored, ForEach(typeof(AttributeType))] Sprite[] attributeSprites = [];
    [Authored] Node teamBurstIconEffect = null!, teamBurstIconEffectNormal = null!, teamBurstIconEffectTap = null!;
    [Authored] Node teamBurstAttributeDisableImage = null!;
    [Authored] Text cardCountText = null!;

    int teamBurstSymbolMstId;
    /// <summary>
    /// Set by the first tap. It keeps a second one from sending the symbol again while the button
    /// still looks usable.
    /// </summary>
    bool isExecuted;

    /// <summary>Of the player's deck, with this attribute and team.</summary>
    public int CardCount { get; set => cardCountText.Content = $"{field = value}枚"; }

    /// <summary>No team has more cards.</summary>
    public bool IsHighlight { private get; set; }

    /// <summary>
    /// Hides the attribute picture and the effects but leaves Interactable as it is. Only SetUsable
    /// changes that.
    /// </summary>
    public void Init()
    {
        (isExecuted, teamBurstIconEffectTap.Active) = (false, false);
        DisableButton();
        DisableEffect();
    }

    public void Activate()
    {
        (isExecuted, teamBurstIconEffectTap.Active) = (false, false);
        SetUsable(true);
    }

    public void InActivate()
    {
        // The effects are put out here because SetUsable doesn't touch them.
        DisableEffect();
        SetUsable(false);
    }

    public void DisableButton() => questTeamBurstAttributeImage.Node.Active = false;

    public void DisableEffect()
    {
        teamBurstIconEffect.Active = false;
        teamBurstIconEffectNormal.Active = false;
    }

    public void EnableEffect()
    {
        // A button that can't be used gets no glow, even when its team is highlighted. A usable
        // one gets the normal glow, and the stronger one on top when highlighted.
        if (Button.Interactable)
        {
            teamBurstIconEffect.Active = IsHighlight;
            teamBurstIconEffectNormal.Active = true;
        }
    }

    public void SetButtonAttributeType(AttributeType attribute)
    {
        // Attributes count from 1 and the array from 0, so fire, as 1, takes sprite 0. A value of
        // 0 would throw.
        questTeamBurstAttributeImage.Sprite = attributeSprites[(int)attribute - 1];
        questTeamBurstAttributeImage.Node.Active = true;
    }

    public void SetTeamBurstSymbolMstId(int id) => teamBurstSymbolMstId = id;

    public override void Execute(IQuestBattleUIEventHandler controller)
    {
        if (isExecuted) return;
        // The tap is marked as done only after the controller returns, so a call that throws
        // leaves the button open for another try.
        controller.OnClickTeamBurstTeamButton(teamBurstSymbolMstId);
        (teamBurstIconEffectTap.Active, isExecuted) = (true, true);
    }

    /// <summary>
    /// Sets the pictures and the button together, so that what is seen and what can be tapped
    /// agree.
    /// </summary>
    void SetUsable(bool isUsable)
    {
        teamBurstAttributeDisableImage.Active = !isUsable;
        questTeamBurstAttributeImage.Node.Active = isUsable;
        questTeamBurstTeamSymbolImage.Color = isUsable ? opaque : semiTransparent;
        teamBurstTeamEffectImage.Color = isUsable ? opaque : iconDisableColor;
        Button.Interactable = isUsable;
    }
}
