namespace Engine;

/// <summary>What a light gave to the light maps of a scene or template.</summary>
[Serializable]
public struct LightBaking
{
    const int Wholly = 2;

    /// <summary>The kind: 1 in part, 2 wholly, 4 not at all.</summary>
    public int occlusionLight, maskChannel, kind, mixedMode;
    public bool isBaked;

    /// <summary>Surfaces with painted light have all of it already.</summary>
    internal readonly bool isPainted => isBaked && kind == Wholly;
}
