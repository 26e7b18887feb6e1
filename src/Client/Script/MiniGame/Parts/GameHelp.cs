/*
 * Offers the engine's screen-to-world conversion and its own null comparison as plain static
 * calls, keeping no state.
 */
namespace vusk.MiniGameBase;

/// <summary>Two helpers for scripts.</summary>
public static class GameHelp
{
    public static bool ScreenPointToWorldPointInRectangle(Rectangle rect, Vector2 screen, Camera camera, out Vector3 world) => rect.ScreenToWorld(screen, camera, out world);

    /// <summary>Missing or destroyed.</summary>
    public static bool IsNull(EngineObject o) => o == null;
}
