/*
 * Answers whether the interface lies under a press by passing each question to one shared
 * PointIsOverUI. The static methods serve callers without an instance.
 */
namespace Ostrel.UI;

/// <summary>Tells whether a touch is over the interface.</summary>
[ScriptSlots]
public class ClickIsOverUI
{
    public static readonly ClickIsOverUI Instance = new();

    readonly PointIsOverUI test = new();

    public bool IsPointerOverUIObject(int fingerID) => test.IsPointerOverUIObject(fingerID);
    public bool IsPointerOverUIObject(Vector2 screenPosition) => test.IsPointerOverUIObject(screenPosition);
    public bool IsPointerOverUIObject(Canvas canvas, Vector2 screenPosition) => test.IsPointerOverUIObject(canvas, screenPosition);

    /// <summary>
    /// When Began yields a position, that point is tested and the answer goes through Told;
    /// otherwise pointer 0 is asked about.
    /// </summary>
    public static bool IsOverUI() =>
        PointIsOverUI.Began(out Vector2 position) ? PointIsOverUI.Told(Instance.IsPointerOverUIObject(position)) : Instance.IsPointerOverUIObject(0);

    public static bool IsOverUICanvas(Canvas canvas) =>
        PointIsOverUI.Began(out Vector2 position) ? PointIsOverUI.Told(Instance.IsPointerOverUIObject(canvas, position)) : Instance.IsPointerOverUIObject(0);
}
