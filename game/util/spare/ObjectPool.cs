using Engine;
using Zephan;

namespace Duzoru.Util;

/// <summary>Keeps objects made from templates for the next time that one is wanted.</summary>
public sealed class ObjectPool : RootSingleton<ObjectPool>
{
    readonly Dictionary<int, List<Node>> pooledSceneObjects = [];

    /// <summary>One that isn't in use, or a new one. A used one stays hidden: the caller shows it.</summary>
    public Node GetSceneObject(Node template, Node? parent)
    {
        if (!pooledSceneObjects.TryGetValue(template.Id, out var pooled)) pooledSceneObjects[template.Id] = pooled = [];
        // objects go with the scene that they stood in
        pooled.RemoveAll(static node => !node.IsAlive());
        if (pooled.Find(static node => !node.ActiveInTree) is { } free)
        {
            free.SetParent(parent);
            return free;
        }
        var made = template.Copy(parent);
        // where the parent stands, not where the template was drawn
        if (made.Area is { } area) area.AnchoredPosition = default;
        else made.Position = default;
        made.Turn = default;
        pooled.Add(made);
        return made;
    }

    public void ReleaseSceneObject(Node node, Node? parent)
    {
        node.Active = false;
        node.SetParent(parent);
    }

    public void ReleaseAll()
    {
        foreach (var node in pooledSceneObjects.Values.SelectMany(static pooled => pooled)) node.Destroy();
        pooledSceneObjects.Clear();
    }
}
