using BlockSlotDetail = FallingUnblock.BlockController.BlockSlotDetail;

namespace FallingUnblock;

/// <summary>A block of a line that is to come.</summary>
public record PlannedBlock(int start, int width, bool isSpecial)
{
    /// <summary>Draws a line that leaves at least one cell free.</summary>
    /// <param name="rainbow">Of a hundred lines, so many and one more hold a special block.</param>
    public static List<PlannedBlock> Line(int width, int rainbow)
    {
        List<List<PlannedBlock>> runs = Runs(width).ConvertAll(run =>
        {
            int next = run.startIndex;
            return run.GetBlocksType(width).ConvertAll(kind => new PlannedBlock((next += kind + 1) - kind - 1, kind + 1, false));
        });
        runs.RemoveAll(run => run.Count == 0);
        if (Chance.Range(0, 100) <= rainbow)
        {
            List<PlannedBlock> run = runs[Chance.Range(0, runs.Count)];
            int chosen = Chance.Range(0, run.Count);
            run[chosen] = run[chosen] with { isSpecial = true };
        }
        return [.. runs.SelectMany(run => run)];
    }

    static List<BlockSlotDetail> Runs(int width)
    {
        int gaps = Chance.Range(1, width == 8 ? 4 : 5);
        var runs = new List<BlockSlotDetail> { new() };
        for (int cell = 0; cell < width; cell++)
            if (Chance.Range(0, 2) == 1 && gaps > 0)
            {
                runs.Add(new BlockSlotDetail { startIndex = cell + 1 });
                gaps--;
            }
            else runs[^1].length = Math.Min(runs[^1].length + 1, width - 1);
        return runs;
    }
}
