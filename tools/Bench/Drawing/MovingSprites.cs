/*
 * Draws the same 20,000 moving sprites in two ways and returns the engine's best time divided by
 * that of SDL's renderer, so a result below 1 means the engine is faster. Measure sets up both
 * sides with one table of random places, then Compare lets Ours and Others take turns for 60
 * rounds. Both sides read that table and raise the shared counter, which shifts the sprites
 * sideways. The native renderer and window live until the last round is over.
 */
using SDL;
using static SDL.SDL3;

namespace Bench.Drawing;

/// <summary>Moves 20,000 sprites and draws them, up to the last draw call, against SDL's own 2D renderer with one call a sprite.</summary>
sealed unsafe class MovingSprites : Row
{
    const int Count = 20000, Pixels = 16;
    const int Width = 540, Height = 960;

    readonly Vector2[] places = new Vector2[Count];
    readonly Transform[] sprites = new Transform[Count];
    /// <summary>
    /// Each call of Ours or Others raises it by one. Only the low four bits count, so the shift
    /// stays between 0 and 15 pixels: at 17 it is 17 &amp; 15 = 1.
    /// </summary>
    int turn;

    public override string name => "20,000 moving sprites, against SDL's 2D renderer";
    public override double target => 0.5;

    public override double Measure()
    {
        // The fixed seed gives the same places on each run, so that results can be compared.
        var random = new Random(1);
        for (int i = 0; i < Count; i++) places[i] = new Vector2(random.Next(Width), random.Next(Height));

        var window = new Window("ours", new Vector2Int(Width, Height), screenNeeded: false);
        using var running = new WindowHost(window, null, stepped: true);
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.orthographic = true;
        // One metre a pixel, as SDL counts.
        camera.orthographicSize = Height / 2f;
        // Centred at (270, 480) with half the height as its size, the camera sees 0 to 540 by 0 to
        // 960, just the range the places are drawn from.
        camera.transform.position = new Vector3(Width / 2f, Height / 2f, -10);
        camera.clearFlags = CameraClear.Color;
        var picture = new Picture(Pixels, Pixels);
        picture.raw.Fill(new Color32(255, 200, 90, 255));
        picture.Apply();
        var sprite = new Sprite(picture, new Rect(0, 0, Pixels, Pixels), Vector2.zero, 1);
        for (int i = 0; i < Count; i++)
        {
            var one = new GameObject("sprite").AddComponent<SpriteRenderer>();
            one.sprite = sprite;
            sprites[i] = one.transform;
        }

        // SDL looks at this hint when a renderer is created without a name, so it must be set
        // before the call that passes null.
        SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengl"u8);
        SDL_Window* other = SDL_CreateWindow("SDL", Width, Height, 0);
        SDL_Renderer* renderer = SDL_CreateRenderer(other, (Utf8String)null);
        if (renderer is null) throw new InvalidOperationException("SDL's renderer does not start: " + SDL_GetError());
        SDL_Texture* texture = SDL_CreateTexture(renderer, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, SDL_TextureAccess.SDL_TEXTUREACCESS_STATIC, Pixels, Pixels);
        try
        {
            return Compare(window, renderer, texture);
        }
        finally
        {
            // This frees the renderer's texture, too, which is why the texture has no call of its
            // own. The window goes last, as the renderer draws to it.
            SDL_DestroyRenderer(renderer);
            SDL_DestroyWindow(other);
        }
    }

    /// <summary>Each side's best time. Between two rounds the device gets time to finish, which is not what we ask about.</summary>
    double Compare(Window window, SDL_Renderer* renderer, SDL_Texture* texture)
    {
        double best = double.MaxValue, otherBest = double.MaxValue;
        for (int i = 0; i < 60; i++)
        {
            best = Math.Min(best, Seconds(() => Ours(window)));
            // Reading back a pixel has to wait for the draws before it. It stands outside the
            // timed call, so that our leftover work does not slow the other side.
            Engine.Drawing.device.Read(null, 0, 0, 1, 1);
            otherBest = Math.Min(otherBest, Seconds(() => Others(renderer, texture)));
            var pixel = new SDL_Rect { w = 1, h = 1 };
            // The read returns a new surface that belongs to the caller, so it is destroyed at
            // once.
            SDL_DestroySurface(SDL_RenderReadPixels(renderer, &pixel));
        }
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  ours {best * 1000:0.000} ms, other {otherBest * 1000:0.000} ms"));
        return best / otherBest;
    }

    void Ours(Window window)
    {
        turn++;
        window.Prepare();
        for (int i = 0; i < Count; i++) sprites[i].localPosition = new Vector3(places[i].x + (turn & 15), places[i].y, 0);
        Engine.Drawing.Frame();
    }

    void Others(SDL_Renderer* renderer, SDL_Texture* texture)
    {
        turn++;
        SDL_RenderClear(renderer);
        for (int i = 0; i < Count; i++)
        {
            var at = new SDL_FRect { x = places[i].x + (turn & 15), y = places[i].y, w = Pixels, h = Pixels };
            SDL_RenderTexture(renderer, texture, null, &at);
        }
        // SDL gathers draw calls in a queue. Without the flush, part of the work would fall
        // outside the measured time.
        SDL_FlushRenderer(renderer);
    }
}
