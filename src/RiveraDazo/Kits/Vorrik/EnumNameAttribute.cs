namespace RiveraDazo.Kits.Vorrik;

/// <summary>How tools label a field, and in which order they offer its values.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class EnumNameAttribute(string name, params int[] order) : Attribute
{
    public string name = name;
    public List<int> order = [.. order];
}
