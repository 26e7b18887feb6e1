namespace Ostrel.Base;

/// <summary>How many idle copies a category keeps.</summary>
[ScriptSlots]
public class CachedTypeInfo
{
    public string cacheType;
    public int maxCachedCount;
}
