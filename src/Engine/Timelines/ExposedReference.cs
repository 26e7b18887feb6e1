namespace Engine;

/// <summary>A scene object that a clip knows by a name only. Each director says what stands for it.</summary>
[Serializable]
public struct ExposedReference<T> : IExposedReference where T : EngineObject
{
    public string name;

    /// <summary>Null when the director has nothing under this name, or something of another kind.</summary>
    public readonly T Resolve(TimelineDirector director) => director.GetReference(name) as T;

    readonly object IExposedReference.Named(string name) => new ExposedReference<T> { name = name };
}
