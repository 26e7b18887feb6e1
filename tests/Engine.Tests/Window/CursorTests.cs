/*
 * Tests through SDL that the window host shows the picture in Application.cursor as the pointer,
 * and returns to the default pointer when there is none.
 */
using SDL;

namespace Engine.Tests;

public sealed unsafe class CursorTests : IDisposable
{
    readonly WindowHost host = new(new Window("test", new Vector2Int(270, 480), screenNeeded: false), stepped: true);

    public void Dispose() => host.Dispose();

    SDL_Cursor* Shown(CursorPicture wanted)
    {
        Application.cursor = wanted;
        // The pointer is read after a frame, in which the host takes up the new value.
        host.StepFrame(shown: false);
        return SDL3.SDL_GetCursor();
    }

    [Fact]
    public void The_pointer_looks_like_its_picture_until_it_has_none()
    {
        SDL_Cursor* first = Shown(new CursorPicture(new Picture(16, 24), new Vector2Int(3, 5)));
        Assert.True(first is not null && first != SDL3.SDL_GetDefaultCursor());
        Assert.True(Shown(default) == SDL3.SDL_GetDefaultCursor());
    }
}
