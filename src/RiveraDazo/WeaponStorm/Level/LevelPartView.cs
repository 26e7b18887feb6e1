namespace WeaponStormEnter;

/// <summary>A part of the road. What is on it shows once the wall before it has sunk.</summary>
public class LevelPartView
{
    public GameObject ItemGO;
    public Transform Trans;

    /// <summary>From 1.</summary>
    public int PartIndex;

    /// <summary>The last one.</summary>
    public bool IsBoss;

    /// <summary>Holds what is on it.</summary>
    public Transform Root;

    /// <summary>Any may be missing.</summary>
    public Transform enemyRoot, bossRoot, armsRoot;

    public int totalEnemyCount;

    public LevelPartView(GameObject part, int index, bool isBoss)
    {
        (ItemGO, Trans, PartIndex, IsBoss) = (part, part.transform, index, isBoss);
        Root = Trans.GetChild(1);
        Hide();
        foreach (Transform child in Root)
        {
            if (child.name.Contains("enemy")) enemyRoot = child;
            else if (child.name.Contains("Boss")) bossRoot = child;
            else if (child.name.Contains("sword")) armsRoot = child;
        }
        totalEnemyCount = GetEnemyCount();
        ItemGO.SetActive(true);
    }

    public int GetEnemyCount()
    {
        int hunters = enemyRoot == null ? 0 : enemyRoot.Count<Transform>(child => child.gameObject.activeSelf);
        return hunters + (bossRoot == null ? 0 : bossRoot.childCount);
    }

    public void Show() => Util.SetActiveExten(Root.gameObject, true);
    public void Hide() => Util.SetActiveExten(Root.gameObject, false);
}
