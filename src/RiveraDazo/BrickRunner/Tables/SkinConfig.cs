namespace BrickRunnerEnter;

/// <summary>Skins of the runner, or of his boards.</summary>
public class SkinConfig : RiveraDazo.Kits.RowTable<SkinInInfo>
{
    protected override SkinInInfo Read(List<string> cells) => new() { id = int.Parse(cells[0]), nameEnglish = cells[1], nameChinese = cells[2], type = int.Parse(cells[3]), price = int.Parse(cells[4]) };
}
