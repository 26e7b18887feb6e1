/*
 * Refills infos from a sheet: ReSet empties the list and has the subclass's Read turn each row of
 * text into a TRow.
 */
using System.Globalization;

namespace RuduvOdururoEnter;

/// <summary>A table of rows of one kind.</summary>
public abstract class RowConfig<TRow> : BaseConfig
{
    public List<TRow> infos = new();

    public override void ReSet(List<string> headContents, List<List<string>> data)
    {
        (infos ??= new()).Clear();
        // Keeps the sheet's order, on which callers rely when they index infos by position.
        foreach (List<string> cells in data) infos.Add(Read(cells));
    }

    protected abstract TRow Read(List<string> cells);

    protected static int Whole(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
    /// <summary>
    /// The invariant culture reads 0.5 alike on every machine.
    /// </summary>
    protected static float Real(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);
    /// <summary>
    /// A cell of 3;0;2 gives 3, 0, 2; an empty cell throws.
    /// </summary>
    protected static List<int> Numbers(string cell) => cell.Split(';').Select(Whole).ToList();
}
