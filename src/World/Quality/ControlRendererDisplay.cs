/*
 * Switches objects off by quality level, with one list each for levels 3, 2 and 1; other levels
 * hide nothing. Start and later events reach LevelChanged through QualityFollower; it caps the
 * level, picks the list and compares it with the one hidden last, so that only the differences are
 * switched. At level 1 an empty list means that the whole object goes off instead.
 */
using Ostrel.Battle;

/// <summary>Hides things, or all of its object, at lower quality.</summary>
public class ControlRendererDisplay : QualityFollower
{
    public List<GameObject> hightHideList = new(), mediumHideList = new(), lowHideList = new();
    public eQualityLevel maxQuality = eQualityLevel.High;
    public bool isOnlyInBattle;

    readonly List<GameObject> m_noneHideList = new();
    List<GameObject> m_lastHideList;
    bool m_isHideAll;
    int m_curLevel;

    public override void Start()
    {
        // Must come before base.Start, which calls LevelChanged at once, and that reads
        // m_lastHideList.
        m_lastHideList = m_noneHideList;
        base.Start();
    }

    protected override void LevelChanged(int level)
    {
        // Leaves before m_curLevel is set, so a level heard outside battle is not taken as done.
        if (isOnlyInBattle && (BattlePlayer.Instance == null || !BattlePlayer.Instance.isInBattle)) return;
        level = Math.Min(level, (int)maxQuality);
        if (level == m_curLevel) return;
        m_curLevel = level;
        List<GameObject> hidden = level switch { 3 => hightHideList, 2 => mediumHideList, 1 => lowHideList, _ => m_noneHideList };
        bool hideAll = level == (int)eQualityLevel.Low && hidden.Count == 0;
        if (hideAll != m_isHideAll)
        {
            // The event still arrives while the object is off, and brings it back.
            m_isHideAll = hideAll;
            gameObject.SetActive(!hideAll);
        }
        // m_lastHideList stays as it was, because its objects are still off; the next level
        // compares with it and shows them again.
        if (hideAll) return;
        foreach (GameObject one in hidden.Except(m_lastHideList)) Show(one, false);
        foreach (GameObject one in m_lastHideList.Except(hidden)) Show(one, true);
        m_lastHideList = hidden;
    }

    static void Show(GameObject one, bool on)
    {
        if (one != null && one.activeSelf != on) one.SetActive(on);
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        (hightHideList, mediumHideList, lowHideList) = (null, null, null);
    }
}
