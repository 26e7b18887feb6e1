using System.Reflection;

namespace Engine;

/// <summary>
/// What the <c>settings</c> of a scene file may set: the writable static properties of the classes that modules offer,
/// such as fog and ambient light.
/// </summary>
public static class SceneSettings
{
    static readonly List<Type> offered = new();

    /// <summary>Called by a module when it starts.</summary>
    public static void Offer(Type settings) { if (!offered.Contains(settings)) offered.Add(settings); }

    static IEnumerable<PropertyInfo> Properties() => offered.SelectMany(t => t.GetProperties(BindingFlags.Public | BindingFlags.Static)).Where(p => p.SetMethod is { IsPublic: true });

    internal static void Apply(ContentNode settings, ContentReading around)
    {
        var values = new ValueReader(around);
        foreach ((string name, ContentNode node) in settings.items)
        {
            try
            {
                PropertyInfo property = Properties().FirstOrDefault(p => p.Name == name)
                    ?? throw new FormatException(node.where + ": scenes have no setting '" + name + "'" + Nearest.Hint(name, Properties().Select(p => p.Name)));
                property.SetValue(null, values.Read(node, property.PropertyType, property.GetValue(null)));
            }
            catch (FormatException e) { around.Fault(e.Message); }
        }
    }

    internal static void Reset() => offered.Clear();
}
