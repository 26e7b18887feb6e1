/*
 * Makes the mouse pointer look as the client wishes. Show runs when Application.cursor differs
 * from the last one shown; it has Make build a system cursor, keeps that in ownCursor, and frees
 * the one before. The last one is freed in Dispose.
 */
using SDL;
using static SDL.SDL3;

namespace Engine;

public sealed unsafe partial class Window
{
    CursorPicture cursor;
    SDL_Cursor* ownCursor;

    void Show(CursorPicture wanted)
    {
        cursor = wanted;
        SDL_Cursor* before = ownCursor;
        ownCursor = wanted.picture == null ? null : Make(wanted);
        // Without a picture, or with one that the system refuses, its own.
        SDL_SetCursor(ownCursor is null ? SDL_GetDefaultCursor() : ownCursor);
        // Destroyed after the new one is set, so the pointer in use is not the one being freed.
        if (before is not null) SDL_DestroyCursor(before);
    }

    static SDL_Cursor* Make(CursorPicture wanted)
    {
        (int width, int height) = (wanted.picture.width, wanted.picture.height);
        // The system counts rows from the top.
        var pixels = new Color32[width * height];
        // In a picture 32 rows high, row 0 lands in row 31.
        for (int row = 0; row < height; row++) wanted.picture.raw.Slice(row * width, width).CopyTo(pixels.AsSpan((height - 1 - row) * width));
        fixed (Color32* first = pixels)
        {
            // The surface borrows the pixels without copying them, so they stay pinned until it is
            // destroyed.
            SDL_Surface* surface = SDL_CreateSurfaceFrom(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, (nint)first, width * sizeof(Color32));
            SDL_Cursor* made = SDL_CreateColorCursor(surface, wanted.tip.x, wanted.tip.y);
            if (made is null) Log.Warning("The mouse pointer keeps its look: " + SDL_GetError());
            SDL_DestroySurface(surface);
            return made;
        }
    }
}
