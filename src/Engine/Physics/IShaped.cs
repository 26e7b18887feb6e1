namespace Engine;

/// <summary>What the shared world needs to know of a 3D or 2D collider.</summary>
interface IShaped
{
    bool isTrigger { get; }
    float friction { get; }
    float bounce { get; }

    /// <summary>Tells its entry the present shape, in the world.</summary>
    void Describe(in Matrix placing, Vector3 scale);
}
