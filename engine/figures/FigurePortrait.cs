using System.Numerics;

namespace Engine;

/// <summary>
/// A part of a figure, standing still, in the object's rectangle: for lists, where each row would otherwise need a figure of
/// its own.
/// </summary>
public class FigurePortrait : Graphic
{
    Rig? rig;
    Atlas? atlas;
    Texture[] textures = [];
    string skin = "";
    Rect frame = new(-200, 300, 400, 400);
    FigureDrawing? drawing;

    [Authored(Optional = true)] public Rig? Rig { get => rig; set => Change(ref rig, value); }
    [Authored(Optional = true)] public Atlas? Atlas { get => atlas; set => Change(ref atlas, value); }

    /// <summary>One for each page of the atlas. Without them nothing is shown.</summary>
    [Authored(Optional = true)] public Texture[] Textures { get => textures; set => Change(ref textures, value); }

    [Authored(Optional = true)] public string Skin { get => skin; set => Change(ref skin, value); }

    /// <summary>What of the figure fills the rectangle's height, in the rig's units. Clip it where it mustn't reach beyond.</summary>
    [Authored(Optional = true)] public Rect Frame { get => frame; set => Change(ref frame, value); }

    protected internal override void Draw(Painter painter)
    {
        if (rig == null) return;
        if (drawing == null)
        {
            drawing = new FigureDrawing(rig, atlas, textures, skin);
            drawing.Pose.Set(null, 0);
        }
        var area = Node.Area!.Rect;
        var fitted = Matrix3x2.CreateTranslation(-frame.Center) * Matrix3x2.CreateScale(area.Height / frame.Height);
        drawing.Draw(painter, fitted * Matrix3x2.CreateTranslation(area.Center), Tint);
    }

    void Change<T>(ref T field, T value)
    {
        field = value;
        drawing = null;
        Node?.Touch();
    }
}
