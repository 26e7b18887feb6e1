namespace Packer.Effects;

/// <summary>Soft random hills between 0 and 1: the same place always has the same height.</summary>
static class Noise
{
    /// <summary>Without any hills: whole numbers lead to numbers that have nothing to do with each other.</summary>
    public static float Hash(int x, int y, int z)
    {
        uint h = (uint)x * 374761393 + (uint)y * 668265263 + (uint)z * 2147483647;
        h = (h ^ h >> 13) * 1274126177;
        return ((h ^ h >> 16) & 0xffff) / 65535f;
    }

    static float At(float x, float y, float z)
    {
        int i = (int)MathF.Floor(x), j = (int)MathF.Floor(y), k = (int)MathF.Floor(z);
        float u = Ease(x - i), v = Ease(y - j), w = Ease(z - k);
        float near = Mix(Mix(Hash(i, j, k), Hash(i + 1, j, k), u), Mix(Hash(i, j + 1, k), Hash(i + 1, j + 1, k), u), v);
        float far = Mix(Mix(Hash(i, j, k + 1), Hash(i + 1, j, k + 1), u), Mix(Hash(i, j + 1, k + 1), Hash(i + 1, j + 1, k + 1), u), v);
        return Mix(near, far, w);
    }

    static float Ease(float t) => t * t * (3 - 2 * t);
    static float Mix(float a, float b, float share) => a + (b - a) * share;

    /// <summary>Hills upon hills, each layer twice as fine.</summary>
    public static float Hills(float x, float y, float z, int layers = 4)
    {
        float sum = 0, height = 0.5f;
        for (int i = 0; i < layers; i++, height /= 2)
        {
            sum += height * At(x, y, z + i * 17);
            // Turned each time, or the grid would show.
            (x, y, z) = (x * 1.6f - y * 1.2f + 5.3f, x * 1.2f + y * 1.6f + 1.7f, z * 2);
        }
        return sum / (1 - 1f / (1 << layers));
    }
}
