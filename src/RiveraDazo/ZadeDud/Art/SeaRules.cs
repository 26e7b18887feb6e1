using System.Globalization;

namespace Art;

/// <summary>The best number with which a perfect player could reach the boss of a sea.</summary>
sealed class SeaRules(string[] sea, Dictionary<char, string[]> things, int few, int many)
{
    /// <summary>Rows that he can change on the way through one column.</summary>
    const int Agility = 2;

    /// <summary>Of the bubbles in the rows above and below he drinks about so many.</summary>
    const float Beside = 0.5f;

    public int Best()
    {
        // The best number for each row; none where he could not be.
        int?[] reached = [.. sea.Select((_, row) => (int?)(row == sea.Length / 2 ? 1 : null))];
        for (int column = 0; column < sea[0].Length; column++)
            reached = [.. sea.Select((_, row) => Enumerable.Range(row - Agility, 2 * Agility + 1).Where(from => from >= 0 && from < sea.Length && reached[from] is not null)
                .Select(from => Meet(reached[from].Value, column, row)).Max())];
        return reached.Max() ?? throw new InvalidOperationException("nobody could pass the fish of this level");
    }

    /// <summary>What the number becomes, or null where he is eaten.</summary>
    int? Meet(int number, int column, int row)
    {
        number += Bubbles(column, row) + (int)((Bubbles(column, row - 1) + Bubbles(column, row + 1)) * Beside);
        char sign = sea[row][column];
        if (!things.TryGetValue(sign, out string[] thing)) return number;
        int worth = int.Parse(thing[^(thing.Length > 2 ? 2 : 1)].TrimStart('+', 'x'), CultureInfo.InvariantCulture);
        return thing[0][0] switch { '+' => number + worth, 'x' => number * worth, _ => number > worth ? number + worth : number == worth ? number : null };
    }

    int Bubbles(int column, int row) => row < 0 || row >= sea.Length ? 0 : sea[row][column] switch { 'o' => few, 'O' => many, _ => 0 };
}
