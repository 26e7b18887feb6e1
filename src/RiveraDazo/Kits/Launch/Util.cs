/*
 * Offers static shortcuts for components, labels, transforms, colours and event triggers. The
 * setters for a single part read the whole value, change that part in a copy and assign it back.
 * Only some methods accept a missing object: AddMissingComponent then returns null and SetText
 * does nothing, while the setters for position, rotation, scale and colour need a real one.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>Short ways to parts of objects. Each sets what its name says and keeps the rest.</summary>
public class Util
{
    public static T AddMissingComponent<T>(GameObject go) where T : Component => go == null ? null : go.AddCompIfNull<T>();
    public static T AddMissingComponent<T>(Component component) where T : Component => component == null ? null : component.gameObject.AddCompIfNull<T>();

    /// <summary>A component of a descendant, by path; null when one of them is missing.</summary>
    public static T GetChildControl<T>(GameObject obj, string path) where T : Component
    {
        Transform child = obj.transform.Find(path);
        return child == null ? null : child.GetComponent<T>();
    }

    public static void SetText(Label text, float value) => Write(text, "{0}", value);
    /// <summary>
    /// The parts aren't padded: 5 March 2024 becomes 2024-3-5.
    /// </summary>
    public static void SetText(Label text, DateTime date) => Write(text, "{0}-{1}-{2}", date.Year, date.Month, date.Day);

    static void Write(Label text, string format, params object[] arguments)
    {
        if (text != null) text.text = string.Format(format, arguments);
    }

    /// <summary>
    /// The position is relative to the parent. It is a struct behind a property, so one coordinate
    /// can't be set in place and the whole vector is assigned.
    /// </summary>
    public static void SetPosX(Transform t, float x) => t.localPosition = t.localPosition with { x = x };
    public static void SetPosY(Transform t, float y) => t.localPosition = t.localPosition with { y = y };
    public static void SetPosZ(Transform t, float z) => t.localPosition = t.localPosition with { z = z };

    public static void SetRectPosX(Rectangle t, float x) => t.anchoredPosition = t.anchoredPosition with { x = x };
    public static void SetRectPosY(Rectangle t, float y) => t.anchoredPosition = t.anchoredPosition with { y = y };

    public static void SetRotX(GameObject go, float angle) => go.transform.localEulerAngles = go.transform.localEulerAngles with { x = angle };
    public static void SetRotY(GameObject go, float angle) => go.transform.localEulerAngles = go.transform.localEulerAngles with { y = angle };
    public static void SetRotZ(GameObject go, float angle) => go.transform.localEulerAngles = go.transform.localEulerAngles with { z = angle };

    public static void SetScale(Transform t, float scale) => t.localScale = Vector3.one * scale;

    public static void SetAlpha(Graphic graphic, float alpha) => graphic.color = graphic.color with { a = alpha };
    /// <summary>
    /// Takes the alpha from the graphic and ignores the one in the given colour, so a faded graphic
    /// stays as faded as it was.
    /// </summary>
    public static void SetRGB(Graphic graphic, Color color) => graphic.color = color with { a = graphic.color.a };
    public static void SetRGB(Outline outline, Color color) => outline.color = color with { a = outline.color.a };

    /// <summary>(The name is fixed.)</summary>
    public static void SetActiveExten(GameObject go, bool isActive)
    {
        // Skips the call when the object's own flag already matches. An inactive parent doesn't
        // count, since activeSelf ignores it.
        if (go.activeSelf != isActive) go.SetActive(isActive);
    }

    public static void AddListener(EventTrigger trigger, Callback eventType, Action<InterfaceEvent> action)
    {
        // Joins the first entry of this kind if there is one, so repeated calls share an entry;
        // otherwise the trigger gets a new one.
        if (trigger.triggers.Find(t => t.kind == eventType) is { } entry) entry.callback.AddListener(action);
        else trigger.Add(eventType, action);
    }

    /// <summary>
    /// Pass the same delegate that was added, because a lambda written anew doesn't match. Without
    /// an entry of this kind nothing happens, and an entry that loses its last action stays in the
    /// list.
    /// </summary>
    public static void RemoveListener(EventTrigger trigger, Callback eventType, Action<InterfaceEvent> action) =>
        trigger.triggers.Find(t => t.kind == eventType)?.callback.RemoveListener(action);
}
