/*
 * Reads what guild battles pay and sorts it by what it is paid for. The repository filters all
 * rows by RewardType, and groups those for battles by rank as well. Each model joins its type, id
 * and number into a Reward, from which the name and the picture come.
 */
using System.Collections;
using Duzoru.AssetBundle.Object;
using Duzoru.Data.Mst;
using Duzoru.Model.Common;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.Model.GvgOutBattle;

/// <summary>Something that a guild battle pays.</summary>
public sealed class GvgRewardMstModel(GvgRewardMstRecord gvgRewardMstRecord)
{
    /// <summary>
    /// The numbers follow from the order, None 0 to Draw 3, so a new value put in between would
    /// shift those after it.
    /// </summary>
    public enum GvgResult { None, Win, Lose, Draw }

    [Spare] public int GvgRewardMstId => gvgRewardMstRecord.gvgRewardMstId;
    public int Rank => gvgRewardMstRecord.rank;
    public int RewardType => gvgRewardMstRecord.rewardType;
    public int Result => gvgRewardMstRecord.result;
    public int ObjectType => gvgRewardMstRecord.objectType;
    public int ObjectId => gvgRewardMstRecord.objectId;
    public int Num => gvgRewardMstRecord.num;
    public Reward Reward => new(ObjectType, ObjectId, Num);

    /// <summary>The small picture and the name, once, for every kind. A card shows the back of its type and rarity.</summary>
    public IEnumerator GetObjectData(Action<Sprite?, string> callback)
    {
        // Both ways end in Tell, so the callback gets the name together with the picture, which
        // may be null.
        return Reward.Card is { } card
            ? ObjectAssetLoader.Instance.LoadCardIconLSprite(card.CardType, card.Rarity, Tell)
            : Reward.LoadPicture(Tell);

        void Tell(Sprite? picture) => callback(picture, Reward.Name);
    }
}

public sealed class GvgRewardMstModelFactory()
    : ModelFactory<GvgRewardMstModelFactory, GvgRewardMstRecord, GvgRewardMstModel>(static row => new(row));

public sealed class GvgRewardMstModelRepository()
    : ModelRepository<GvgRewardMstModelRepository, GvgRewardMstRecord, GvgRewardMstModel>(static row => new(row))
{
    /// <summary>
    /// RankE is 0 and RankS is 5; the rows hold these numbers, so the order matters.
    /// </summary>
    public enum Rank { RankE, RankD, RankC, RankB, RankA, RankS, RankALL = 9 }

    public enum RewardType { Battle = 1, Destruction = 2, Participation = 3 }

    /// <summary>Every rank from E to S, also one without rewards. Rows for all ranks are in none.</summary>
    public Dictionary<Rank, IEnumerable<GvgRewardMstModel>> GetResultRewardGroupByRank()
    {
        // Rows with ranks 0, 0, 5 and 9 give two rewards for E, one for S and empty groups for D
        // to A. The row with 9 is in the lookup, but its key is left out of the dictionary.
        var byRank = Of(RewardType.Battle).ToLookup(static reward => (Rank)reward.Rank);
        return Enum.GetValues<Rank>().Where(static rank => rank != Rank.RankALL).ToDictionary(static rank => rank, rank => byRank[rank]);
    }

    public IEnumerable<GvgRewardMstModel> GetDestructionReward() => Of(RewardType.Destruction);
    public IEnumerable<GvgRewardMstModel> GetParticipationReward() => Of(RewardType.Participation);

    /// <summary>
    /// The row's type is a plain number, so the enum is cast for the comparison; a number the enum
    /// doesn't name is in no result.
    /// </summary>
    List<GvgRewardMstModel> Of(RewardType type) => GetAll().FindAll(reward => reward.RewardType == (int)type);
}
