namespace RuduvOdururoEnter.Constants;

/// <summary>A task.</summary>
[Serializable]
public class Mask
{
    public int id;
    public string maskName, maskInfo;
    public int maskNum;

    /// <summary>Its reward. Without diamonds it is coins.</summary>
    public int diaNum, coinNum;
}
