namespace ZAZIzeves.Scripts.Items;

/// <summary>What a group of this many blocks leaves. Number 0 is nothing.</summary>
[Serializable]
public class BonusMatch
{
    public int minMatches, maxMatches, bonusNum;
    public GameObject prefab;
}
