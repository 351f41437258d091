/*
 * Gives access to the shared canvases by type. AddView replaces whatever the chosen canvas holds,
 * and RemoveView empties it; both go through GetCanvas and do nothing when it returns null.
 */
using Engine;
using LumoCommon;

namespace Duzoru.View.Common;

/// <summary>The canvases that all scenes share.</summary>
public sealed class CommonCanvasRoot : SceneSingleton<CommonCanvasRoot>
{
    /// <summary>
    /// Back has no canvas here, so GetCanvas gives null for it.
    /// </summary>
    public enum CommonCanvasType { Back = 0, Header = 1, Footer = 2, Transition = 3, System = 4 }

    [Authored] Canvas headerCanvas = null!;
    [Authored] Canvas footerCanvas = null!;
    [Authored] Canvas transitionCanvas = null!;
    [Authored] Canvas systemCanvas = null!;

    /// <summary>The background has an owner of its own: <see cref="BackCanvas"/>.</summary>
    public Canvas? GetCanvas(CommonCanvasType type) => type switch
    {
        CommonCanvasType.Header => headerCanvas,
        CommonCanvasType.Footer => footerCanvas,
        CommonCanvasType.Transition => transitionCanvas,
        CommonCanvasType.System => systemCanvas,
        _ => null,
    };

    /// <summary>
    /// The former children are deleted, not just hidden, so callers must not go on using them.
    /// </summary>
    public void AddView(Node child, CommonCanvasType type) => GetCanvas(type)?.ShowOnly(child);

    public void RemoveView(CommonCanvasType type) => GetCanvas(type)?.Clear();
}
