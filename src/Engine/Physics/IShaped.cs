namespace Engine;

/// <summary>What the shared world needs to know of a 3D or 2D collider.</summary>
interface IShaped
{
    bool isTrigger { get; }
    float friction { get; }
    float bounce { get; }

    /// <summary>Describes the present shape, in the world, to its entry.</summary>
    void Describe(ColliderEntry entry);
}
