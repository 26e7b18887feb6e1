using System.Runtime.CompilerServices;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Our vectors and rotations as the 3D library's and back. Both are laid out alike.</summary>
static class SolverValues
{
    public static JVector ToSolver(this Vector3 v) => Unsafe.BitCast<Vector3, JVector>(v);
    public static JQuaternion ToSolver(this Rotation q) => Unsafe.BitCast<Rotation, JQuaternion>(q);
    public static Vector3 ToEngine(this JVector v) => Unsafe.BitCast<JVector, Vector3>(v);
    public static Rotation ToEngine(this JQuaternion q) => Unsafe.BitCast<JQuaternion, Rotation>(q);
}
