namespace BrickTower;

public static class GetABPath
{
    public static string prePathAB = "riveradazo/bricktower/prefab/pfscenes/", endPath = ".prefab", midPathAB = "", levelName = "level";
    public static string prePathCSV = "riveradazo/bricktower/data/", midPathCSV = "levelinfomations.csv";

    /// <summary>One template serves all levels: they differ in their ground and their row of the table.</summary>
    public static string GetPathByID(int id)
    {
        midPathAB = levelName + "01";
        return prePathAB + midPathAB + endPath;
    }

    public static string GetCSVPath() => prePathCSV + midPathCSV;
}
