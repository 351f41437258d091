using System.Collections;
using System.Numerics;
using Duzoru.Model.Mission;
using Duzoru.Util.Extensions;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Mission;

/// <summary>The list of one tab. Its rows are made once and moved about; what can be collected stands first.</summary>
public sealed partial class MissionScrollViews : Component
{
    const float transitionFadeTime = 0.3f, transitionFinalPosition = 750;
    const float FirstStampAfter = 0.3f, SecondsBetweenStamps = 0.07f;

    /// <summary>More than these aren't in sight at the top of a list.</summary>
    const int StampsInSight = 5;

    List<MissionParts> missionPartsList = [];
    int targetButtonMissionMstId;
    string emptyText = "";

    [Authored] MissionParts missionParts = null!;
    [Authored] Node missionList = null!;
    [Authored] ScrollView scrollRect = null!;
    [Authored] Node resultEmpty = null!;
    [Authored] Text resultEmptyText = null!;
    [Authored] SoundPlayData stampSound = null!;

    public float TransitionFadeTime => transitionFadeTime;
    public int SetTargetButtonMissionMstId { set => targetButtonMissionMstId = value; }
    public string SetEmptyText { set => emptyText = value; }
    public MissionParts? TutorialTargetMissionButton { get; private set; }

    /// <summary>
    /// Adds a row, unless the mission is a hidden one or its reward was collected. It finds its place with the next arrangement.
    /// </summary>
    public void SetUI(MissionMstModel mstModel, MissionDataModel? dataModel, string name, bool isNew)
    {
        var mission = mstModel.missionMstRecord;
        if (mission.activeView == 0 || dataModel is { IsReceived: true }) return;
        var row = missionParts.Node.Copy(missionList).Get<MissionParts>()!;
        row.Node.Name = $"Mission{mission.missionMstId}";
        missionPartsList.Add(row);
        row.SetUI(mission, dataModel, name, isNew);
        row.LoadImage(mstModel.Reward);
        if (targetButtonMissionMstId != 0 && targetButtonMissionMstId == mission.missionMstId) TutorialTargetMissionButton = row;
    }

    /// <summary>Slides in from the top of the list, and what is done gets its stamp.</summary>
    public IEnumerator Enter()
    {
        scrollRect.Position = Vector2.UnitY;
        var entrance = scrollRect.ElementsConceal();
        yield return null;
        foreach (var (index, row) in missionPartsList.Take(StampsInSight).Where(static row => row.IsClear).Index())
        {
            var stamp = row.PressStamp(FirstStampAfter + index * SecondsBetweenStamps);
            if (index == 0) stamp.OnComplete(() => SoundManager.Instance?.Play(stampSound));
        }
        var hasEntered = false;
        scrollRect.ElementsEnter(entrance, () => hasEntered = true);
        yield return Wait.Until(() => hasEntered);
    }

    [Spare] public bool CanTakeReward() => missionPartsList.Exists(static row => row.IsClear);

    public List<int> GetAllClearMissionMstId() =>
        [.. missionPartsList.Where(static row => row.IsClear).Select(static row => row.MissionMstId)];

    public int IndexOf(MissionParts row) => missionPartsList.IndexOf(row);

    /// <summary>Only finds the row: it is to fade before it goes.</summary>
    public MissionParts? RemoveOne(int id) => missionPartsList.FindLast(row => row.MissionMstId == id);

    /// <param name="ids">Afterwards holds those that had no row.</param>
    public void RemoveAll(List<int> ids)
    {
        foreach (var row in Enumerable.Reverse(missionPartsList).ToArray())
        {
            if (ids.RemoveAll(id => id == row.MissionMstId) > 0) DestroyMissionPart(row);
        }
    }

    public void DisappearElement(int index) => missionPartsList[index].Disappear(transitionFadeTime, transitionFinalPosition);

    public void DestroyMissionPart(MissionParts row)
    {
        missionPartsList.Remove(row);
        row.Node.DestroyNow();
    }
}
