using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Duzoru.View.Item;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The favourite's cards of the series that count in a Kestra battle.</summary>
public sealed class GvgBattleEventCardScrollSnapParts : TurningCarousel
{
    [Authored] GvgBattleEventTopCardDetailParts cardPrefab = null!;
    [Authored] Node cardContent = null!;

    public void SetCardData(List<CardMstModel> cards)
    {
        if (cards.Count == 0) return;
        foreach (var (page, card) in cards.Index())
        {
            var parts = cardPrefab.Make(cardContent);
            parts.Initialize(page, card, scrollSnapSelector);
            Pictures.RunWithScene(CardAssetLoader.Instance.LoadCardLSprite(card, parts.CardImage.Show));
            foreach (var button in parts.Node.FindAllDown<ItemDetailButton>(inactiveToo: true))
                button.SetData((int)ObjectType.Card, card.CardMstId);
        }
        scrollSnapSelector.onBeginDragDelegate = static () =>
            SoundManager.Instance?.Play(DefaultContainer.Resolve<ICommonSeConfig>().SeFrick);
        SetPages(cards.Count);
    }
}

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
        (hIndex, this.cardModel, this.scrollSnapSelector) = (count, cardModel, scrollSnapSelector);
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
