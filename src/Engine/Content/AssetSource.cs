using System;

namespace Engine;

/// <summary>What a reader gets: the packed record or bytes of one file, and the way to the assets it names.</summary>
public sealed class AssetSource
{
    /// <summary>In lower case, as scripts ask for it.</summary>
    public string path { get; init; }
    public ContentNode node { get; init; } = ContentNode.Missing;
    public byte[] bytes { get; init; } = [];

    /// <summary>Finds a referenced asset; null when it is missing, which was logged then.</summary>
    public Func<ContentNode, Type, EngineObject> find { get; init; }

    public T Find<T>(ContentNode reference) where T : EngineObject => reference.reference is null ? null : (T)find(reference, typeof(T));
}
