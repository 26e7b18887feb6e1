using System.Globalization;

namespace Art;

/// <summary>The number with which a player could reach the boss of a hunt who misses nothing.</summary>
sealed class HuntRules(string[] sea, Dictionary<char, string[]> things, int begin)
{
    public int Best()
    {
        int number = begin;
        var waiting = new List<int>();
        for (int column = 0; column < sea[0].Length; column++)
        {
            string[][] here = [.. sea.Select(row => things.GetValueOrDefault(char.ToLowerInvariant(row[column]))).Where(thing => thing is not null && thing[0] != "magnet")];
            int Worth(string[] thing) => int.Parse(thing[^1].TrimStart('+', 'x'), CultureInfo.InvariantCulture);
            // Those of the column before come towards him: there is still time for them.
            waiting.AddRange(here.Where(thing => thing[0][0] is not ('+' or 'x') && thing[0] != "fry").Select(Worth));
            number += here.Where(thing => thing[0] == "fry").Sum(Worth);
            Feed();
            // Of the numbers in one column he gets one.
            number = here.Where(thing => thing[0][0] is '+' or 'x').Select(thing => thing[0][0] == '+' ? number + Worth(thing) : number * Worth(thing)).Append(number).Max();
            Feed();
            if (column % 2 == 1) waiting.Clear();
        }
        return number;

        void Feed()
        {
            while (waiting.Exists(one => one < number))
            {
                int snack = waiting.Where(one => one < number).Min();
                waiting.Remove(snack);
                number += snack;
            }
        }
    }
}
