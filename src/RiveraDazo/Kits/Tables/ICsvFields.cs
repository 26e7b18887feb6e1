using System.Reflection;

namespace RiveraDazo.Kits;

/// <summary>Which fields a copy of the table kit writes, and how it heads them.</summary>
public interface ICsvFields
{
    static abstract BindingFlags written { get; }
    static abstract string Head(string name);
}
