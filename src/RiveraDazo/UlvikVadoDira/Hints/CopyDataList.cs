namespace RiveraDazo.UlvikVadoDira;

/// <summary>One picture of a recorded solution, the head first.</summary>
[Serializable]
public class CopyDataList
{
    public List<Worm.WormPartCopyData> list = new();
}
