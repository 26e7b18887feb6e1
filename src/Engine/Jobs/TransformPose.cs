/*
 * Carries one transform's local values and its parent's world matrix to a job, which changes only
 * this copy; each setter raises isWritten, by which TransformArray's pass knows that there is a
 * pose to hand on.
 */
namespace Engine;

/// <summary>What a job may know and say of a transform.</summary>
public struct TransformPose
{
    Vector3 at, size;
    Rotation turn;
    Matrix parent;

    internal bool isThere, isWritten;

    internal void Read(Transform transform)
    {
        (at, turn, size) = (transform.localPosition, transform.localRotation, transform.localScale);
        // Taken when the row is refreshed, so jobs see the parent as it stood then.
        parent = transform.parent == null ? Matrix.identity : transform.parent.localToWorld;
    }

    public Vector3 localPosition
    {
        readonly get => at;
        set { at = value; isWritten = true; }
    }

    public Rotation localRotation
    {
        readonly get => turn;
        set { turn = value.normalized; isWritten = true; }
    }

    public Vector3 localScale
    {
        readonly get => size;
        set { size = value; isWritten = true; }
    }

    /// <summary>With what earlier jobs have written.</summary>
    public readonly Matrix localToWorld => parent * Matrix.Pose(at, turn, size);
}
