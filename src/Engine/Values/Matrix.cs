/*
 * Builds and applies 4 by 4 transforms for column vectors. Products, inverses, transposes and
 * comparisons reinterpret the 64 bytes as System.Numerics.Matrix4x4, while points and vectors are
 * multiplied out here. That library multiplies row vectors, so the same memory reads as the
 * transposed matrix there, and the product has to swap its operands.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Four columns, in the order in which shaders read them; the last one is the translation. A product a × b acts with b
/// first. In memory this is the library's own row-vector matrix, so products and inverses are computed there.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Matrix : IEquatable<Matrix>
{
    /// <summary>
    /// The order of these fields is a contract: the casts below and the indexer's setter address
    /// them by place in memory, column after column.
    /// </summary>
    public float m00, m10, m20, m30;
    public float m01, m11, m21, m31;
    public float m02, m12, m22, m32;
    public float m03, m13, m23, m33;

    public static Matrix identity => (Matrix)System.Numerics.Matrix4x4.Identity;

    public static explicit operator Matrix(System.Numerics.Matrix4x4 m) => Unsafe.As<System.Numerics.Matrix4x4, Matrix>(ref m);
    public static explicit operator System.Numerics.Matrix4x4(Matrix m) => Unsafe.As<Matrix, System.Numerics.Matrix4x4>(ref m);

    public static Matrix Pose(Vector3 position, Rotation rotation, Vector3 scale)
    {
        Rotation q = rotation;
        float xx = q.x * q.x, yy = q.y * q.y, zz = q.z * q.z;
        float xy = q.x * q.y, xz = q.x * q.z, yz = q.y * q.z, wx = q.w * q.x, wy = q.w * q.y, wz = q.w * q.z;
        Matrix m;
        // The first three columns are the turned axes, each times its own scale, so scale acts
        // first, then the turn, then the translation. The rotation is used as given and must have
        // length 1, or it adds a scale of its own.
        m.m00 = (1 - 2 * (yy + zz)) * scale.x; m.m10 = 2 * (xy + wz) * scale.x; m.m20 = 2 * (xz - wy) * scale.x; m.m30 = 0;
        m.m01 = 2 * (xy - wz) * scale.y; m.m11 = (1 - 2 * (xx + zz)) * scale.y; m.m21 = 2 * (yz + wx) * scale.y; m.m31 = 0;
        m.m02 = 2 * (xz + wy) * scale.z; m.m12 = 2 * (yz - wx) * scale.z; m.m22 = (1 - 2 * (xx + yy)) * scale.z; m.m32 = 0;
        m.m03 = position.x; m.m13 = position.y; m.m23 = position.z; m.m33 = 1;
        return m;
    }

    public static Matrix Translate(Vector3 v) => Pose(v, Rotation.identity, Vector3.one);
    public static Matrix Scale(Vector3 v) => Pose(Vector3.zero, Rotation.identity, v);
    public static Matrix Rotate(Rotation q) => Pose(Vector3.zero, q, Vector3.one);

    /// <summary>The inverse, or all zeros for a matrix that has none (a scale of 0).</summary>
    public readonly Matrix inverse =>
        System.Numerics.Matrix4x4.Invert((System.Numerics.Matrix4x4)this, out var result) ? (Matrix)result : default;

    public readonly Matrix transpose => (Matrix)System.Numerics.Matrix4x4.Transpose((System.Numerics.Matrix4x4)this);

    public readonly Vector3 position => new(m03, m13, m23);
    /// <summary>
    /// Lengths lose the sign: a scale of -2 reads as 2.
    /// </summary>
    public readonly Vector3 lossyScale => new(
        new Vector3(m00, m10, m20).magnitude, new Vector3(m01, m11, m21).magnitude, new Vector3(m02, m12, m22).magnitude);

    public readonly Vector4 GetColumn(int i) => i switch
    {
        0 => new(m00, m10, m20, m30),
        1 => new(m01, m11, m21, m31),
        2 => new(m02, m12, m22, m32),
        _ => new(m03, m13, m23, m33),
    };

    public readonly Vector4 GetRow(int i) => i switch
    {
        0 => new Vector4(m00, m01, m02, m03),
        1 => new Vector4(m10, m11, m12, m13),
        2 => new Vector4(m20, m21, m22, m23),
        _ => new Vector4(m30, m31, m32, m33),
    };

    public float this[int row, int column]
    {
        readonly get => GetColumn(column)[row];
        // Writes by offset: row 1, column 3 is float 13, m13. The masks keep the offset within the
        // 16 floats, since Unsafe.Add checks no bounds. Use 0 to 3 for both indexes.
        set => Unsafe.Add(ref Unsafe.As<Matrix, float>(ref this), (column & 3) * 4 + (row & 3)) = value;
    }

    /// <summary>A point, with the division that perspective needs.</summary>
    public readonly Vector3 MultiplyPoint(Vector3 p)
    {
        Vector4 v = this * new Vector4(p.x, p.y, p.z, 1);
        // A w of 0 has no finite point; dividing by 1 then leaves x, y and z as they are.
        return new Vector3(v.x, v.y, v.z) / (v.w == 0 ? 1 : v.w);
    }

    /// <summary>A point through a matrix that only places, turns and scales.</summary>
    public readonly Vector3 MultiplyPoint3x4(Vector3 p) => new(
        m00 * p.x + m01 * p.y + m02 * p.z + m03,
        m10 * p.x + m11 * p.y + m12 * p.z + m13,
        m20 * p.x + m21 * p.y + m22 * p.z + m23);

    /// <summary>
    /// Leaves out the translation, as befits directions and offsets, and keeps the scale, so
    /// lengths may change.
    /// </summary>
    public readonly Vector3 MultiplyVector(Vector3 v) => new(
        m00 * v.x + m01 * v.y + m02 * v.z,
        m10 * v.x + m11 * v.y + m12 * v.z,
        m20 * v.x + m21 * v.y + m22 * v.z);

    /// <summary>
    /// Swapped operands keep "b first": Translate by 1 times Scale by 2 takes x = 1 to 3, where the
    /// other order would give 4.
    /// </summary>
    public static Matrix operator *(Matrix a, Matrix b) =>
        (Matrix)System.Numerics.Matrix4x4.Multiply((System.Numerics.Matrix4x4)b, (System.Numerics.Matrix4x4)a);

    public static Vector4 operator *(Matrix m, Vector4 v) => new(
        m.m00 * v.x + m.m01 * v.y + m.m02 * v.z + m.m03 * v.w,
        m.m10 * v.x + m.m11 * v.y + m.m12 * v.z + m.m13 * v.w,
        m.m20 * v.x + m.m21 * v.y + m.m22 * v.z + m.m23 * v.w,
        m.m30 * v.x + m.m31 * v.y + m.m32 * v.z + m.m33 * v.w);

    public static bool operator ==(Matrix a, Matrix b) => a.Equals(b);
    public static bool operator !=(Matrix a, Matrix b) => !a.Equals(b);
    public readonly bool Equals(Matrix other) => ((System.Numerics.Matrix4x4)this).Equals((System.Numerics.Matrix4x4)other);
    public override readonly bool Equals(object other) => other is Matrix m && Equals(m);
    public override readonly int GetHashCode() => ((System.Numerics.Matrix4x4)this).GetHashCode();
    public override readonly string ToString() => string.Join("\n", GetRow(0), GetRow(1), GetRow(2), GetRow(3));
}
