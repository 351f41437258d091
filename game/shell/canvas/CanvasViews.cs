/*
 * Keeps a canvas to a single view: ShowOnly empties it before it attaches the new one.
 */
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Common;

static class CanvasViews
{
    public static void ShowOnly(this Canvas canvas, Node view)
    {
        canvas.Clear();
        view.SetParent(canvas.Node);
    }

    public static void Clear(this Canvas canvas) => SceneObjectUtil.DeleteAllChildren(canvas.Node);
}
