namespace DovoriDozezoriEnter;

[Serializable]
public class SignInInfo : ConfigRow
{
    /// <summary>0 money, 1 a hero, 2 a trail, 3 a weapon.</summary>
    public int type;
    public string dayChinese = "", dayEnglish = "";

    /// <summary>How much money, or which trail.</summary>
    public int num;
}
