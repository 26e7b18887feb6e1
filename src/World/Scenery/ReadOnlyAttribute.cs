/// <summary>Marks a field that is shown and not written.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class ReadOnlyAttribute : Attribute;
