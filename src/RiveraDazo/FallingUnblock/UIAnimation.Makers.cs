/*
 * Sets up animations from code, without playing them. The makers for single numbers go straight to
 * Make, which finds or adds the component for that type and fills in its values; those for colours
 * add their colours afterwards. The caller may then set style, loop or delay and must call Play.
 * Animations that share an id on one object can be started and stopped as a group.
 */
namespace FallingUnblock;

/// <summary>An object has one animation of each type; these take it, or add it, and say what it does.</summary>
public partial class UIAnimation
{
    static UIAnimation Make(GameObject on, Type type, float? from, float to, float duration)
    {
        // One that finished with destroyOnFinish may still be listed by the object, so its mark is
        // checked too; reusing it would lose the new animation along with it. A component that is
        // reused keeps its loopType, style, startDelay and callbacks from before.
        UIAnimation made = Array.Find(on.GetComponents<UIAnimation>(), animation => animation.type == type && !animation.isDestroyed);
        if (made == null) made = on.AddComponent<UIAnimation>();
        (made.type, made.useCurrentFrom, made.fromValue, made.toValue, made.duration) = (type, from is null, from ?? 0, to, duration);
        // Added here because Play refuses an Alpha animation without a CanvasGroup; the flag
        // records that the group came from this call.
        if (type == Type.Alpha && on.GetComponent<CanvasGroup>() == null)
        {
            on.AddComponent<CanvasGroup>();
            made.canvasGroupAdded = true;
        }
        return made;
    }

    /// <summary>
    /// Without a start, null makes Make set useCurrentFrom, and Play reads the start from the
    /// element at that time. With four arguments the second is the start: (on, 0, 100, 0.5f) runs
    /// from 0 to 100, while (on, 100, 0.5f) runs from wherever the element is. The pairs below work
    /// the same way.
    /// </summary>
    public static UIAnimation PositionX(GameObject on, float to, float duration) => Make(on, Type.PositionX, null, to, duration);
    public static UIAnimation PositionX(GameObject on, float from, float to, float duration) => Make(on, Type.PositionX, from, to, duration);
    public static UIAnimation PositionY(GameObject on, float to, float duration) => Make(on, Type.PositionY, null, to, duration);
    public static UIAnimation PositionY(GameObject on, float from, float to, float duration) => Make(on, Type.PositionY, from, to, duration);
    public static UIAnimation ScaleX(GameObject on, float to, float duration) => Make(on, Type.ScaleX, null, to, duration);
    public static UIAnimation ScaleX(GameObject on, float from, float to, float duration) => Make(on, Type.ScaleX, from, to, duration);
    public static UIAnimation ScaleY(GameObject on, float to, float duration) => Make(on, Type.ScaleY, null, to, duration);
    public static UIAnimation ScaleY(GameObject on, float from, float to, float duration) => Make(on, Type.ScaleY, from, to, duration);
    public static UIAnimation RotationZ(GameObject on, float to, float duration) => Make(on, Type.RotationZ, null, to, duration);
    public static UIAnimation RotationZ(GameObject on, float from, float to, float duration) => Make(on, Type.RotationZ, from, to, duration);
    public static UIAnimation Width(GameObject on, float to, float duration) => Make(on, Type.Width, null, to, duration);
    public static UIAnimation Width(GameObject on, float from, float to, float duration) => Make(on, Type.Width, from, to, duration);
    public static UIAnimation Height(GameObject on, float to, float duration) => Make(on, Type.Height, null, to, duration);
    public static UIAnimation Height(GameObject on, float from, float to, float duration) => Make(on, Type.Height, from, to, duration);
    public static UIAnimation Alpha(GameObject on, float to, float duration) => Make(on, Type.Alpha, null, to, duration);
    public static UIAnimation Alpha(GameObject on, float from, float to, float duration) => Make(on, Type.Alpha, from, to, duration);

    public static UIAnimation Color(GameObject on, Color to, float duration)
    {
        // The 0 is never shown: for this type the colours are blended, not the numbers.
        UIAnimation made = Make(on, Type.Color, null, 0, duration);
        made.toColor = to;
        return made;
    }

    public static UIAnimation Color(GameObject on, Color from, Color to, float duration)
    {
        // The shorter overload asks for the current colour, so that must be switched off after it,
        // or Play would overwrite the given start.
        UIAnimation made = Color(on, to, duration);
        (made.useCurrentFrom, made.fromColor) = (false, from);
        return made;
    }

    /// <summary>
    /// Collected into a new list first, so components added while the calls run do not disturb the
    /// walk. If no id matches, nothing happens.
    /// </summary>
    static List<UIAnimation> AllById(GameObject on, string id) => [.. on.GetComponents<UIAnimation>().Where(animation => animation.id == id)];
    public static void PlayAllById(GameObject on, string id) => AllById(on, id).ForEach(animation => animation.Play());
    public static void StopAllById(GameObject on, string id) => AllById(on, id).ForEach(animation => animation.Stop());
}
