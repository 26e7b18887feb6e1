using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>Holds level objects that belong together.</summary>
public class VorqLevelGroup : VorqMono
{
    /// <summary>The object's name.</summary>
    public string groupType = "";
}
