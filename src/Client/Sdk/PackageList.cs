/*
 * Reports an empty list, so a loop bounded by size() does not reach get, which throws for every
 * index.
 */
namespace Ostrel.Sdk;

/// <summary>The installed packages: none.</summary>
[PhoneClass("java.util.List")]
public sealed class PackageList
{
    public int size() => 0;
    public object get(int index) => throw new ArgumentOutOfRangeException(nameof(index), index, "No package is installed");
}
