namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>What the shop sells.</summary>
public class StoreStatic() : SQLiteStatic<StoreStaticItem>("store");
