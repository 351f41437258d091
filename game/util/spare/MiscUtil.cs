/*
 * Passes node and layer on to the engine's SetLayerBelow.
 */
using Engine;

namespace Duzoru.Util;

public static class MiscUtil
{
    public static void SetLayerRecursive(Node node, int layer) => node.SetLayerBelow(layer);
}
