namespace RiveraDazo.Kits;

/// <summary>Where a table has its names and its rows; all numbers count from 0.</summary>
public struct CsvConfig
{
    /// <summary>Warn of lines that are shorter than the names.</summary>
    public bool strict;
    public int fieldLineNum, dataStartLineNum, dataStartColumnNum;
}
