namespace Engine;

/// <summary>Free space inside the edges of a layout group.</summary>
[Serializable]
public class Padding
{
    public float left, right, top, bottom;

    public Padding() { }
    public Padding(float left, float right, float top, float bottom) { this.left = left; this.right = right; this.top = top; this.bottom = bottom; }

    public float horizontal => left + right;
    public float vertical => top + bottom;
}
