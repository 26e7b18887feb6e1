namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>Marks an enumeration field that holds several values at once.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class EnumFlags : Attribute;
