using Duzoru.Data.QuestOutBattle;
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.View.QuestMenu;

/// <summary>Beside the list of stages: fills the rows that come into sight.</summary>
public sealed class QuestMenuStageSelectScroller : Component, IListSource
{
    StageListRecord[] stageList = [];
    Func<StageListRecord, StageSelectButtonInfo> createDataMethod = null!;
    Node? firstCell;

    [Authored] QuestMenuStageSelectParts cellTemplate = null!;

    public void Initialize(StageListRecord[] stageList, Func<StageListRecord, StageSelectButtonInfo> factory)
    {
        this.stageList = stageList;
        createDataMethod = factory;
        firstCell = null;
        var list = Get<RecyclingList>()!;
        list.Source = this;
        // a tower is seen whole; its higher floors wait above the one that the player has reached
        var reached = Array.FindIndex(stageList, static stage => stage.stageStatus != (int)StageStatus.None);
        list.Reload(reached > 0 ? reached / (stageList.Length - 1f) : 0);
    }

    /// <summary>What the tutorial's guide points at.</summary>
    public Node? GetFirstCell() => firstCell;

    public int GetNumberOfCells(RecyclingList scroller) => stageList.Length;
    public float GetCellViewSize(RecyclingList scroller, int dataIndex) => cellTemplate.Node.Area!.SizeDelta.Y;

    public Node GetCellView(RecyclingList scroller, int dataIndex, int cellIndex)
    {
        var cell = scroller.Take(cellTemplate);
        cell.Node.Name = $"Stage{stageList[dataIndex].questStageMstId}";
        cell.SetData(createDataMethod(stageList[dataIndex]));
        if (dataIndex == 0) firstCell = cell.Node;
        return cell.Node;
    }
}
