namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>Which sheets there are.</summary>
public class SheetSettings : DataAsset
{
    /// <summary>The folder of the game's resources.</summary>
    public const string Folder = "riveradazo/daroravuve/_game/res/", Path = Folder + "sheets.asset";

    /// <summary>Class names.</summary>
    public string[] sheets = [];

    public static string PathOf(string sheet) => Folder + "configdata/" + sheet.ToLowerInvariant() + ".asset";
}
