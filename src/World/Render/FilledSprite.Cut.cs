namespace Ostrel.Render;

public partial class FilledSprite
{
    /// <summary>Cuts a quarter along a ray from one of its corners. False: nothing of it is left.</summary>
    public bool RadialCut(Vector3[] xy, Vector3[] uv, float fill, bool invert, int corner)
    {
        if (fill < Nothing) return false;
        if ((corner & 1) == 1) invert = !invert;
        if (!invert && fill > 1 - Nothing) return true;
        float angle = (invert ? 1 - fill : fill) * MathF.PI / 2;
        RadialCut(xy, MathF.Cos(angle), MathF.Sin(angle), invert, corner);
        RadialCut(uv, MathF.Cos(angle), MathF.Sin(angle), invert, corner);
        return true;
    }

    public void RadialCut(Vector3[] xy, float cos, float sin, bool invert, int corner)
    {
        int i0 = corner, i1 = (corner + 1) % 4, i2 = (corner + 2) % 4, i3 = (corner + 3) % 4;
        // The ray leaves the quarter through the side that it meets first.
        float along = cos > sin ? 1 : cos / sin, up = sin > cos ? 1 : sin / cos;
        float x = Maths.Lerp(xy[i0].x, xy[i2].x, along), y = Maths.Lerp(xy[i0].y, xy[i2].y, up);
        if ((corner & 1) == 1)
        {
            if (sin > cos && invert) xy[i1].x = xy[i2].x = x;
            if (cos > sin && !invert) xy[i2].y = xy[i3].y = y;
            if (!invert) xy[i3].x = x;
            else xy[i1].y = y;
        }
        else
        {
            if (cos > sin && !invert) xy[i1].y = xy[i2].y = y;
            if (sin > cos && invert) xy[i2].x = xy[i3].x = x;
            if (invert) xy[i3].y = y;
            else xy[i1].x = x;
        }
    }
}
