/*
 * Stores a corner and a size and derives the other edges from them. Setting an edge keeps the
 * opposite one in place, while setting position or center moves the rectangle without resizing it.
 * With a negative size the max edge lies below the min edge, and Contains then holds for no point.
 */
namespace Engine;

/// <summary>A flat rectangle: its corner nearest to the origin, and its size. Sizes may be negative.</summary>
public struct Rect : IEquatable<Rect>
{
    public float x, y, width, height;

    public Rect(float x, float y, float width, float height) { this.x = x; this.y = y; this.width = width; this.height = height; }
    public Rect(Vector2 position, Vector2 size) : this(position.x, position.y, size.x, size.y) { }

    public static Rect MinMax(float xMin, float yMin, float xMax, float yMax) => new(xMin, yMin, xMax - xMin, yMax - yMin);

    /// <summary>
    /// The width must change before x is overwritten, as it needs the old edge. From x 2 and width
    /// 5, setting 4 gives width 3 and leaves xMax at 7.
    /// </summary>
    public float xMin { readonly get => x; set { width += x - value; x = value; } }
    public float yMin { readonly get => y; set { height += y - value; y = value; } }
    /// <summary>
    /// Moves the right edge alone; a value left of x makes the width negative.
    /// </summary>
    public float xMax { readonly get => x + width; set => width = value - x; }
    public float yMax { readonly get => y + height; set => height = value - y; }
    public readonly Vector2 min => new(x, y);
    public readonly Vector2 max => new(x + width, y + height);
    public Vector2 position { readonly get => new(x, y); set { x = value.x; y = value.y; } }
    public Vector2 size { readonly get => new(width, height); set { width = value.x; height = value.y; } }
    public Vector2 center { readonly get => new(x + width / 2, y + height / 2); set { x = value.x - width / 2; y = value.y - height / 2; } }

    /// <summary>The left and lower edges belong to the rectangle, the right and upper ones do not.</summary>
    public readonly bool Contains(Vector2 point) => point.x >= xMin && point.x < xMax && point.y >= yMin && point.y < yMax;
    /// <summary>
    /// Strict comparisons: rectangles that share just an edge do not overlap.
    /// </summary>
    public readonly bool Overlaps(Rect other) => other.xMax > xMin && other.xMin < xMax && other.yMax > yMin && other.yMin < yMax;

    public static bool operator ==(Rect a, Rect b) => a.position == b.position && a.size == b.size;
    public static bool operator !=(Rect a, Rect b) => !(a == b);
    /// <summary>
    /// Compares the fields themselves, in step with GetHashCode, while == follows the rules of
    /// Vector2.
    /// </summary>
    public readonly bool Equals(Rect o) => x.Equals(o.x) && y.Equals(o.y) && width.Equals(o.width) && height.Equals(o.height);
    public override readonly bool Equals(object other) => other is Rect r && Equals(r);
    public override readonly int GetHashCode() => HashCode.Combine(x, y, width, height);
    public override readonly string ToString() =>
        "(x:" + ValueText.Of(x) + ", y:" + ValueText.Of(y) + ", width:" + ValueText.Of(width) + ", height:" + ValueText.Of(height) + ")";
}
