namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>Marks the column by which rows are looked up.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SheetKeyAttribute : Attribute;
