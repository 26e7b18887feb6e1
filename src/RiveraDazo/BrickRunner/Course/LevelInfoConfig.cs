/*
 * Finds a level by its number among infos, which ReSet can fill anew from rows of text.
 */
namespace BrickRunnerEnter;

/// <summary>All levels; after the last one they begin again.</summary>
public class LevelInfoConfig : BaseConfig
{
    public List<LevelInfo> infos = new();

    public LevelInfo GetInfo(int id)
    {
        // Ids count from 1: with 30 levels, 31 becomes 30 % 30 + 1 = 1. An id that no level has
        // gives null.
        if (infos.Count > 0 && id > infos.Count) id = (id - 1) % infos.Count + 1;
        return infos.Find(i => i.id == id);
    }

    public override void ReSet(List<string> headContents, List<List<string>> data)
    {
        infos = new();
        foreach (List<string> row in data)
            infos.Add(new LevelInfo
            {
                id = int.Parse(row[0]), mapStrs = row[1].Split(';').Select(Cell).ToList(), multiCount = int.Parse(row[2]),
                stageHeight = int.Parse(row[3]), groundColor = int.Parse(row[4]), avatorColor = int.Parse(row[5]),
            });
    }

    /// <summary>
    /// Reads "1,3_2,0" as the piece Bridge_3_2, not mirrored.
    /// </summary>
    static MapCell Cell(string text)
    {
        string[] parts = text.Split(',');
        return new MapCell { type = (MapCellType)int.Parse(parts[0]), str = parts[1], isRot = int.Parse(parts[2]) == 1 };
    }
}
