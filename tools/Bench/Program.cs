namespace Bench;

/// <summary>Measures every speed rule, or those whose name contains the given text. Ends with an error when one is missed.</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        Log.toConsole = false;
        string wanted = arguments.Length > 0 ? arguments[0] : "";
        bool missed = false;
        foreach (Type type in typeof(Program).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Row)) && !t.IsAbstract).OrderBy(t => t.Name, StringComparer.Ordinal))
        {
            var row = (Row)Activator.CreateInstance(type);
            if (!row.name.Contains(wanted, StringComparison.OrdinalIgnoreCase)) continue;
            double ratio = row.Measure();
            bool over = ratio > row.target || double.IsNaN(ratio);
            missed |= over;
            Console.WriteLine(FormattableString.Invariant($"{row.name}: {ratio:0.00} (at most {row.target:0.##}){(over ? " OVER" : "")}"));
        }
        return missed ? 1 : 0;
    }
}
