namespace NumberDuelEnter;

/// <summary>Beside an animator: hears the moments of its clips. (The name is fixed.)</summary>
public class AnimEvenetProxy : Component
{
    public void OnBattle()
    {
        if (tag.Contains("Player")) PlayerMgr.Instance.Battle();
    }

    public void OnAnimOver()
    {
        if (tag.Contains("Player")) PlayerMgr.Instance.AttackAnimOverTemp();
        if (!tag.Contains("Enemy")) return;
        EnemyMgr enemy = GetComponentInParent<EnemyMgr>();
        if (enemy != null) enemy.AttackAnimOver();
    }

    public void OnCameraMoveEnd() => CameraMgr.Instance.ResetVec();
}
