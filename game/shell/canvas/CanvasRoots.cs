/*
 * Two singletons map an enum value to a canvas, one for the canvases of a scene and one for the
 * shared ones. AddView and RemoveView look the canvas up with GetCanvas and leave the work to the
 * extension methods in CanvasViews. Each canvas filled this way holds one view at a time, since
 * adding deletes what was there.
 */
using Engine;
using LumoCommon;
using LumoCommon.Util;

namespace Duzoru.View.Common;

/// <summary>The canvases that a scene brings with it.</summary>
public sealed class SceneCanvasRoot : SceneSingleton<SceneCanvasRoot>
{
    public enum SceneCanvasType { Back = 0, Main = 1, Popup = 2 }

    [Authored(Optional = true)] Canvas? backCanvas;
    [Authored(Optional = true)] Canvas? mainCanvas;
    [Authored(Optional = true)] Canvas? popupCanvas;

    /// <summary>
    /// Gives null for a canvas that was not assigned as well as for an unknown value.
    /// </summary>
    public Canvas? GetCanvas(SceneCanvasType type) => type switch
    {
        SceneCanvasType.Back => backCanvas,
        SceneCanvasType.Main => mainCanvas,
        SceneCanvasType.Popup => popupCanvas,
        _ => null,
    };

    /// <summary>
    /// Without a canvas nothing happens: the child keeps its parent and remains the caller's to
    /// deal with.
    /// </summary>
    public void AddView(Node child, SceneCanvasType type) => GetCanvas(type)?.ShowOnly(child);

    public void RemoveView(SceneCanvasType type) => GetCanvas(type)?.Clear();
}

/// <summary>The canvases that all scenes share.</summary>
public sealed class CommonCanvasRoot : SceneSingleton<CommonCanvasRoot>
{
    public enum CommonCanvasType { Back = 0, Header = 1, Footer = 2, Transition = 3, System = 4 }

    /// <summary>
    /// The null! only quiets the compiler and supplies no canvas. Unlike those of a scene, these
    /// four aren't marked optional.
    /// </summary>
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
    /// For Back this does nothing, because GetCanvas returns null for it.
    /// </summary>
    public void AddView(Node child, CommonCanvasType type) => GetCanvas(type)?.ShowOnly(child);

    public void RemoveView(CommonCanvasType type) => GetCanvas(type)?.Clear();
}

static class CanvasViews
{
    /// <summary>
    /// Clears first, since the other order would delete the new view with the old ones. For the
    /// same reason the view must not be in this canvas already.
    /// </summary>
    public static void ShowOnly(this Canvas canvas, Node view)
    {
        canvas.Clear();
        view.SetParent(canvas.Node);
    }

    public static void Clear(this Canvas canvas) => SceneObjectUtil.DeleteAllChildren(canvas.Node);
}
