namespace Engine;

/// <summary>What a light gave to the light maps of a scene or template.</summary>
[Serializable]
public struct LightBaking
{
    public int occlusionLight, maskChannel, kind, mixedMode;
    public bool isBaked;
}
