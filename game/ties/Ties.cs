using Duzoru.AssetBundle.Avatar;
using Duzoru.AssetBundle.Item;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Http.Mst;
using Duzoru.Util;

namespace Duzoru;

/// <summary>
/// All that the lower layers ask of several features; beside it lie their configurations, and the scenes that pages link to.
/// What a class there needs of just one feature is a part of that class, in the feature's folder.
/// </summary>
static class Ties
{
    /// <summary>A scene is being left: what was kept for its lists goes with it.</summary>
    public static void ReleasePictures()
    {
        ItemAssetLoader.Instance.ReleaseCache();
        AvatarAssetLoader.Instance.ReleaseCache();
    }

    /// <summary>A master table has come, and is about to be stored.</summary>
    public static void Prepare(MstApi.MstResBase answer)
    {
        if (answer is MstApi.QuestScheduleMstRes schedules) QuestScheduleModelRepository.SetQuestScheduleMstTime(schedules);
    }

    /// <summary>The numbers of the members who haven't graduated.</summary>
    public static IEnumerable<int> CurrentMembers() => QiraMemberUtil.getWithoutGraduatedQiraMemberMstIdList();
}
