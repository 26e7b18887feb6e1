namespace RiveraDazo.Kits.Vorrik;

/// <summary>Where components are looked for.</summary>
public enum Reach
{
    /// <summary>On the root object alone.</summary>
    Root,

    /// <summary>There and below it, where active.</summary>
    Below,

    /// <summary>There and below it, inactive ones too.</summary>
    AllBelow,

    /// <summary>Everywhere, where active.</summary>
    Scene,
}
