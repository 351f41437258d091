/*
 * Destroys a node's children or sets its position.
 */
using System.Numerics;
using Engine;

namespace LumoCommon.Util;

public static class SceneObjectUtil
{
    public static void DeleteAllChildren(Node parent)
    {
        // Walks a copy, so that destroying a child can't disturb the enumeration.
        foreach (var child in parent.Children.ToArray()) child.Destroy();
    }

    [Spare] public static void SetLocalPosition(Node node, float x, float y, float z) => node.Position = new Vector3(x, y, z);
}
