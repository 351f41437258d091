using System.Collections;
using Duzoru.AssetBundle.Costume;
using Duzoru.AssetBundle.Object;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.View.QuestMenu;
using Engine;

namespace Duzoru.Controller.QuestMenu;

// The pictures of a list's rewards are loaded before it is shown, so that scrolling never waits for one.
public abstract partial class QuestMenuBaseController
{
    const int ItemRarityStep = 10;

    RewardPictures RewardSprites => field ??= new(Load, Run);

    protected static int GetRarity(int type, int id) => new Reward(type, id) switch
    {
        { Item: { } item } => item.Rarity / ItemRarityStep,
        { Type: not ObjectType.Pickup, Card: { } card } => card.Rarity,
        _ => 0,
    };

    /// <summary>Notes a reward for <see cref="LoadSprite"/>.</summary>
    protected void DivisionRewardMstId(int type, int id) => RewardSprites.Note(type, id);

    protected Sprite? GetSprite(int type, int id) => RewardSprites.Of(type, id);

    protected IEnumerator LoadSprite(Action? callback)
    {
        yield return RewardSprites.Load(static _ => true);
        callback?.Invoke();
    }

    /// <summary>A list shows of a card only its back.</summary>
    static IEnumerator Load(Reward reward, Action<Sprite?> loaded) => reward switch
    {
        { Type: ObjectType.Pickup, Card: { } card } => ObjectAssetLoader.Instance.LoadFavoriteIconLSprite(card, loaded),
        { Card: { } card } => ObjectAssetLoader.Instance.LoadCardIconLSprite(card.CardType, card.Rarity, loaded),
        { Type: ObjectType.Costume } => CostumeAssetLoader.Instance.LoadCostumeRewardIconSprite(reward.Id, loaded),
        _ => reward.LoadPicture(loaded),
    };
}
