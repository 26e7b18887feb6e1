namespace Engine;

/// <summary>Suggests the name that somebody may have meant. Many fixed names are misspelt on purpose, so this is needed often.</summary>
static class Nearest
{
    /// <summary>"; did you mean 'x'?", or nothing when no name is near.</summary>
    public static string Hint(string name, IEnumerable<string> real)
    {
        string best = null;
        int least = Math.Max(2, name.Length / 3) + 1;
        foreach (string other in real)
        {
            int distance = string.Equals(name, other, StringComparison.OrdinalIgnoreCase) ? 0 : Distance(name, other, least);
            if (distance < least) { least = distance; best = other; }
        }
        return best is null ? "" : "; did you mean '" + best + "'?";
    }

    /// <summary>How many letters must be changed, added or left out.</summary>
    static int Distance(string a, string b, int limit)
    {
        if (Math.Abs(a.Length - b.Length) >= limit) return limit;
        var row = new int[b.Length + 1];
        for (int j = 0; j <= b.Length; j++) row[j] = j;
        for (int i = 1; i <= a.Length; i++)
        {
            int corner = row[0];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
            {
                int cost = corner + (char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1);
                corner = row[j];
                row[j] = Math.Min(cost, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[b.Length];
    }
}
