namespace RiveraDazo.Kits.Vorrik;

/// <summary>How tools label a field.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class VorqFieldAttribute(string label) : Attribute
{
    public string label = label;
}
