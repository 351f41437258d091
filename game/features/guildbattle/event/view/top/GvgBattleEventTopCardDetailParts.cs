using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A card of the carousel. If it speaks, an icon says so once its page has come to rest.</summary>
public sealed class GvgBattleEventTopCardDetailParts : Component
{
    ScrollSnapSelector? scrollSnapSelector;
    CardMstModel? cardModel;
    bool isDrag;
    int hIndex;
    float shownFor;

    [Authored] Image cardImage = null!;
    [Authored] Group voiceIcon = null!;
    [Authored(Optional = true)] float waitingTime = 0.3f;

    public Image CardImage => cardImage;

    public void Initialize(int count, CardMstModel cardModel, ScrollSnapSelector scrollSnapSelector)
    {
        hIndex = count;
        this.cardModel = cardModel;
        this.scrollSnapSelector = scrollSnapSelector;
        scrollSnapSelector.onDragDelegate += OnDragHideVoiceIcon;
        scrollSnapSelector.onDragEndDelegate += OnDragShowVoiceIcon;
    }

    public void OnDragHideVoiceIcon() => isDrag = true;
    public void OnDragShowVoiceIcon() => isDrag = false;

    // worked out from the time on this page, so that no fade outlives it
    protected override void OnFrame()
    {
        var speaks = !isDrag && scrollSnapSelector?.HIndex == hIndex && cardModel?.VoiceCount > 0;
        shownFor = speaks ? shownFor + World.Delta : 0;
        voiceIcon.Alpha = Math.Clamp(shownFor / waitingTime - 1, 0, 1);
    }
}
