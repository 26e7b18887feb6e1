using System.IO;

namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>A level file: its ores, in the order in which they are placed.</summary>
public class LevelConfig
{
    public List<OreDataBase> OreDataBases;

    public LevelConfig() { }
    public LevelConfig(List<OreDataBase> records) => OreDataBases = records;

    public int GetTotalValue() => OreDataBases.Sum(record => DataManager.Instance.OreConfig.OreDatas[record.Type - 1].Value);

    /// <summary>For the authors of levels.</summary>
    public void WriteToDirectory(int level)
    {
        string folder = Folders.data + "/RiveraDazo/GoodMiner/Config/LevelConfig/";
        Directory.CreateDirectory(folder);
        File.WriteAllText(folder + level + ".json", Utility.Serialization.Serialize_Json_ContentOnly(this));
    }
}
