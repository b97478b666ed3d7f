using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Draws with the graphics card, through the window's OpenGL context.</summary>
internal sealed unsafe class GpuSheet : WindowSheet
{
    private const int StencilBits = 8;
    private const uint Rgba8 = 0x8058;
    private const uint RendererName = 0x1F01;

    /// <summary>Drivers that have the processor play the graphics card.</summary>
    private static readonly string[] Pretenders = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];

    /// <summary>
    /// Copies of the pictures stay with the card up to this many times the window's size, which is a few screens. Many cards have no
    /// memory of their own, and then the copies lie in the game's.
    /// </summary>
    private const long CachedWindows = 12;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* gl;
    private readonly GRContext context;
    private GRBackendRenderTarget? target;

    /// <summary>What the window's own buffer holds after a picture was shown is up to the driver.</summary>
    private SKSurface? buffer;

    private GpuSheet(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        this.window = window;
        this.gl = gl;
        this.context = context;
    }

    public override bool IsOnGpu => true;

    /// <summary>What a window must be made with to be drawn on in this way.</summary>
    public static void Prepare()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, StencilBits);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
    }

    /// <summary>None where the driver can't do what the game needs, or has no card.</summary>
    /// <param name="evenWithoutCard">Contents itself with a driver that only pretends to have one.</param>
    public static GpuSheet? TryMake(SDL_Window* window, bool evenWithoutCard)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl == null)
            return null;
        // The compositor shows whole pictures only. Waiting for the display as well would hold up the game's logic, and in
        // a covered window some drivers wait for ever.
        SDL_GL_SetSwapInterval(0);
        // Under X11 the drawing library takes any answer to its questions for EGL as a yes, and then crashes.
        using var functions = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (functions != null && (evenWithoutCard || HasCard()) && GRContext.CreateGl(functions) is { } context)
            return new GpuSheet(window, gl, context);
        SDL_GL_DestroyContext(gl);
        return null;
    }

    protected override void Show(SKCanvas canvas, int width, int height)
    {
        Display.Draw(canvas, width, height, onGpu: true);
        buffer!.Canvas.DrawSurface(Surface, 0, 0);
        context.Flush();
        SDL_GL_SwapWindow(window);
    }

    public override void Dispose()
    {
        base.Dispose();
        buffer?.Dispose();
        target?.Dispose();
        context.Dispose();
        SDL_GL_DestroyContext(gl);
    }

    private static bool HasCard()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        string name = getString == null ? "" : Marshal.PtrToStringUTF8((nint)getString(RendererName)) ?? "";
        return !Pretenders.Any(pretender => name.Contains(pretender, StringComparison.OrdinalIgnoreCase));
    }

    protected override SKSurface Make(int width, int height)
    {
        buffer?.Dispose();
        target?.Dispose();
        context.SetResourceCacheLimit(CachedWindows * width * height * sizeof(int));
        target = new GRBackendRenderTarget(width, height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        buffer = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        return SKSurface.Create(context, budgeted: true, new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
    }
}
