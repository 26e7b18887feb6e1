namespace RiveraDazo.TinyFish;

/// <summary>Waves on a grid. Their slopes become colours: red to the side and green upwards, around the middle.</summary>
public sealed class WaterField(int width, int height)
{
    /// <summary>Heights now and one pass before; they change places after each.</summary>
    public float[,] waveA = new float[width, height], waveB = new float[width, height];

    /// <summary>What a wave loses in each pass.</summary>
    public float decrement = 0.025f;

    /// <summary>Row by row. The edge stays empty.</summary>
    public readonly Color[] allColor = new Color[width * height];

    /// <summary>A drop falls into the middle.</summary>
    public void Splash()
    {
        for (int x = -1; x <= 1; x++)
            for (int y = -1; y <= 1; y++) waveA[width / 2 + x, height / 2 + y] = 1;
    }

    public void Pass()
    {
        float[,] a = waveA, b = waveB;
        for (int x = 1; x < width - 1; x++)
            for (int y = 1; y < height - 1; y++)
            {
                float around = a[x - 1, y] + a[x + 1, y] + a[x, y - 1] + a[x, y + 1] + a[x - 1, y - 1] + a[x + 1, y - 1] + a[x - 1, y + 1] + a[x + 1, y + 1];
                float v = around * 0.25f - b[x, y];
                b[x, y] = v is > -0.0001f and < 0.0001f ? 0 : Math.Clamp(v, -1, 1);
                // Kept: on the left and below lies this pass already, on the right and above the one before.
                allColor[width * y + x] = new Color((b[x - 1, y] - b[x + 1, y]) * 0.25f + 0.5f, (b[x, y - 1] - b[x, y + 1]) * 0.25f + 0.5f, 0, 1);
                b[x, y] -= b[x, y] * decrement;
            }
        (waveA, waveB) = (b, a);
    }
}
