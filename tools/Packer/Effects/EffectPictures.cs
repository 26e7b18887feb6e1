using static Packer.Effects.Noise;
using Dot = Packer.Effects.Sheet.Dot;

namespace Packer.Effects;

/// <summary>
/// What skills are made of. All but the smoke are white and take their colour from whoever shows them: how thick they are says
/// how bright they shine.
/// </summary>
static class EffectPictures
{
    static float Step(float from, float to, float x)
    {
        float t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    static float Bell(float x, float width) => MathF.Exp(-x * x / (width * width));
    static Dot White(float opacity) => new(1, opacity);
    static (float way, float turn) Round(float x, float y) => (MathF.Sqrt(x * x + y * y), MathF.Atan2(y, x));

    /// <summary>A blade's arc: its head runs ahead, its tail tears into streaks.</summary>
    public static Dot Slash(float x, float y, float time)
    {
        (float way, float turn) = Round(x, y);
        // From behind on the right over the top to the front on the left.
        float at = (turn + 0.9f) / 4.3f;
        if (at is < 0 or > 1) return default;
        float head = 1 - MathF.Pow(1 - Math.Min(1, time / 0.34f), 2), tail = Step(0.12f, 1, time) * 0.98f;
        if (at > head || at < tail) return default;
        float share = (at - tail) / Math.Max(0.02f, head - tail);
        float thick = 0.05f + 0.62f * MathF.Sin(MathF.PI * MathF.Pow(at, 0.8f)) * (1 - 0.55f * time);
        thick *= 0.12f + 0.88f * MathF.Sqrt(Math.Clamp((head - at) / 0.2f, 0, 1));
        float inside = (0.93f - way) / thick;
        if (inside is < -0.12f or > 1) return default;
        float body = inside < 0 ? 1 + inside / 0.12f : MathF.Pow(1 - inside, 1.3f);
        float streaks = Hills(turn * 1.3f, way * 15, 3, 3), torn = Step(time * 1.15f - 0.42f, time * 1.15f - 0.12f, streaks);
        float tip = Step(0, 0.25f, share);
        return White(body * (0.4f + 1.1f * streaks) * torn * tip * 1.35f);
    }

    static float Ball(float x, float y, float time, float size)
    {
        (float way, _) = Round(x, y);
        float bend = Hills(x * 1.1f + 3, y * 1.1f - time * 1.2f, time * 1.3f, 3) - 0.5f;
        float lumps = Hills(x * 2.3f + bend * 1.4f, y * 2.3f - time * 1.2f + bend, 9 + time * 1.8f, 5);
        return 1.35f * (1 - way / size) + (lumps - 0.5f) * 1.5f;
    }

    /// <summary>A ball of fire that swells, cools from within and breaks up.</summary>
    public static Dot Fire(float x, float y, float time)
    {
        float size = 0.45f + 0.5f * (1 - MathF.Pow(1 - time, 3)), thick = Ball(x, y, time, size);
        float hollow = Step(0.3f, 1, time) * 0.85f;
        return White(Step(hollow, hollow + 0.9f, thick) * (1 - Step(0.72f, 1, time)) * 1.1f);
    }

    /// <summary>Smoke, lit from the upper left.</summary>
    public static Dot Smoke(float x, float y, float time)
    {
        float size = 0.55f + 0.4f * MathF.Sqrt(time), thick = Ball(x, y, time * 0.7f, size), lit = Ball(x - 0.1f, y + 0.14f, time * 0.7f, size);
        float fade = Step(0.35f, 1, time) * 0.9f;
        return new Dot(0.62f + (thick - lit) * 0.75f, Step(fade, fade + 0.5f, thick) * 0.9f * (1 - Step(0.8f, 1, time)));
    }

    /// <summary>A whirl of light around a bright middle; its end goes on at its start.</summary>
    public static Dot Swirl(float x, float y, float time)
    {
        (float way, float turn) = Round(x, y);
        float wound = turn + way * 4.2f + time * MathF.Tau / 3;
        float arms = MathF.Pow(0.5f + 0.5f * MathF.Cos(wound * 3), 2.2f);
        float fine = 0.5f + 0.5f * MathF.Cos(turn * 6 - way * 9 + time * MathF.Tau);
        return White(Bell(way, 0.26f) * 1.2f + Bell(way, 0.5f) * 0.35f + arms * Step(0.96f, 0.3f, way) * (0.45f + 0.25f * fine));
    }

    /// <summary>Forks of lightning from the lower to the upper edge, another at each moment.</summary>
    public static Dot Bolt(float x, float y, float time)
    {
        float seed = MathF.Round(time * 8) * 7.3f, ends = Step(1, 0.8f, MathF.Abs(y));
        float main = x - (Hills(y * 2.2f, seed, 1, 5) - 0.5f) * 1.1f * ends, side = x - (Hills(y * 2.9f, seed + 40, 2, 5) - 0.5f) * 1.7f * ends;
        float fork = Step(-0.5f, 0, MathF.Sin(y * 3 + seed));
        return White(Bell(main, 0.035f) * 1.2f + Bell(main, 0.16f) * 0.45f + fork * (Bell(side, 0.02f) * 0.7f + Bell(side, 0.1f) * 0.2f));
    }

    /// <summary>A star with four long points: steel that flashes, a spell that begins.</summary>
    public static Dot Glint(float x, float y, float time)
    {
        (float way, _) = Round(x, y);
        float a = MathF.Abs(x), b = MathF.Abs(y), rays = MathF.Exp(-a * 26 / (1.05f - Math.Min(1, b))) * (1 - b) + MathF.Exp(-b * 26 / (1.05f - Math.Min(1, a))) * (1 - a);
        return White(rays * 0.95f + Bell(way, 0.16f) + Bell(way, 0.42f) * 0.25f);
    }

    /// <summary>For things drawn out along their way: thick in front, thin behind.</summary>
    public static Dot Spark(float x, float y, float time) => White(Bell(x, 0.1f + 0.22f * Step(-1, 0.9f, y)) * Step(-1, 0.6f, y) * Step(1, 0.75f, y) * 1.3f);

    /// <summary>A wave of force, sharp outside and soft within.</summary>
    public static Dot Wave(float x, float y, float time)
    {
        (float way, float turn) = Round(x, y);
        float rough = Hills(MathF.Cos(turn) * 3, MathF.Sin(turn) * 3, 4, 4);
        return White(Step(0.95f, 0.9f, way) * (MathF.Pow(Step(0.25f, 0.95f, way), 7) * (0.55f + 0.8f * rough)));
    }

    /// <summary>Light on the ground.</summary>
    public static Dot Pool(float x, float y, float time)
    {
        float way = Round(x, y).way;
        return White(MathF.Pow(Math.Max(0, 1 - way), 1.6f) * 0.9f);
    }

    /// <summary>Burnt ground with cracks; dark.</summary>
    public static Dot Scorch(float x, float y, float time)
    {
        (float way, float turn) = Round(x, y);
        float rough = Hills(MathF.Cos(turn) * 2.4f, MathF.Sin(turn) * 2.4f, way * 1.5f, 5), ray = MathF.Abs(Hills(MathF.Cos(turn) * 5, MathF.Sin(turn) * 5, 2 + way * 0.6f, 3) - 0.5f);
        float cracks = Step(0.035f, 0.008f, ray) * Step(0.95f, 0.3f, way);
        return new Dot(0.1f, Math.Max(Step(0.75f, 0.1f, way + (rough - 0.5f) * 0.9f) * 0.75f, cracks * 0.9f));
    }

    /// <summary>A magic circle: rings, a star of two triangles, signs between them.</summary>
    public static Dot Rune(float x, float y, float time)
    {
        (float way, float turn) = Round(x, y);
        float Ring(float at, float width) => Bell(way - at, width);
        float lines = Ring(0.94f, 0.012f) + Ring(0.88f, 0.007f) + Ring(0.66f, 0.01f) + Ring(0.24f, 0.01f);
        // Distance to the sides of a triangle, and of the same one upside down.
        float Triangle(float shift) => Enumerable.Range(0, 3).Min(i => MathF.Abs(MathF.Cos(turn - shift - i * MathF.Tau / 3) * way - 0.33f));
        if (way < 0.67f) lines += Bell(Triangle(MathF.PI / 2), 0.009f) + Bell(Triangle(-MathF.PI / 2), 0.009f);
        // Twelve signs, each of strokes that differ.
        float sector = (turn / MathF.Tau + 1) * 12, u = (sector - MathF.Floor(sector) - 0.5f) * 2, v = (way - 0.77f) / 0.075f;
        int sign = (int)sector % 12;
        if (MathF.Abs(v) < 1.2f && MathF.Abs(u) < 0.6f)
        {
            float strokes = Bell(u - 0.35f * ((sign * 5 + 1) % 3 - 1), 0.07f) * Step(1, 0.85f, MathF.Abs(v));
            strokes += Bell(v - 0.7f * ((sign * 7 + 2) % 3 - 1), 0.13f) * Step(0.5f, 0.42f, MathF.Abs(u));
            strokes += Bell(u * (sign % 2 == 0 ? 1 : -1) - v * 0.45f, 0.08f) * Step(1, 0.85f, MathF.Abs(v));
            lines += strokes;
        }
        return White(lines * 0.95f + (Ring(0.91f, 0.07f) + Ring(0.66f, 0.08f)) * 0.2f + Step(0.95f, 0.2f, way) * 0.06f);
    }

    /// <summary>Rays that rise and fade, stronger in the middle.</summary>
    public static Dot Column(float x, float y, float time)
    {
        float rays = Hills(x * 7, 1, 5, 3), side = MathF.Pow(Step(0.95f, 0.1f, MathF.Abs(x)), 1.5f);
        return White(side * (0.2f + 0.9f * rays) * Step(-1, -0.85f, y) * MathF.Pow(Math.Max(0, (1 - y) / 2), 1.4f));
    }

    /// <summary>A dome of six-sided plates, clear in the middle; a gleam runs over it and comes round again.</summary>
    public static Dot Dome(float x, float y, float time)
    {
        (float way, _) = Round(x, y);
        if (way > 0.97f) return default;
        float depth = MathF.Sqrt(1 - way * way), bulge = 1 / (0.55f + depth * 0.6f);
        float edge = Plates(x * bulge * 4.6f, y * bulge * 4.6f), rim = MathF.Pow(1 - depth, 2.4f);
        float gleam = Bell((x + y) * 0.7f - (time * 4 - 2), 0.28f), top = Bell(x + 0.38f, 0.22f) * Bell(y - 0.5f, 0.14f);
        float outline = Step(0.97f, 0.94f, way);
        return White(outline * (rim * 1.1f + Step(0.1f, 0, edge) * (0.16f + 0.55f * gleam + rim * 0.4f) + gleam * 0.1f + top * 0.45f + 0.07f));
    }

    /// <summary>How far a point is from the nearest side of a honeycomb.</summary>
    static float Plates(float x, float y)
    {
        const float high = 1.7320508f;
        static float From(float x, float y)
        {
            x -= MathF.Round(x);
            y -= MathF.Round(y / high) * high;
            x = MathF.Abs(x);
            y = MathF.Abs(y);
            return Math.Max(x, x * 0.5f + y * high / 2);
        }
        return 0.5f - Math.Min(From(x, y), From(x - 0.5f, y - high / 2));
    }

    /// <summary>Lines that race out of the middle, for close views of heroes.</summary>
    public static Dot Rush(float x, float y, float time)
    {
        (float way, float turn) = Round(x, y);
        float lines = Hills(MathF.Cos(turn) * 22, MathF.Sin(turn) * 22, 3 + time * 40 + way * 0.5f, 3);
        return White(Step(0.56f, 0.74f, lines) * Step(0.25f, 0.95f, way + lines * 0.2f) * Step(1.42f, 1, way));
    }

    /// <summary>Clouds among stars.</summary>
    public static Dot Nebula(float x, float y, float time)
    {
        float bend = Hills(x * 1.5f, y * 1.5f, 2, 4), clouds = Hills(x * 1.7f + bend * 2.2f, y * 2.3f - bend * 1.4f, 6, 6);
        float side = Step(1, 0.5f, MathF.Abs(x)) * Step(1, 0.6f, MathF.Abs(y));
        return White(MathF.Pow(Step(0.32f, 0.85f, clouds), 1.3f) * side);
    }

    /// <summary>Points of light, few of them large.</summary>
    public static Dot Stars(float x, float y, float time)
    {
        float sum = 0;
        foreach (float grid in new[] { 9f, 22 })
        {
            int i = (int)MathF.Floor(x * grid), j = (int)MathF.Floor(y * grid);
            float Chance(int which) => Hash(i, j, (int)grid + which);
            float u = x * grid - i - 0.3f - 0.4f * Chance(0), v = y * grid - j - 0.3f - 0.4f * Chance(1), size = 0.025f + 0.07f * MathF.Pow(Chance(2), 3), away = MathF.Sqrt(u * u + v * v);
            if (Chance(3) < 0.3f) sum += Bell(away, size) + 0.3f * Bell(away, size * 3);
        }
        return White(sum);
    }

    /// <summary>A plus with soft corners, for what heals.</summary>
    public static Dot Plus(float x, float y, float time)
    {
        float a = MathF.Abs(x), b = MathF.Abs(y), away = Math.Min(Math.Max(a / 0.72f, b / 0.24f), Math.Max(a / 0.24f, b / 0.72f));
        return White(Step(1.04f, 0.9f, away) * 0.95f + Bell(Round(x, y).way, 0.5f) * 0.35f);
    }

    /// <summary>Two arrowheads that point up.</summary>
    public static Dot Rise(float x, float y, float time)
    {
        float Head(float at) => Step(0.13f, 0.07f, MathF.Abs(y - at + MathF.Abs(x) * 0.8f)) * Step(0.72f, 0.64f, MathF.Abs(x));
        return White(Head(0.62f) + Head(0.12f) * 0.75f + Head(-0.3f) * 0.4f);
    }

    /// <summary>A flake of something that breaks.</summary>
    public static Dot Shard(float x, float y, float time)
    {
        float inside = Math.Min(Math.Min(0.8f - y * 0.9f - x * 1.2f, 0.8f + x * 1.9f - y * 0.5f), 0.75f + y + x * 0.3f);
        return new Dot(inside < 0.35f ? 1 : x + y > 0 ? 0.82f : 0.66f, Step(0, 0.07f, inside));
    }
}
