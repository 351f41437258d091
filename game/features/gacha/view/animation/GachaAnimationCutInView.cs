using System.Numerics;
using Duzoru.Model.Card;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>A rare card sweeps across the screen with its member's name.</summary>
public sealed class GachaAnimationCutInView : Component
{
    static readonly Vector2 LeftEdge = new(0, 0.5f);

    /// <summary>The card itself, the large one that sweeps, and the light that it gives off.</summary>
    [Authored] SpriteRenderer cardSpriteRender = null!, cardZoomSpriteRender = null!, cardAddSpriteRender = null!;

    [Authored] SpriteRenderer nameSpriteRender = null!, nameShadeSpriteRender = null!, attributeSpriteRender = null!;
    [Authored, ForEach(typeof(CardAttribute))] Sprite[] attributeList = [];
    [Authored] GachaStars stars = null!;

    [Authored] Image sky = null!;

    // for the rarities that cut in, from the lowest; the card comes without its frame
    [Authored] Sprite[] skies = [];
    [Authored] Node[] settings = [];

    public void Init() => cardSpriteRender.Sprite = cardZoomSpriteRender.Sprite = cardAddSpriteRender.Sprite = null;

    public void SetView(CardMstModel? cardMstModel, MixImageHolder cardMixImageHolder, Sprite? nameSprite)
    {
        cardSpriteRender.Sprite = cardZoomSpriteRender.Sprite = cardAddSpriteRender.Sprite = cardMixImageHolder.ImageSprite;
        nameSpriteRender.Sprite = nameShadeSpriteRender.Sprite = nameSprite == null
            ? null
            : new(nameSprite.Texture, nameSprite.Source, LeftEdge);
        attributeSpriteRender.Sprite = cardMstModel == null ? null : attributeList.ElementAtOrDefault((int)cardMstModel.Attribute);

        var rarity = cardMstModel?.Rarity ?? 0;
        stars.Show(rarity);
        var setting = SettingOf(rarity);
        sky.Sprite = skies[setting];
        foreach (var (i, one) in settings.Index()) one.Active = i == setting;
    }

    /// <summary>The sky and the frame around a card of that rarity.</summary>
    public Texture?[] PicturesOf(int rarity) =>
        [skies[SettingOf(rarity)].Texture, settings[SettingOf(rarity)].FindDown<Image>(inactiveToo: true)?.Sprite?.Texture];

    int SettingOf(int rarity) => Math.Clamp(rarity - Config.Gacha.GachaConfig.CutInRarity, 0, settings.Length - 1);
}
