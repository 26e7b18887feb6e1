/*
 * Blends colour and opacity from two separate key lists. SetKeys copies and sorts its input;
 * Evaluate then walks each list for the two keys around the share. It relies on the order in time,
 * so code that writes into the lists directly must keep it.
 */
namespace Engine;

/// <summary>A colour over a share of 0 to 1, with keys of its own for the opacity.</summary>
[Serializable]
public sealed class Gradient
{
    [Serializable]
    public struct ColorKey
    {
        public Color color;
        public float time;
        public ColorKey(Color color, float time) { this.color = color; this.time = time; }
    }

    [Serializable]
    public struct AlphaKey
    {
        public float alpha, time;
        public AlphaKey(float alpha, float time) { this.alpha = alpha; this.time = time; }
    }

    /// <summary>In order of time.</summary>
    public List<ColorKey> colorKeys = new();

    /// <summary>In order of time.</summary>
    public List<AlphaKey> alphaKeys = new();

    public Gradient() { }

    public Gradient(Color from, Color to)
    {
        SetKeys([new ColorKey(from, 0), new ColorKey(to, 1)], [new AlphaKey(from.a, 0), new AlphaKey(to.a, 1)]);
    }

    public void SetKeys(IEnumerable<ColorKey> colors, IEnumerable<AlphaKey> alphas)
    {
        colorKeys = new(colors);
        alphaKeys = new(alphas);
        // List.Sort is not stable: keys with equal times may change places.
        colorKeys.Sort(static (a, b) => a.time.CompareTo(b.time));
        alphaKeys.Sort(static (a, b) => a.time.CompareTo(b.time));
    }

    public Color Evaluate(float share)
    {
        Color color = Color.white;
        if (colorKeys.Count > 0)
        {
            // Stops at the first key not before the share; beyond either end the outermost key
            // holds. With keys at 0, 0.5 and 1, a share of 0.25 stops at 1 and blends halfway.
            int i = 0;
            while (i < colorKeys.Count && colorKeys[i].time < share) i++;
            color = i == colorKeys.Count ? colorKeys[^1].color : i == 0 ? colorKeys[0].color
                : Color.Lerp(colorKeys[i - 1].color, colorKeys[i].color, Maths.InverseLerp(colorKeys[i - 1].time, colorKeys[i].time, share));
        }
        // The opacity inside colour keys is dropped; without alpha keys the result is opaque.
        color.a = 1;
        if (alphaKeys.Count > 0)
        {
            int i = 0;
            while (i < alphaKeys.Count && alphaKeys[i].time < share) i++;
            color.a = i == alphaKeys.Count ? alphaKeys[^1].alpha : i == 0 ? alphaKeys[0].alpha
                : Maths.Lerp(alphaKeys[i - 1].alpha, alphaKeys[i].alpha, Maths.InverseLerp(alphaKeys[i - 1].time, alphaKeys[i].time, share));
        }
        return color;
    }
}
