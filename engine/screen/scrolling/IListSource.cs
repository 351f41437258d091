namespace Engine;

/// <summary>Where a <see cref="RecyclingList"/> gets its cells from.</summary>
public interface IListSource
{
    int GetNumberOfCells(RecyclingList scroller);

    /// <summary>The height of a cell, or its width in a list that lies on its side.</summary>
    float GetCellViewSize(RecyclingList scroller, int dataIndex);

    /// <summary>Takes an object from <see cref="RecyclingList.Take"/> and fills it anew: it may have shown another cell before.</summary>
    Node GetCellView(RecyclingList scroller, int dataIndex, int cellIndex);
}
