using Engine;

namespace LumoCommon.View;

/// <summary>Shows one of several objects.</summary>
public sealed class ViewChanger : Component, IShowsOneOf
{
    [Authored] List<Node?> viewList = [];
    [Authored(Optional = true)] int current;

    IReadOnlyList<Node?> IShowsOneOf.Views => viewList;

    /// <summary>A number outside the list hides them all. Nothing changes before it is first set.</summary>
    public int Current
    {
        get => current;
        set
        {
            current = value;
            UpdateView();
        }
    }

    public void UpdateView()
    {
        for (var i = 0; i < viewList.Count; i++)
            if (viewList[i] is { } view) view.Active = i == current;
    }
}
