namespace Engine;

/// <summary>A collider near another one, and the pair of the two while they overlap.</summary>
struct Neighbour
{
    public ColliderEntry entry;
    public TouchingPair touch;
}
