/*
 * Selects only public instance fields for writing, headed by their unchanged names.
 */
using System.Reflection;

namespace RiveraDazo.Kits;

public sealed class PublicFields : ICsvFields
{
    public static BindingFlags written => BindingFlags.Public | BindingFlags.Instance;
    public static string Head(string name) => name;
}
