namespace basetools.DataCenterLite;

/// <summary>The first 51 bytes of a data file.</summary>
public class TDataTrunkHead
{
    public const uint Magic = 0xFFEEDDBB;

    public uint dwMagic, dwFileSize;
    public ushort wIndexNums;
    public uint dwRecordLen, dwRecordNums;
    public string szSrcMd5;
}
