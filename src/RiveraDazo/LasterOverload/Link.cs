namespace RiveraDazo.LasterOverload;

/// <summary>A straight piece of a beam.</summary>
public struct Link : IEquatable<Link>
{
    public Vector2 from, to;

    /// <summary>How far it has grown from start to end, 0 to 1.</summary>
    public float factor;
    public BaseNode fromNode;

    /// <summary>None: it runs out into the board.</summary>
    public BaseNode toNode;

    public readonly bool Valid => from != to;

    /// <summary>The same way; the growth does not count.</summary>
    public static bool operator ==(Link a, Link b) => a.from == b.from && a.to == b.to;
    public static bool operator !=(Link a, Link b) => !(a == b);

    public readonly bool Equals(Link other) => from.Equals(other.from) && to.Equals(other.to) && Valid == other.Valid;
    public override readonly bool Equals(object other) => other is Link link && Equals(link);

    public override readonly int GetHashCode() =>
        unchecked(Valid.GetHashCode() - from.GetHashCode() * 2087829359 - to.GetHashCode() * 1521134295 + 1147572682);
}
