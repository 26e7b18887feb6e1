using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// How an object is turned, in the degrees that clips wrote. Its rotation tells turns of more than 90 degrees around x by other
/// numbers: written one after the other, the axes would no longer fit together, and fades would take a strange way.
/// </summary>
sealed class WrittenTurn(Transform transform)
{
    static readonly ConditionalWeakTable<Transform, WrittenTurn> all = new();

    Vector3 degrees;
    Rotation written;

    public static WrittenTurn Of(Transform transform) => all.GetValue(transform, static t => new WrittenTurn(t));

    public float this[int axis]
    {
        get
        {
            // Something else may have turned it since.
            if (!written.Equals(transform.localRotation)) (degrees, written) = (transform.localEulerAngles, transform.localRotation);
            return degrees[axis];
        }
        set
        {
            if (this[axis] == value) return;
            degrees[axis] = value;
            transform.localRotation = Rotation.Euler(degrees);
            written = transform.localRotation;
        }
    }
}
