using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The drawing library's own functions for meshes. Its managed ones take arrays of exactly the right length and make an
/// object for each mesh: too much garbage for every frame.
/// </summary>
static unsafe partial class SkiaCalls
{
    const string Library = "libSkiaSharp";

    /// <summary>
    /// Draws triangles whose corners are coloured and textured; the colours, if there are any, are multiplied with the texture's.
    /// </summary>
    public static void DrawTriangles(SKCanvas canvas, SKPaint paint,
        ReadOnlySpan<Vector2> places, ReadOnlySpan<Vector2> coords, ReadOnlySpan<uint> colors, ReadOnlySpan<ushort> corners)
    {
        fixed (Vector2* place = places, coord = coords)
        fixed (uint* color = colors)
        fixed (ushort* corner = corners)
        {
            var mesh = MakeVertices(SKVertexMode.Triangles, places.Length, place, coord, color, corners.Length, corner);
            DrawVertices(canvas.Handle, mesh, SKBlendMode.Modulate, paint.Handle);
            ReleaseVertices(mesh);
        }
        GC.KeepAlive(canvas);
        GC.KeepAlive(paint);
    }

    [LibraryImport(Library, EntryPoint = "sk_vertices_make_copy")]
    private static partial IntPtr MakeVertices(SKVertexMode mode, int count, Vector2* places, Vector2* coords, uint* colors,
        int cornerCount, ushort* corners);

    [LibraryImport(Library, EntryPoint = "sk_vertices_unref")]
    private static partial void ReleaseVertices(IntPtr vertices);

    [LibraryImport(Library, EntryPoint = "sk_canvas_draw_vertices")]
    private static partial void DrawVertices(IntPtr canvas, IntPtr vertices, SKBlendMode mode, IntPtr paint);
}
