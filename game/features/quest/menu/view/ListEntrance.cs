using System.Collections;
using System.Numerics;
using Duzoru.Util.Extensions;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>Lets a list slide in whenever it has new rows. An entrance that is cut short by the next doesn't call back.</summary>
sealed class ListEntrance(ScrollView list)
{
    UIScrollRectExtParam? resting;

    public void Refill(Action fill, Action? entered = null)
    {
        resting = list.ElementsConceal(resting);
        fill();
        list.Position = Vector2.UnitY;
        list.ElementsEnter(resting, entered);
    }

    /// <summary>The same as a routine, which ends when the rows stand.</summary>
    public IEnumerator Enter(Action fill)
    {
        var hasEntered = false;
        Refill(fill, () => hasEntered = true);
        yield return Wait.Until(() => hasEntered);
    }

    public void Clear()
    {
        foreach (var row in list.Content.Children.ToArray()) row.DestroyNow();
    }

    public T Add<T>(T template, string name) where T : Component
    {
        var row = template.Node.Copy(list.Content);
        row.Name = name;
        return row.Get<T>()!;
    }
}
