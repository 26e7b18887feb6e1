using System.Text.Json.Nodes;
using ZizedOzoziru.UiKit;
using Shared = vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils.ParseUtil;

namespace ZizedOzoziru.QoppCore;

public static class ParseUtil
{
    /// <summary>A member of a JSON object; the type's default when it is null, an error when it is missing.</summary>
    public static T GetJsonValue<T>(JsonObject _data, string _key) =>
        _data.ContainsKey(_key) ? Shared.GetJsonValue<T>(_data, _key) : throw new KeyNotFoundException("There is no '" + _key + "'");

    public static T StringToEnum<T>(string val) where T : struct, Enum => Shared.StringToEnum<T>(val);
    public static Color StringToColor(string str, char sep) => Shared.StringToColor(str, sep);
    public static Vector3 StringToVector3(string str, char sep) => Shared.StringToVector3(str, sep);
    public static Vector2 StringToVector2(string str, char sep) => Shared.StringToVector2(str, sep);
    public static Vector3 FormatFloat(Vector3 val, int n) => Shared.FormatFloat(val, n);

    /// <summary>Where an element sees a point of the world, in its own units.</summary>
    /// <param name="camera">Shows the world.</param>
    /// <param name="worldPoint">The point.</param>
    /// <param name="target">Null takes the whole screen.</param>
    public static Vector2 World2UiKitObjPoint(Camera camera, Vector3 worldPoint, UiObject target)
    {
        Vector3 screen = camera.WorldToScreenPoint(worldPoint);
        return (target ?? UiRoot.Instance).GlobalToLocal(new Vector2(screen.x, Screen.height - screen.y));
    }
}
