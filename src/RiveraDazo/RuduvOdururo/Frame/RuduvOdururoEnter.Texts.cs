namespace RuduvOdururoEnter;

// What players read. "game.txt" sets these in the client's language; {0} is a number.
public partial class RuduvOdururoEnter
{
    public string levelText = "第{0}关";

    /// <summary>Names of guns, of skins and of tasks, parted by commas in the order of their tables; without them the tables' own stay.</summary>
    public string gunNames = "", skinNames = "", skinInfos = "", taskNames = "", taskInfos = "";

    void NameRows()
    {
        ConfigManager tables = ConfigManager.Instance;
        Name(gunNames, tables.tankConfig.infos, (row, name) => row.name = name);
        Name(skinNames, tables.skinConfig.infos, (row, name) => row.name = name);
        Name(skinInfos, tables.skinConfig.infos, (row, info) => row.info = info);
        Name(taskNames, tables.maskConfig.infos, (row, name) => row.maskName = name);
        Name(taskInfos, tables.maskConfig.infos, (row, info) => row.maskInfo = info);
    }

    static void Name<T>(string names, List<T> rows, Action<T, string> set)
    {
        if (names == "") return;
        foreach ((T row, string name) in rows.Zip(names.Split(','))) set(row, name.Trim());
    }
}
