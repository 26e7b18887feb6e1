namespace DovoriDozezoriEnter;

/// <summary>What the hero leaves behind him when he dashes.</summary>
public class TailConfig : RowConfig<TailInInfo>
{
    protected override TailInInfo Read(List<string> cells) => new() { id = int.Parse(cells[0]), type = int.Parse(cells[1]), price = int.Parse(cells[2]) };
}
