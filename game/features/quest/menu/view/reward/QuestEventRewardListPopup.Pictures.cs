/*
 * Finds names and pictures for rewards known by type and id. The popup first notes its rewards
 * with DivisionRewardMstId, then runs LoadMstAssetBundle, and reads the sprites with PictureOf
 * once that has ended. A reward noted after a load has begun may have to wait for the next one.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Model.Common;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.QuestOutBattle;
using Engine;

namespace Duzoru.View.QuestMenu;

// Names and pictures of the rewards. Many bands give the same things, which are loaded once.
public sealed partial class QuestEventRewardListPopup
{
    /// <summary>
    /// Made at first use and then kept, so the point list finds the pictures that the rank list has
    /// loaded.
    /// </summary>
    RewardPictures Pictures => field ??= new(static (reward, loaded) => reward.LoadPicture(loaded), Run);

    /// <summary>A card goes by its title, since its name is only the member's.</summary>
    public static string GetRewardName(int type, int id) => new Reward(type, id) switch
    {
        { IsItem: true } => GetItemMst(id)?.Name ?? "",
        { Type: ObjectType.Job } => GetJobMst(id)?.JobName ?? "",
        var other => other.Card?.Description ?? other.Name,
    };

    public static ItemMstModel? GetItemMst(int itemMstId) => ItemMstModelRepository.Instance.GetByItemMstId(itemMstId);
    public static JobMstModel? GetJobMst(int jobMstId) => JobMstModelRepository.Instance.GetByJobMstId(jobMstId);

    /// <summary>
    /// Null until the picture has been loaded, and also when loading gave none.
    /// </summary>
    public Sprite? GetSprite(int type, int id) => Pictures.Of(type, id);

    Sprite? PictureOf(QuestRankingRewardMstModel reward) => GetSprite(reward.ObjectType, reward.ObjectId);
    void DivisionRewardMstId(int type, int id) => Pictures.Note(type, id);

    IEnumerator LoadMstAssetBundle(Action? callback)
    {
        // All five are started before the first is waited for, so they overlap. The callback comes
        // after the last one, even if nothing was noted.
        Routine[] loads = [Run(LoadItem()), Run(LoadCard()), Run(LoadJob()), Run(LoadCostume()), Run(LoadCrystalSprite())];
        foreach (var load in loads) yield return load;
        callback?.Invoke();
    }

    /// <summary>
    /// Each of these five takes its own kind out of the noted rewards. A kind that none of them
    /// matches stays noted and gets no picture.
    /// </summary>
    IEnumerator LoadItem() => Pictures.Load(static reward => reward.IsItem);
    IEnumerator LoadCard() => Pictures.Load(static reward => reward.IsCard);
    IEnumerator LoadJob() => Pictures.Load(static reward => reward.Type == ObjectType.Job);
    IEnumerator LoadCostume() => Pictures.Load(static reward => reward.Type == ObjectType.Costume);
    IEnumerator LoadCrystalSprite() => Pictures.Load(static reward => reward.IsCrystal);
}
