namespace RunAndShootEnter;

/// <summary>A car that keeps to the hero's lane and drops things behind it.</summary>
public class MonsterCarRunAI : AbstractMonsterAI
{
    /// <summary>(The name is fixed.)</summary>
    public GameObject projectileObjec;

    /// <summary>Seconds: until the next one, and between two.</summary>
    public float cdTime = 3, fireInterval = 3, turnInterval = 3, cdTurn = 3;

    public override void Update()
    {
        base.Update();
        if (_forwardMode == ForwardMode.Idle || !GameMgr.Instance.isPlaying) return;
        if ((cdTurn -= Clock.deltaTime) <= 0)
        {
            cdTurn = turnInterval;
            if (PrevPosIdx != hero.GetPrevPosIdx) AddNewHorizInput(Math.Sign(hero.GetPrevPosIdx - PrevPosIdx));
        }
        if ((cdTime -= Clock.deltaTime) > 0) return;
        cdTime = fireInterval;
        FireProjectile();
    }

    public void FireProjectile() => SceneGen.Drop(projectileObjec, mTrans.position + Vector3.up * 2, Rotation.identity);

    public override void EndAccelerate() => SlowDown();
}
