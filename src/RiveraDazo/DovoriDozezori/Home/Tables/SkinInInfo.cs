namespace DovoriDozezoriEnter;

[Serializable]
public class SkinInInfo
{
    public int id;
    public string nameEnglish = "", nameChinese = "";
    public int type, price, hp;
}
