using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>The picture of a window, drawn by the graphics card.</summary>
sealed unsafe class GlSurface : IDisposable
{
    const uint Rgba8 = 0x8058, RendererName = 0x1F01;
    const int PicturesToFollow = 3;
    const long MillisecondsKept = 3000;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* gl;
    readonly GRContext context;
    readonly bool inSoftware;
    int picturesOfThisSize;
    (int Width, int Height) size;
    GRBackendRenderTarget? target;
    SKSurface? surface;

    public GlSurface(SDL_Window* window)
    {
        this.window = window;
        gl = SDL_GL_CreateContext(window);
        if (gl == null) throw NoWindowException.NoOpenGl(SDL_GetError());
        // the frame loop keeps the pace
        SDL_GL_SetSwapInterval(0);
        using var calls = GRGlInterface.Create(Address) ?? throw NoWindowException.NoOpenGl("its version is too old");
        context = GRContext.CreateGl(calls);
        Rehearse();
        var ask = (delegate* unmanaged<uint, IntPtr>)Address("glGetString");
        inSoftware = Marshal.PtrToStringUTF8(ask(RendererName))?.StartsWith("llvmpipe", StringComparison.Ordinal) == true;
    }

    /// <summary>
    /// Whether what isn't drawn anew stays as it was. A graphics card promises no such thing; the software that stands in for one
    /// copies its picture to the window, once it has followed a change of size.
    /// </summary>
    public bool KeepsPixels => inSoftware && picturesOfThisSize >= PicturesToFollow;

    /// <summary>In the window's pixels.</summary>
    public SKSurface Begin()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (surface == null || size != (width, height))
        {
            Release();
            (size, picturesOfThisSize) = ((width, height), 0);
            target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
            surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
                ?? throw new InvalidOperationException($"No picture of {width} x {height} pixels in this window");
        }
        return surface;
    }

    public void End()
    {
        context.Flush();
        SDL_GL_SwapWindow(window);
        picturesOfThisSize++;
        // left to itself, the library keeps a quarter of a gigabyte of pictures that are no longer shown
        context.PurgeUnusedResources(MillisecondsKept);
    }

    /// <summary>Making a picture's smaller copies for the first time takes software four frames. Here nobody waits for one.</summary>
    void Rehearse()
    {
        var info = new SKImageInfo(8, 8, SKColorType.Rgba8888);
        using var stage = SKSurface.Create(context, budgeted: false, info);
        if (stage == null) return;
        using var picture = SKImage.Create(info);
        // it makes copies only of what it has shown without
        foreach (var copies in (SKMipmapMode[])[SKMipmapMode.None, SKMipmapMode.Nearest])
        {
            stage.Canvas.DrawImage(picture, SKRect.Create(1, 1), new SKSamplingOptions(SKFilterMode.Linear, copies));
            context.Flush();
        }
    }

    // With GLX, the library hands out stubs for EGL's functions that crash when they are called.
    static IntPtr Address(string name) =>
        name.StartsWith("egl", StringComparison.Ordinal) ? SDL_EGL_GetProcAddress(name) : SDL_GL_GetProcAddress(name);

    void Release()
    {
        surface?.Dispose();
        target?.Dispose();
    }

    public void Dispose()
    {
        Release();
        context.Dispose();
        SDL_GL_DestroyContext(gl);
    }
}
