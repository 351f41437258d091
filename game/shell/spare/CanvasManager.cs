/*
 * Looks up a canvas by its sorting layer when a property is first read, and remembers it by the
 * layer's name until it is destroyed.
 */
using Engine;
using Zephan;

namespace Duzoru.Manager.Common;

/// <summary>Finds the canvases of the sorting layers.</summary>
public sealed class CanvasManager : ZephanSingleton<CanvasManager>
{
    readonly Dictionary<string, Canvas?> canvases = [];

    public Canvas? BackUiCanvas => Of("BackUI");
    public Canvas? MainUiCanvas => Of("MainUI");
    public Canvas? HeaderUiCanvas => Of("HeaderUI");
    public Canvas? FooterUiCanvas => Of("FooterUI");
    public Canvas? PopupUiCanvas => Of("PopupUI");
    public Canvas? TransitionUiCanvas => Of("TransitionUI");
    public Canvas? SystemUiCanvas => Of("SystemUI");

    Canvas? Of(string layer)
    {
        if (canvases.GetValueOrDefault(layer) is { } known && known.IsAlive()) return known;
        var index = Layers.Index(layer);
        // A search that finds nothing stores null, which doesn't count as known, so the next read
        // searches again.
        return canvases[layer] = SceneObjects.All<Canvas>().FirstOrDefault(canvas => canvas.SortingLayer == index);
    }
}
