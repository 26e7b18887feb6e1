namespace basetools.DataCenterLite;

/// <summary>What a dataset says of one data file.</summary>
public class TDataFileInfo
{
    public int iFileID;
    public string strBinFileName;
    public int iIndexNums;
    public uint dwRecordLen;
    public int iStringEncoding;
    public int iIsLittleEndian;
    public string strStructName;

    /// <summary>For each index the structure of its entries.</summary>
    public string[] arrIndexStruct;
}
