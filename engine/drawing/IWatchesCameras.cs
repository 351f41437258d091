namespace Engine;

/// <summary>Implemented by a component that stands beside a renderer and wants to know who sees it.</summary>
public interface IWatchesCameras
{
    /// <summary>That camera is about to draw the renderer, which lies at least partly in its view.</summary>
    void OnSeenBy(Camera camera);
}
