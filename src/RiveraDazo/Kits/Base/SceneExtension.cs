/*
 * Extension methods for components, canvas groups, vectors, colours, cameras, JSON and lists. They
 * keep no state of their own, so their order does not matter. The Transform forms of the component
 * calls hand on to the transform's game object, and StartDelayCall runs ToDelayCall as a task of
 * the component it is given.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;

namespace RiveraDazo.Kits;

/// <summary>Short ways that several games share.</summary>
public static class SceneExtension
{
    public static Component AddComponent(this Transform pTran, Type type) => pTran.gameObject.AddComponent(type);
    public static T AddComponent<T>(this Transform pTran) where T : Component => pTran.gameObject.AddComponent<T>();

    public static Component AddCompIfNull(this Transform pTran, Type type) => pTran.gameObject.AddCompIfNull(type);
    public static T AddCompIfNull<T>(this Transform pTran) where T : Component => pTran.gameObject.AddCompIfNull<T>();

    /// <summary>
    /// Looks before it adds, so a second call gives the component of the first. The other three
    /// forms end here.
    /// </summary>
    public static Component AddCompIfNull(this GameObject pObj, Type type)
    {
        Component found = pObj.GetComponent(type);
        return found != null ? found : pObj.AddComponent(type);
    }

    public static T AddCompIfNull<T>(this GameObject pObj) where T : Component => (T)pObj.AddCompIfNull(typeof(T));

    /// <summary>Calls back after some seconds of game time, unless the component's object is switched off before.</summary>
    public static void StartDelayCall(this Component momo, float delayTime, Action callback) => momo.StartTask(ToDelayCall(delayTime, callback));

    static IEnumerator ToDelayCall(float delayTime, Action callback)
    {
        yield return Wait.Seconds(delayTime);
        callback?.Invoke();
    }

    public static void SetGroupVisible(this CanvasGroup needgroup, bool isShow)
    {
        // Alpha alone would leave an unseen group catching clicks, so all three change together.
        needgroup.alpha = isShow ? 1 : 0;
        needgroup.interactable = needgroup.blocksRaycasts = isShow;
    }

    /// <summary>
    /// Asks alpha only: a group that is fading counts as hidden at 0.5 and as visible at 0.6.
    /// </summary>
    public static bool IsGroupVisible(this CanvasGroup needgroup) => needgroup.alpha > 0.5f;

    public static Vector3 ToVector3(this Vector2 vec) => new(vec.x, vec.y, 0);

    /// <summary>From "#ff8800" or a name; white when it is neither.</summary>
    public static Color ToColor(this string s) => Color.TryParse(s, out Color color) ? color : Color.white;

    /// <summary>Mirrored when the point lies behind the camera.</summary>
    public static Vector2 GetScreenPoint(this Camera camera, Vector3 worldPos)
    {
        Vector3 point = camera.WorldToScreenPoint(worldPos);
        // Both signs flip, so (300, 200, -5) gives (-300, -200).
        return point.z < 0 ? new Vector2(-point.x, -point.y) : new Vector2(point.x, point.y);
    }

    /// <summary>A member of a JSON object; the type's default when it is missing or null.</summary>
    public static T GetJsonValue<T>(this JsonObject _data, string _key)
    {
        if (!_data.TryGetPropertyValue(_key, out JsonNode member) || member is null) return default;
        if (typeof(T) == typeof(JsonNode)) return (T)(object)member;
        // A JSON string comes without its quotes, so 5 and "5" both give the int 5. Text that does
        // not fit the type, such as 1.5 for an int, throws a FormatException; a type that is not
        // listed below gets its default.
        string text = member.ToString();
        if (typeof(T) == typeof(string)) return (T)(object)text;
        return typeof(T) == typeof(bool) || typeof(T) == typeof(int) || typeof(T) == typeof(long) || typeof(T) == typeof(float)
            ? (T)Convert.ChangeType(text, typeof(T), CultureInfo.InvariantCulture)
            : default;
    }

    public static void Shuffle<T>(this IList<T> list)
    {
        // Place i swaps with one from 0 to i and is then left alone. An empty list starts at -1
        // and skips the loop.
        for (int i = list.Count - 1; i >= 0; i--)
        {
            int j = Chance.Range(0, i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
