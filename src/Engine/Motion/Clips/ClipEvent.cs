using System.Reflection;

namespace Engine;

/// <summary>
/// A call at a moment of a clip: every component of the playing object that has the method gets it. The method takes
/// nothing, a number, a text, an object, or the event itself.
/// </summary>
[Serializable]
public sealed class ClipEvent
{
    /// <summary>Seconds from the start of the clip.</summary>
    public float time;
    public string method = "";
    public int number;
    public float real;
    public string text = "";
    public EngineObject reference;

    internal void Fire(GameObject target)
    {
        if (target.destroyed) return;
        foreach (Component part in target.GetComponents<Component>())
        {
            if (part is IClipListener { } listener && !part.destroyed) Guard.Run(() => listener.OnClipEvent(this));
            if (part.destroyed || CallByName.Find(part.GetType(), method, true) is not { } found) continue;
            ParameterInfo[] wanted = found.GetParameters();
            CallByName.Invoke(part, found, wanted.Length == 0 ? null : Argument(wanted[0].ParameterType));
        }
    }

    object Argument(Type type) =>
        type == typeof(ClipEvent) || type == typeof(object) ? this
        : type == typeof(float) ? real
        : type == typeof(int) ? number
        : type == typeof(string) ? text
        : type.IsEnum ? Enum.ToObject(type, number)
        : type.IsInstanceOfType(reference) ? reference : null;
}
