/*
 * Gives access to a scene's own canvases by type, each holding one view at a time. AddView deletes
 * the former view before it attaches the new one.
 */
using Engine;
using LumoCommon;

namespace Duzoru.View.Common;

/// <summary>The canvases that a scene brings with it.</summary>
public sealed class SceneCanvasRoot : SceneSingleton<SceneCanvasRoot>
{
    public enum SceneCanvasType { Back = 0, Main = 1, Popup = 2 }

    /// <summary>
    /// A scene may leave any of these out; views sent to a missing canvas are not attached.
    /// </summary>
    [Authored(Optional = true)] Canvas? backCanvas;
    [Authored(Optional = true)] Canvas? mainCanvas;
    [Authored(Optional = true)] Canvas? popupCanvas;

    public Canvas? GetCanvas(SceneCanvasType type) => type switch
    {
        SceneCanvasType.Back => backCanvas,
        SceneCanvasType.Main => mainCanvas,
        SceneCanvasType.Popup => popupCanvas,
        _ => null,
    };

    public void AddView(Node child, SceneCanvasType type) => GetCanvas(type)?.ShowOnly(child);

    public void RemoveView(SceneCanvasType type) => GetCanvas(type)?.Clear();
}
