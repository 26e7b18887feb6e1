namespace Engine;

/// <summary>What triggers and shapes need to know of a 3D or 2D body.</summary>
interface IBody
{
    /// <summary>False while its colliders touch nothing and get no calls.</summary>
    bool touches { get; }

    /// <summary>False while queries do not find its colliders either.</summary>
    bool isFound { get; }

    bool isDynamic { get; }

    /// <summary>Its colliders that are switched on.</summary>
    List<ColliderEntry> carried { get; }

    /// <summary>One of its colliders has come, gone or changed its shape.</summary>
    void ShapesChanged();
}
