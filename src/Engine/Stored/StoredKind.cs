namespace Engine;

/// <summary>How a stored value is written, read and copied.</summary>
public enum StoredKind
{
    /// <summary>Not stored: dictionaries, delegates, classes without <c>[Serializable]</c>.</summary>
    None,
    /// <summary>Numbers, texts, truth values, enumerations and structs of these: copied by assignment.</summary>
    Plain,
    /// <summary>A scene object, a component or an asset.</summary>
    Reference,
    /// <summary>An array or a <c>List</c> of any other kind.</summary>
    List,
    /// <summary>A class marked <c>[Serializable]</c>, or a struct that holds references, lists or records.</summary>
    Record,
}
