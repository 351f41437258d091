using System.Numerics;

namespace Duzoru.View.Tutorial;

/// <summary>A thing on the screen that says where the guide's finger shall point.</summary>
public interface ITutorialMarker
{
    /// <summary>In the world.</summary>
    Vector3 GetTutorialMarkerPosition();
}
