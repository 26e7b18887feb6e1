namespace Ostrel.Common;

/// <summary>Marks an enumeration field that holds several values at once.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class EnumFlagAttribute : Attribute;
