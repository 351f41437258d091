using System.Collections;
using Duzoru.AssetBundle.Costume;
using Duzoru.AssetBundle.Object;
using Duzoru.Config;
using Duzoru.Model.Common;
using Engine;

namespace Duzoru.Controller.QuestMenu;

// The pictures of a list's rewards are loaded before it is shown, so that scrolling never waits for one.
public abstract partial class QuestMenuBaseController
{
    const int ItemRarityStep = 10;

    readonly Dictionary<Reward, Sprite?> rewardSprites = [];

    protected static int GetRarity(int type, int id) => new Reward(type, id) switch
    {
        { Item: { } item } => item.Rarity / ItemRarityStep,
        { Type: not ObjectType.Pickup, Card: { } card } => card.Rarity,
        _ => 0,
    };

    /// <summary>Notes a reward for <see cref="LoadSprite"/>.</summary>
    protected void DivisionRewardMstId(int type, int id) => rewardSprites.TryAdd(new(type, id), null);

    protected Sprite? GetSprite(int type, int id) => rewardSprites.GetValueOrDefault(new(type, id));

    protected IEnumerator LoadSprite(Action? callback)
    {
        Routine[] loads = [.. rewardSprites.Keys.ToArray().Select(reward => Run(Load(reward, sprite => rewardSprites[reward] = sprite)))];
        foreach (var load in loads) yield return load;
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
