namespace Engine;

/// <summary>What a world of colliders tells the solver behind its bodies, and asks of it.</summary>
interface ISolver
{
    /// <summary>A collider has a new place or shape.</summary>
    void Rebuilt(ColliderEntry entry);

    /// <summary>A collider was switched off or destroyed.</summary>
    void Left(ColliderEntry entry);

    /// <summary>Layers or ignored pairs changed: whatever touches this collider must be tested anew.</summary>
    void RulesChanged(ColliderEntry entry);

    bool StillTouches(TouchingPair touch);

    /// <summary>Where they touch; the normals point from b to a.</summary>
    void ReadPoints(TouchingPair touch, List<ContactPoint> into);
}
