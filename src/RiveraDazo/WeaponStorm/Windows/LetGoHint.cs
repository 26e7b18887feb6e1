namespace WeaponStormEnter;

/// <summary>In the first level, once he has some swords and hunters come: what happens when the finger lifts. It goes with the first blast.</summary>
public class LetGoHint : Component
{
    const int Some = 5;

    public Label text;
    bool isKnown;

    public override void OnEnable() => (isKnown, text.text) = (false, WeaponStormEnter.Instance.letGo);

    public override void Update()
    {
        isKnown |= PlayerMgr.Instance.ItemView is { State: PlayerState.UseSkill };
        bool isShown = !isKnown && LevelMgr.Instance.curLevelInfo is { IsOver: false } && LevelMgr.Instance.m_log_level == 1 && BattleMgr.Instance.state == BattleState.Game && WeaponMgr.Instance.followPlayerItemList.Count >= Some
            && EnemyMgr.Instance.ItemViewList.Exists(hunter => hunter.State == EnemyState.ChasePlayer);
        if (text.transform.parent.gameObject.activeSelf != isShown) text.transform.parent.gameObject.SetActive(isShown);
    }
}
