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

    /// <summary>Makes a record of the class that the node names as "type", with its fields filled.</summary>
    public Func<ContentNode, Type, object> makeRecord { get; init; }

    public T Find<T>(ContentNode reference) where T : EngineObject => reference.reference is null ? null : (T)find(reference, typeof(T));
}
