using System.Numerics;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Common;

/// <summary>
/// Makes its object as much smaller, or larger, as the screen is narrower than the 9:16 that the layouts are made for. Acts once.
/// </summary>
public sealed class IPhoneXScaler : Component
{
    [Authored(Optional = true)] bool containZ = true;
    [Authored(Optional = true)] bool inverse;

    protected override void OnCreated()
    {
        if (!PlatformUtil.IsTallerThanBaseResolution()) return;
        var ratio = PlatformUtil.GetResolutionRatio();
        if (inverse) ratio = 1 / ratio;
        Node.Scale = new Vector3(ratio, ratio, containZ ? ratio : 1);
    }
}
