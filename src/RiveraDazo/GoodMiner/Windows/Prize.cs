namespace GoodMiner;

/// <summary>What the lucky wheel gives, and the reward panel hands over: three numbers, as the panel takes them.</summary>
static class Prize
{
    /// <summary>Kinds. The wheel's second table also has prizes of a kind 3, which nothing hands over.</summary>
    public const int Money = 1, Prop = 2;

    /// <param name="prop">From 1 to 4; there are no others.</param>
    public static void AddProp(int prop, int count)
    {
        DataManager data = GI.Data;
        switch (prop)
        {
            case 1: data.Prop1 += count; break;
            case 2: data.Prop2 += count; break;
            case 3: data.Prop3 += count; break;
            case 4: data.Prop4 += count; break;
        }
    }

    /// <returns>Null for a prize that is unknown.</returns>
    public static string IconOf(int kind, int item) => (kind, item) switch
    {
        (Prop, >= 1 and <= 4) => "luck" + item,
        (Money, 1 or 2) => "luck6",
        (Money, 3 or 4) => "luck7",
        _ => null,
    };
}
