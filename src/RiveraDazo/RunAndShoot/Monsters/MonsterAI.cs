namespace RunAndShootEnter;

/// <summary>The first of those who run ahead: nothing hurts it, and it throws things when the test key M is pressed.</summary>
public class MonsterAI : AbstractMonsterAI
{
    /// <summary>(The name is fixed.)</summary>
    public GameObject projectileObjec;

    /// <summary>After an acceleration it slows down; else it stands.</summary>
    public bool isSlowDown;

    protected override bool endsInAir => true;

    // It has no hit points to be set up.
    public override void OnEnable() { }
    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect) { }

    public override float GetCurrentSpeed() => isInAir ? 0.9f * runSpeed : state == State.spurt ? 0 : pace * runSpeed;

    public override void Update()
    {
        base.Update();
        if (Input.GetKeyDown(Key.M)) FireProjectile();
    }

    public void FireProjectile()
    {
        GameObject shot = SceneGen.Drop(projectileObjec, mTrans.position, Rotation.identity);
        shot.GetComponent<Body>().velocity = 3 * (0.3f * Vector3.up - Vector3.forward);
        Destroy(shot, 3);
    }

    public override void EndAccelerate()
    {
        if (isSlowDown) SlowDown();
        else Rest();
    }
}
