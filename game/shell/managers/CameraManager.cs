using System.Numerics;
using Engine;
using Zephan;

namespace Duzoru.Manager.Common;

/// <summary>Finds the cameras of the drawing layers, and places things of one layer over things of another.</summary>
public sealed class CameraManager : ZephanSingleton<CameraManager>
{
    readonly Dictionary<string, Camera?> cameras = [];

    [Spare] public Camera? BackUiCamera => Of("BackUI");
    public Camera? BackSpriteCamera => Of("BackSprite");
    public Camera? FrontSpriteCamera => Of("FrontSprite");
    public Camera? MainUiCamera => Of("MainUI");
    [Spare] public Camera? HeaderUiCamera => Of("HeaderUI");
    [Spare] public Camera? FooterUiCamera => Of("FooterUI");
    [Spare] public Camera? PopupUiCamera => Of("PopupUI");
    [Spare] public Camera? TransitionUiCamera => Of("TransitionUI");

    /// <summary>
    /// Where a thing must stand in one layer to be seen at the place of a point in another. Without a camera for either, the same point.
    /// </summary>
    public Vector3 ConvertPosition(string fromLayer, string toLayer, Vector3 position)
    {
        var (from, to) = (Find(fromLayer), Find(toLayer));
        return from == to || from == null || to == null ? position : to.ToWorld(from.ToViewport(position));
    }

    public uint CullingMaskFromLayerName(string layerName) => 1u << Layers.Index(layerName) % 32;

    Camera? Of(string layer)
    {
        if (cameras.GetValueOrDefault(layer) is not { IsRunning: true } camera) cameras[layer] = camera = Find(layer)!;
        return camera;
    }

    Camera? Find(string layer)
    {
        var mask = CullingMaskFromLayerName(layer);
        return SceneObjects.All<Camera>().FirstOrDefault(camera => camera.IsRunning && (camera.Mask & mask) != 0);
    }
}
