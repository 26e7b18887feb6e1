/*
 * Follows a dotted path of fields by reflection from a given object and writes the result into a
 * label, once at start.
 */
using System.Reflection;

namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Writes the value that a path of fields leads to: "level.moves".</summary>
public class ValueFromProperty : Component
{
    public EngineObject instanceObject;
    public string propertyPath = "", extraText = "";

    public override void Start()
    {
        object value = instanceObject;
        foreach (string name in propertyPath.Split('.'))
        {
            // Only instance fields are found, not properties. For "level.moves" the first round
            // yields the object in level, the second its moves. A null on the way leaves no field,
            // and so throws below.
            FieldInfo field = value?.GetType().GetField(name, BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance);
            value = (field ?? throw new InvalidOperationException("Properties path is not correct")).GetValue(value);
        }
        GetComponent<Label>().text = extraText + " " + value;
    }
}
