/*
 * Selects public and non-public instance fields for writing; a field "m_aiFire" is headed
 * "aiFire".
 */
using System.Reflection;

namespace RiveraDazo.Kits;

public sealed class AllFields : ICsvFields
{
    public static BindingFlags written => BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance;
    public static string Head(string name) => name.Replace("m_", "");
}
