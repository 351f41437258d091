using Engine;

namespace Duzoru.Manager.Common;

static class SceneObjects
{
    /// <summary>All components of a type in the active objects of the loaded scenes.</summary>
    public static IEnumerable<T> All<T>() where T : class =>
        World.Current.Scenes.SelectMany(static scene => scene.Roots).SelectMany(static root => root.FindAllDown<T>());
}
