namespace RiveraDazo.DadUderu;

/// <summary>
/// Reads a level: "highest layer, least x, greatest x, least z, greatest z, deal anew, has a second part, background", "@" and the names of the
/// pictures, and after another "@" each layer: its number, then a line for each z with a cell for each x.
/// </summary>
public static class ZM_LevelCsvConvert
{
    const string None = "None";

    public static ZM_LevelData CsvToLevelLua(TextAsset textAsset)
    {
        string[] sections = textAsset.text.Split('@'), header = sections[0].Split(',');
        int[] range = [.. header[..5].Select(int.Parse)];
        (int top, int left, int right, int near, int far) = (range[0], range[1], range[2], range[3], range[4]);
        // Sorted by layer, x, z.
        var cards = new SortedDictionary<(int, int, int), ZM_CardData>();
        foreach (string section in sections[2..])
        {
            string[] lines = section.Split('\n');
            int y = int.Parse(lines[0]);
            if (y < 0 || y > top) throw new FormatException($"{textAsset.name}: layer {y} is none of 0 to {top}");
            for (int z = near; z <= far; z++)
            {
                string[] cells = lines[z - near + 1].Split(',');
                for (int x = left; x <= right; x++)
                {
                    string cell = cells[x - left];
                    if (cell == "\r") continue;
                    if (cell == "") cards.Remove((y, x, z));
                    else cards[(y, x, z)] = new ZM_CardData { coord = new Vector3Int(x, y, z), eType = int.Parse(cell) };
                }
            }
        }

        ZM_LevelData level = ZM_LevelData.CreateInstance();
        string[] names = sections[1].Split(',');
        // A comma after the tenth name makes eleven.
        level.eCardSpriteTypeArr = names.Length == ZM_LevelData.Kinds - 1 ? [.. names[..10], None, None] : names[..ZM_LevelData.Kinds];
        level.isRndAllWhenLevelBegin = header[5] == "True";
        level.hasLevel2 = header[6] == "True";
        level.bgName = header[7];
        level.cardDataList = [.. cards.Values];
        return level;
    }
}
