using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Duzoru.Util;
using Duzoru.View.Card;
using Engine;

namespace Duzoru.View.Evolution;

/// <summary>The materials circle the card and dive into it; it turns white, spins, and opens as its next form.</summary>
public sealed class EvolutionEffectCutinParts : GrowthCutin
{
    public enum VoiceType { NomalSuccess = 0 }

    static readonly int[] voiceNumbers = [117];

    /// <summary>Takes the colour of the member's team.</summary>
    [Authored] Image effectBackgroundImage = null!;

    [Authored] Color[] teamColors = [];
    [Authored] Node[] itemCardPartsList = [], stars = [];
    [Authored] Image[] itemCardImageList = [];
    [Authored] Image newCardImage = null!, highRarityCardImage = null!;

    /// <summary>At the highest rarity the member steps out of her card.</summary>
    [Authored] Image figureImage = null!;

    [Authored] AnimationEffectSoundParts evolutionSound = null!, evolutionSecondSound = null!, evolutionHighRaritySound = null!;

    public void Initialize(CardModel newCardModel, MixImageHolder baseMixImage, MixImageHolder newMixImage,
        List<Sprite?> materialItemSpriteList, Node effectMask)
    {
        SettingVoice(newCardModel.QiraMemberMstId);
        evolutionSound.SetSoundPlayData(Sounds.SeEvolutionFirstHalf);
        evolutionSecondSound.SetSoundPlayData(Sounds.SeEvolutionSecongHalf);
        evolutionHighRaritySound.SetSoundPlayData(Sounds.SeEvolutionHighRarity);
        newMixImage.SetImage(newCardImage);
        newMixImage.SetImage(highRarityCardImage);
        effectBackgroundImage.Color = teamColors.Where((_, i) => newCardModel.IsTeam(i + 1)).FirstOrDefault(Color.White);
        foreach (var (i, place) in itemCardPartsList.Index())
        {
            place.Active = i < materialItemSpriteList.Count;
            Labels.Show(itemCardImageList[i], materialItemSpriteList.ElementAtOrDefault(i));
        }
        // the last one is the new star
        foreach (var (i, star) in stars.Index()) star.Active = i >= stars.Length - newCardModel.Rarity;

        Begin(baseMixImage, effectMask);
        var isHighRarity = newCardModel.Rarity >= Labels.HighRarity;
        // the figure may arrive while the materials gather
        if (isHighRarity) Run(CardAssetLoader.Instance.LoadCardFigureSprite(newCardModel.CardMst, her => Labels.Show(figureImage, her)));
        Animator.SetBool("isHighRarity", isHighRarity);
        Animator.SetBool("touch", true);
    }

    public void SettingVoice(int memberId) => voice.SetVoice(memberId, voiceNumbers[(int)VoiceType.NomalSuccess]);
}
