/*
 * Lets a component carry a UDictionary that starts out empty, not null.
 */
using RiveraDazo.Kits.Vorrik;

namespace Client.Tests.Kits;

public sealed class DictionaryHolder : Component
{
    public UDictionary<string, int> sizes = new();
}
