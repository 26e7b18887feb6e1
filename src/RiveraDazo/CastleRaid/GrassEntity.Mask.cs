namespace CastleRaid;

// What is seen of the grass.
partial class GrassEntity
{
    public struct CirclePixelStruct
    {
        /// <summary>In pixels of the mask.</summary>
        public int radius;

        /// <summary>From the middle of the layer.</summary>
        public Vector2 pos;
    }

    readonly Queue<CirclePixelStruct> CirclePixelQueue = new();
    Picture tex;

    /// <summary>The pixels around the circle that is taken out.</summary>
    int left, right, down, up;

    /// <summary>Takes a circle out of the mask.</summary>
    public void GetCircleAllPixels(int radius, Vector2 pos)
    {
        (float x, float y) = (pos.x + Size.x / 2, pos.y + Size.y / 2);
        (left, right) = (Math.Max((int)x - radius, 0), Math.Min((int)x + radius, tex.width - 1));
        (down, up) = (Math.Max((int)y - radius, 0), Math.Min((int)y + radius, tex.height - 1));
        Color32 gone = color;
        Span<Color32> pixels = tex.raw;
        for (int j = down; j <= up; j++)
            for (int i = left; i <= right; i++)
                if ((i - x) * (i - x) + (j - y) * (j - y) < radius * radius) pixels[j * tex.width + i] = gone;
        tex.Apply();
    }
}
