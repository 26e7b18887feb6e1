namespace DovoriDozezoriEnter;

[Serializable]
public class SkinInInfo : ConfigRow
{
    public string nameEnglish = "", nameChinese = "";

    /// <summary>How one gets it: 1 by signing in, 2 for money, 3 for an advert, as all that is sold here.</summary>
    public int type;
    public int price, hp;
}
