using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The system's window with an OpenGL 3.3 context. It shows the screen's picture and passes on what happens to it.</summary>
public sealed unsafe partial class Window : IDisposable
{
    // Room for title bar and panels that a display does not tell of.
    const float PartOfDisplay = 0.92f;

    /// <summary>Points; below that texts cannot be read.</summary>
    const int LeastWidth = 360, LeastHeight = 640;

    static readonly Color bars = new(0.09f, 0.1f, 0.13f);

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GlDevice gl;
    int swapInterval = int.MinValue;

    internal DrawingDevice device => gl;

    /// <summary>Its size in points.</summary>
    public Vector2Int size { get { int w, h; SDL_GetWindowSize(window, &w, &h); return new Vector2Int(w, h); } }

    /// <summary>Its size in real pixels; more than points on dense displays.</summary>
    public Vector2Int pixels { get { int w, h; SDL_GetWindowSizeInPixels(window, &w, &h); return new Vector2Int(w, h); } }

    /// <param name="title">What its bar says.</param>
    /// <param name="size">In points; null opens it as high as the display allows.</param>
    /// <param name="screenNeeded">False: where there is no display, it opens unseen and draws all the same.</param>
    public Window(string title, Vector2Int? size = null, bool screenNeeded = true)
    {
        // With this extension of X11 on, a busy client gets each click twice from some window managers (seen with openbox).
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2"u8, "0"u8);
        // Fingers come as fingers, all of them; else the first would come as a mouse too.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        // The click that brings the window to the front presses what it meets.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            string why = SDL_GetError();
            if (!screenNeeded) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
            if (screenNeeded || !SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
                throw new InvalidOperationException("No window can be opened here: " + why + ". Without a display use --headless, or --shots for pictures");
        }
        // Mesa's drivers then do their work beside the main thread; where a processor draws, that is most of a frame.
        SDL_setenv_unsafe("mesa_glthread", "true", 0);
        SDL_setenv_unsafe("MESA_DEBUG", "silent", 0); // or it tells the player of it
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        Vector2Int opened = size ?? LargestSize();
        window = SDL_CreateWindow(title, opened.x, opened.y,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window is null) throw new InvalidOperationException("The window cannot be opened: " + SDL_GetError());
        SDL_SetWindowMinimumSize(window, Math.Min(LeastWidth, opened.x), Math.Min(LeastHeight, opened.y));
        context = SDL_GL_CreateContext(window);
        if (context is null) throw new InvalidOperationException("This machine offers no OpenGL 3.3: " + SDL_GetError());
        gl = new GlDevice(GL.GetApi(name => SDL_GL_GetProcAddress(name)));
    }

    static Vector2Int LargestSize()
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room)) return new Vector2Int(540, 960);
        return PictureFit.Largest((int)(room.w * PartOfDisplay), (int)(room.h * PartOfDisplay), Screen.width, Screen.height);
    }

    PictureFit fit
    {
        get
        {
            Vector2Int real = pixels;
            return new PictureFit(real.x, real.y, (float)real.x / Math.Max(1, size.x), Screen.width, Screen.height);
        }
    }

    /// <summary>The display's pictures a second.</summary>
    internal float refreshRate
    {
        get
        {
            SDL_DisplayMode* mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode is not null && mode->refresh_rate > 1 ? mode->refresh_rate : 60;
        }
    }

    /// <summary>Before a frame: how many pixels the picture gets, and what the client asked of the window.</summary>
    internal void Prepare()
    {
        // A tool may have drawn with a context of its own.
        SDL_GL_MakeCurrent(window, context);
        gl.screenShare = Screen.isReduced ? MathF.Min(fit.share, 1) : fit.share;
        float scale = SDL_GetWindowDisplayScale(window);
        Screen.dpi = scale > 0 ? 96 * scale : 96;
        if (Application.verticalSync != swapInterval) SDL_GL_SetSwapInterval(swapInterval = Application.verticalSync);
        if (Screen.fullScreen != isFull) SDL_SetWindowFullscreen(window, isFull = Screen.fullScreen);
        if (Application.cursorLock != held)
        {
            held = Application.cursorLock;
            SDL_SetWindowRelativeMouseMode(window, held == CursorLock.Locked);
            SDL_SetWindowMouseGrab(window, held == CursorLock.Confined);
        }
        if (Application.cursor != cursor) Show(Application.cursor);
        bool types = Input.textField is not null;
        if (types) PlaceSuggestions();
        if (types == typing) return;
        typing = types;
        if (types) SDL_StartTextInput(window);
        else SDL_StopTextInput(window);
    }

    /// <summary>Chinese input shows its suggestions beside the caret.</summary>
    void PlaceSuggestions()
    {
        Rect caret = Input.caret;
        Vector2 corner = fit.ToWindow(new Vector2(caret.xMin, caret.yMax)), end = fit.ToWindow(new Vector2(caret.xMax, caret.yMin));
        var area = new SDL_Rect { x = (int)corner.x, y = (int)corner.y, w = Math.Max(1, (int)(end.x - corner.x)), h = Math.Max(1, (int)(end.y - corner.y)) };
        SDL_SetTextInputArea(window, &area, 0);
    }

    bool isFull, typing;
    CursorLock held;

    /// <summary>Shows the last picture.</summary>
    internal void Present()
    {
        Vector2Int real = pixels;
        gl.Present(real.x, real.y, fit.shown, bars);
        SDL_GL_SwapWindow(window);
    }

    /// <summary>The last picture, with the pixels it was drawn with.</summary>
    internal Picture Photograph() => gl.ReadScreen();

    public void Dispose()
    {
        gl.Dispose();
        if (ownCursor is not null) SDL_DestroyCursor(ownCursor);
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
