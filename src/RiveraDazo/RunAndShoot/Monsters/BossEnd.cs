namespace RunAndShootEnter;

/// <summary>Here the summoning boss gets away.</summary>
public class BossEnd : Component
{
    public bool isTrigger;

    public override void Update()
    {
        if (isTrigger || PlayerController.Instance == null || PlayerController.Instance.mTrans.position.z < transform.position.z) return;
        isTrigger = true;
        Log.Info("Boss消失");
        // He may have been beaten on the last metre.
        if (Boss.Instance != null && !Boss.Instance.isDie) SceneControl.Instance.BossRunAwayGameOver();
    }
}
