namespace KnifeKing;

/// <summary>The part of the knife that touches something.</summary>
public enum ColliderType
{
    None,
    Handle,
    /// <summary>The blade. (The name is fixed: templates use it.)</summary>
    Hilt,
}
