namespace DovoriDozezoriEnter;

/// <summary>The badge over an enemy.</summary>
[Serializable]
public class AiAtkHPInfo
{
    public TextMesh atkText, hpText;

    /// <summary>Single hearts, and a number for those who have more.</summary>
    public List<GameObject> showHpType = new(), hpIconList = new();
}
