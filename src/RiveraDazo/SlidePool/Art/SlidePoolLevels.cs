using System.Text;
using SlidePoolEnter;

namespace Art;

/// <summary>
/// The workbook of the pool slide, from "levels.map": a sheet for each level, every cell written. A dot is the deck, # a wall, ~
/// water, P the player, e somebody else, and 1 to 3 are water slides.
/// </summary>
sealed class SlidePoolLevels : Generator
{
    internal const string Folder = "riveradazo/slidepool/";

    public override IEnumerable<GeneratedFile> Make()
    {
        var text = new StringBuilder("<?xml version=\"1.0\"?>\n<Workbook xmlns=\"urn:schemas-microsoft-com:office:spreadsheet\" xmlns:ss=\"urn:schemas-microsoft-com:office:spreadsheet\">\n");
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            text.Append($" <Worksheet ss:Name=\"{i + 1}\"><Table>\n");
            foreach (string row in rows)
                text.Append("  <Row>").AppendJoin("", row.Select(sign => $"<Cell><Data ss:Type=\"Number\">{SlidePoolRules.Signs.IndexOf(sign)}</Data></Cell>")).Append("</Row>\n");
            text.Append(" </Table></Worksheet>\n");
        }
        yield return new GeneratedFile(Folder + "levels.xml", text.Append("</Workbook>\n").ToString());
    }
}
