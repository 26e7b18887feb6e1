namespace RuduvOdururoEnter.Constants;

[Serializable]
public class SkinInfo
{
    public int id;
    public string name;

    /// <summary>1: owned from the start. Otherwise its price in coins.</summary>
    public int isLock;
    public string info;

    /// <summary>0: for coins. Above: for so many films. -1: won on the wheel or the dice board.</summary>
    public int isAD;
}
