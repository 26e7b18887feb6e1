namespace Art;

/// <summary>Plays a level of the bubble shooter as somebody would who looks one shot ahead and whose hand is not quite steady.</summary>
public sealed class BubblePlayer(int seed)
{
    const int MostShots = 90;
    readonly Random random = new(seed);

    /// <returns>How many shots free all cubs, and the score; more than <see cref="MostShots"/> are not tried.</returns>
    public (int shots, int score)? Play(BubbleField field)
    {
        char Draw() => field.colours is { Length: > 0 } left ? left[random.Next(left.Length)] : 'r';
        char shot = Draw(), next = Draw();
        for (int shots = 1; shots <= MostShots; shots++)
        {
            (float angle, float worth) best = Best(field, shot), other = Best(field, next);
            // The two bubbles may be swapped.
            if (other.worth > best.worth + 1) (shot, next, best) = (next, shot, other);
            int cell = field.Land(best.angle + (random.NextSingle() - 0.5f) * 2.4f);
            if (cell >= 0) field = field.After(cell, shot);
            if (field.cubs == 0) return (shots, field.score);
            (shot, next) = (next, Draw());
            if (!field.colours.Contains(shot)) shot = Draw();
        }
        return null;
    }

    /// <summary>Degrees from straight up, and what the shot is worth.</summary>
    public static (float angle, float worth) Best(BubbleField field, char colour)
    {
        (float angle, float worth) best = (0, float.MinValue);
        var seen = new HashSet<int>();
        for (float angle = -70; angle <= 70; angle += 2.5f)
        {
            int cell = field.Land(angle);
            if (cell < 0 || !seen.Add(cell)) continue;
            BubbleField after = field.After(cell, colour);
            float worth = (field.cubs - after.cubs) * 400 + after.score - field.score + field.Neighbours(cell, colour) * 4 - cell / BubbleField.Columns;
            if (worth > best.worth) best = (angle, worth);
        }
        return best;
    }
}
