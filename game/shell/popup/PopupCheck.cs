/*
 * Builds each scene and compares the popups that its components declare in static fields with the
 * popup templates that its authored members hold. Run gathers the templates by name, DeclaredBy
 * collects the declarations, and FaultOf puts the first mismatch into words: not listed, or listed
 * with a view that can't read the record. It is an iterator, so scenes are built only as the
 * caller walks through the problems.
 */
using System.Reflection;
using Duzoru.Controller.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Common;

/// <summary>Finds the popups that a scene declares but couldn't open, before a player does.</summary>
public static class PopupCheck
{
    const BindingFlags OwnStatics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static IEnumerable<Problem> Run(ContentFiles files)
    {
        var everywhere = Listed(ComponentsOf(files, nameof(SceneType.Common))).ToArray();
        foreach (var (scene, path) in files.ScenePaths)
        {
            var components = ComponentsOf(files, scene);
            if (!components.OfType<BaseController>().Any()) continue;
            // The scene's own templates come before those of the common scene, so of two with the
            // same name the scene's own is the one that is checked.
            var views = Listed(components).Concat(everywhere).ToLookup(static view => view.Node.Name);
            foreach (var opener in components.Select(static component => component.GetType()).Distinct())
                foreach (var popup in DeclaredBy(opener))
                    if (FaultOf(popup, views[popup.Name].FirstOrDefault()) is { } fault)
                        yield return new Problem(new FileLine(path, 1), $"{opener.Name} opens {popup.Name}, {fault}.");
        }
    }

    static string? FaultOf(IPopup popup, PopupView? view) =>
        view == null ? "which isn't in the scene's list of popups"
        : popup.Data is { } data && !Reads(view.GetType(), data) ? $"whose {view.GetType().Name} doesn't read a {data.Name}"
        : null;

    /// <summary>
    /// A record nested in a view is read by that view and those derived from it:
    /// GeneralPopupView.InitData passes for either. A record outside any type has no DeclaringType,
    /// which makes the first test false and leaves IReads to decide.
    /// </summary>
    static bool Reads(Type view, Type data) =>
        view.IsAssignableTo(data.DeclaringType) || view.IsAssignableTo(typeof(IReads<>).MakeGenericType(data));

    static Component[] ComponentsOf(ContentFiles files, string scene) =>
        [.. files.BuildScene(scene).SelectMany(static root => root.FindAllDown<Component>(inactiveToo: true))];

    /// <summary>The scene's own list, and the popups that extensions bring along.</summary>
    static IEnumerable<PopupView> Listed(Component[] components) =>
        from component in components
        from member in AuthoredMember.Of(component.GetType())
        let held = member.Get(component)
        from view in (held as IEnumerable<object?> ?? [held]).OfType<PopupView>()
        select view;

    /// <summary>
    /// Reflection doesn't hand out the private statics of base classes, so each class gives its own
    /// fields and the recursion climbs until there is no base type.
    /// </summary>
    static IEnumerable<IPopup> DeclaredBy(Type? opener) => opener == null ? [] : opener.GetFields(OwnStatics)
        .Where(static field => field.FieldType.IsAssignableTo(typeof(IPopup)))
        .Select(static field => (IPopup)field.GetValue(null)!)
        .Concat(DeclaredBy(opener.BaseType));
}
