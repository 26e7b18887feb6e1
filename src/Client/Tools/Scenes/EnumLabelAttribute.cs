/// <summary>The label of an enumeration field for people, and the order in which its values are offered.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class EnumLabelAttribute(string label, params int[] order) : Attribute
{
    public string label { get; } = label;
    public int[] order { get; } = order;
}
