/*
 * Fills a subclass's fields from a map of column to text, by reflection; columns without a public
 * int, float or string field of exactly that name are passed over.
 */
using System.Globalization;
using System.Reflection;

namespace RiveraDazo.Kits;

/// <summary>A row whose public fields are named exactly like the columns.</summary>
public abstract class CsvRow
{
    /// <summary>
    /// Runs after the subclass's field initializers, whose values it overwrites, and before its
    /// constructor body, which sees the filled fields.
    /// </summary>
    protected CsvRow(Dictionary<string, string> paramters)
    {
        foreach ((string name, string value) in paramters)
        {
            FieldInfo field = GetType().GetField(name, BindingFlags.Public | BindingFlags.Instance);
            // Empty or malformed number text throws.
            if (field?.FieldType == typeof(int)) field.SetValue(this, int.Parse(value, CultureInfo.InvariantCulture));
            else if (field?.FieldType == typeof(float)) field.SetValue(this, float.Parse(value, CultureInfo.InvariantCulture));
            else if (field?.FieldType == typeof(string)) field.SetValue(this, value);
        }
    }
}
