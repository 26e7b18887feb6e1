namespace BrickRunnerEnter;

[Serializable]
public class SkinInInfo : RiveraDazo.Kits.NumberedRow
{
    public string nameEnglish = "", nameChinese = "";

    /// <summary>How one gets it: 0 and 1 it is there, 2 for coins. 3 and 4 have buttons that do nothing.</summary>
    public int type;
    public int price;
}
