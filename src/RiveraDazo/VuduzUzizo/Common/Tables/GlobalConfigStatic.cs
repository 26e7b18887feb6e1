namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Single numbers, such as what a solved level pays.</summary>
public class GlobalConfigStatic() : SQLiteStatic<GlobalConfigStaticItem>("global_config");
