using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts;

/// <summary>Blocks of one colour that touch.</summary>
public class Matches
{
    public Item[] items = [];
}
