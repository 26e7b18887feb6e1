namespace RiveraDazo.UlvikVadoDira;

/// <summary>What helps with a level: a recorded solution, and the buttons to press.</summary>
public class WormCopyDataSo : DataAsset
{
    public List<CopyDataList> copyDataListList = new();
    public List<EUIKeyAndTutKey> keyList = new();
}
