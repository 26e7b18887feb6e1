namespace Art;

/// <summary>A leap as the game will fly it: where the hero is, and where his sight looks.</summary>
/// <param name="Rise">From the start to the landing.</param>
/// <param name="Height">Of the curve's control point above the start.</param>
sealed record GunLeap(string Name, double X, double Y, double Length, int Seconds, double Rise, double Height)
{
    /// <summary>Above his feet.</summary>
    const double Eye = 1.25;

    /// <summary>The middle of a body above its feet, and half of it.</summary>
    public const double Middle = 0.95, Half = 0.85;

    /// <summary>How far the aim, bullets and the first ray reach.</summary>
    const double Reach = 4.8, Sight = 5.5;

    public (double x, double y) End => (X + Length, Y + Rise);
    public (double x, double y) Control => (X + Length / 2, Y + Height);

    (double x, double y) At(double t) => (X + Length * t, (1 - t) * (1 - t) * (Y + 0.2) + 2 * (1 - t) * t * Control.y + t * t * End.y);

    /// <summary>Of the line, in radians.</summary>
    static double Down(double t)
    {
        int next = Math.Max(1, Array.FindIndex(GunHero.Sweep, s => s.share >= t));
        ((double from, double a), (double to, double b)) = (GunHero.Sweep[next - 1], GunHero.Sweep[next]);
        return (a + (b - a) * (t - from) / (to - from)) * Math.PI / 180;
    }

    /// <summary>Where something stands whose middle the line meets at a moment.</summary>
    /// <param name="t">The share of the leap.</param>
    /// <param name="away">From the hero.</param>
    /// <param name="middle">Above its foot.</param>
    public (double x, double y) Meet(double t, double away, double middle)
    {
        if (away > Reach) throw new FormatException($"'{away}' is too far: bullets reach {Reach}");
        ((double x, double y), double down) = (At(t), Down(t));
        return (x + away * Math.Cos(down), y + Eye - away * Math.Sin(down) - middle);
    }

    /// <summary>The moment at which the line meets somebody on the road.</summary>
    /// <param name="behind">The landing.</param>
    /// <param name="middle">Above the road.</param>
    /// <param name="wide">Of who stands there, beyond a man.</param>
    public double MeetOnRoad(double behind, double middle, double wide = 0)
    {
        for (double t = 0.5; t < GunHero.SightEnd; t += 0.002)
        {
            ((double x, double y), double down) = (At(t), Down(t));
            double ahead = End.x + behind - x, fall = y + Eye - End.y - middle;
            if (Math.Atan2(fall, ahead) > down) continue;
            double away = Math.Sqrt(ahead * ahead + fall * fall);
            return away <= Reach + wide ? t : throw new FormatException($"'{behind}' is too far behind the landing: the line meets it {away:0.0} away, and bullets reach {Reach}");
        }
        throw new FormatException($"'{behind}': the line never gets there");
    }

    /// <summary>The turn of a mirror that sends the line at a moment to where it shall go.</summary>
    public double Mirror(double t, (double x, double y) aim)
    {
        double down = Down(t), far = Math.Sqrt(aim.x * aim.x + aim.y * aim.y);
        if (far > 2.9) throw new FormatException($"'{t}': behind a mirror the line reaches 2.9, not {far:0.0}");
        return Math.Atan2(aim.y / far + Math.Sin(down), aim.x / far - Math.Cos(down)) * 180 / Math.PI;
    }

    /// <summary>Whether his eyes, which run ahead of the line, find somebody before the line gets there: only then time slows down.</summary>
    public void Check(double moment, double x, double y, double wide = 0)
    {
        for (double t = GunHero.SightStart; t < moment; t += 0.004)
        {
            ((double x, double y) from, double down) = (At(t), Down(t) + GunHero.Lead * Math.PI / 180);
            double ahead = x - from.x;
            if (ahead > 0 && ahead / Math.Cos(down) < Sight + wide && Math.Abs(from.y + Eye - ahead * Math.Tan(down) - y - Middle) < Half) return;
        }
        throw new FormatException($"the one whom the line meets at {moment:0.00} is too far away to be seen in time");
    }
}
