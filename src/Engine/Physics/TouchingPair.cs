namespace Engine;

/// <summary>What is told of a touch, in the order of telling.</summary>
enum Moment { Exit, Enter, Stay }

/// <summary>Two colliders that overlap (one of them a trigger) or touch (both solid).</summary>
sealed class TouchingPair
{
    /// <summary>The older one is a.</summary>
    public ColliderEntry a, b;
    public bool solid;

    /// <summary>Their bodies when it last held: who was told of the beginning is told of the end.</summary>
    public Component bodyOfA, bodyOfB;

    /// <summary>Whether somebody was told that it began, and whether it is over.</summary>
    public bool told, ended;

    /// <summary>Trigger pairs: the last search that found it.</summary>
    public int foundIn;
    public Moment moment;

    /// <summary>Solid ones: the velocity of b less that of a, before the solver changed it.</summary>
    public Vector3 velocity;

    /// <summary>Solid ones: where they first met. After a bounce the solver has forgotten that.</summary>
    public readonly List<ContactPoint> firstPoints = new();

    /// <summary>Solid ones: the solver's own records. A mesh has one shape, and so one record, a triangle.</summary>
    public readonly List<object> records = new();
}
