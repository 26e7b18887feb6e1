namespace ThePuppyDeteclive;

/// <summary>Where the game's files lie. All levels share one template; what tells them apart stands in the table.</summary>
public static class GetABPath
{
    public static string prePathAB = "riveradazo/thepuppydeteclive/prefab/";
    public static string endPath = ".prefab";
    public static string midPathAB = "";
    public static string levelName = "level";
    public static string prePathCSV = "riveradazo/thepuppydeteclive/data/";
    public static string midPathCSV = "levelinformations.csv";

    public static string GetPathByID(int id)
    {
        midPathAB = "level01";
        return prePathAB + midPathAB + endPath;
    }

    public static string GetCSVPath() => prePathCSV + midPathCSV;
}
