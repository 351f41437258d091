/*
 * Collects the pictures of all rewards, loads them by kind, and supplies pictures, names and
 * detail popups to the pages. SetupSpriteLoadData first enters a key with no picture for each
 * reward; the Load methods then fill in the keys of their kinds, and GetSprite reads them back.
 * Both writing and reading go through KeyOf, so kinds that share a picture meet at one entry. The
 * setup needs the quest result, the stamp list and the job model to be in place.
 */
using System.Collections;
using Duzoru.AssetBundle.Costume;
using Duzoru.Config;
using Duzoru.EventHandler.Item;
using Duzoru.Model.Common;
using Duzoru.Util;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.QuestOutBattleResult;

// The pictures, names and details of all that was won. Each picture is loaded once, before the pages are built.
public sealed partial class QuestOutBattleResultController : IItemDetailPopupEventHandler
{
    const string PickupName = "神推しカード", JobTitle = "ジョブ";

    static readonly Popup<CommonItemDetailPopupData> DetailPopup = new("CommonItemDetailPopup");

    /// <summary>Nothing for a picture that is yet to come, or that the game lacks.</summary>
    readonly Dictionary<(ObjectType Kind, int Id), Sprite?> sprites = [];

    /// <summary>A costume of a first clear has a second, larger picture for its popup.</summary>
    readonly Dictionary<int, Sprite?> rewardCostumeSprite = [];

    public void SetupSpriteLoadData()
    {
        foreach (var first in questResult.stageReward ?? [])
        {
            DivisionRewardMstId(first.objectType, first.objectId);
            // A costume is entered twice: above for its tile, and here for the larger picture that
            // GetFirstRewardSprite takes.
            if (first.objectType == (int)ObjectType.Costume) rewardCostumeSprite.TryAdd(first.objectId, null);
        }
        foreach (var joined in questResult.stageJoinReward ?? []) DivisionRewardMstId(joined.objectType, joined.objectId);
        foreach (var drop in questResult.enemyReward ?? []) DivisionRewardMstId(drop.objectType, drop.objectId);
        foreach (var stamp in stampRewardList) DivisionRewardMstId(stamp.objectType, stamp.objectId);
        // The player's current job is no reward, but its picture is loaded along with them.
        DivisionRewardMstId((int)ObjectType.Job, jobModel.JobMstId);
    }

    /// <summary>
    /// TryAdd leaves an existing entry alone, so a reward that turns up in several lists is loaded
    /// once, and a picture already there is not lost.
    /// </summary>
    public void DivisionRewardMstId(int type, int id) => sprites.TryAdd(KeyOf(type, id), null);

    public IEnumerator LoadItem() => Load(ObjectType.Item, ObjectType.Job);
    public IEnumerator LoadCard() => Load(ObjectType.Card);
    public IEnumerator LoadFavoriteSprite() => Load(ObjectType.Pickup);
    public IEnumerator LoadCostume() => Load(ObjectType.Costume);
    public IEnumerator LoadCrystalSprite() => Load(ObjectType.FreeCoin);

    public IEnumerator LoadCostumeRewardSprite()
    {
        // The loop runs over a copy of the keys, because the callback writes to the same
        // dictionary while the loop is under way.
        foreach (var id in rewardCostumeSprite.Keys.ToList())
            yield return CostumeAssetLoader.Instance.LoadCostumeRewardIconSprite(id, sprite => rewardCostumeSprite[id] = sprite);
    }

    public Sprite? GetSprite(int type, int id) => sprites.GetValueOrDefault(KeyOf(type, id));

    public string GetItemName(int type, int id) => (ObjectType)type switch
    {
        ObjectType.Pickup => PickupName,
        ObjectType.Money => "",
        _ => new Reward(type, id).Name,
    };

    public void OnOpenItemDetailPopup(int type, int id)
    {
        var reward = new Reward(type, id);
        // A job opens the common popup with its own title and name; any other reward is left to
        // RewardDetailExtension.
        if (reward.Job is { } ring) Open(DetailPopup, new(GetSprite(type, id), JobTitle, ring.JobName));
        else RewardDetailExtension.Show(reward);
    }

    /// <summary>
    /// Rare kinds share the entry of their plain kind, and both coins share one entry whatever
    /// their id: RareCard 12 becomes (Card, 12), CurrentCoin 7 becomes (FreeCoin, 0). Load must
    /// therefore be given the plain kinds, as the others never appear among the keys.
    /// </summary>
    static (ObjectType, int) KeyOf(int type, int id) => (ObjectType)type switch
    {
        ObjectType.RareItem => (ObjectType.Item, id),
        ObjectType.RareCard => (ObjectType.Card, id),
        ObjectType.CurrentCoin or ObjectType.FreeCoin => (ObjectType.FreeCoin, 0),
        var kind => (kind, id),
    };

    IEnumerator Load(params ObjectType[] kinds)
    {
        foreach (var key in sprites.Keys.Where(key => kinds.Contains(key.Kind)).ToList())
            yield return ObjectSpriteUtil.Instance.GetObjectMixImageHolder(key.Kind, key.Id, ObjectSpriteUtil.SpriteSize.SSize,
                (picture, _, _) => sprites[key] = picture?.ImageSprite);
    }
}
