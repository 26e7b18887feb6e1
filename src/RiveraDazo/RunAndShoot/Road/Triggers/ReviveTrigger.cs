namespace RunAndShootEnter;

/// <summary>Is gone when the hero comes back to life just before it.</summary>
public class ReviveTrigger : Component
{
    const float Near = 40;

    /// <summary>What goes: itself unless set.</summary>
    public GameObject parentGo;

    /// <summary>The hero knows of it.</summary>
    public bool isTrigger;

    public override void OnEnable()
    {
        isTrigger = false;
        if (parentGo == null) parentGo = gameObject;
    }

    public override void Update()
    {
        PlayerController hero = PlayerController.Instance;
        if (isTrigger || transform.position.z - hero.mTrans.position.z is <= 0 or >= Near || hero.IsSuperManOrSpurt()) return;
        hero.AddDestroyObstacleAction(OnSetActive);
        isTrigger = true;
    }

    public override void OnDestroy()
    {
        if (PlayerController.Instance != null) PlayerController.Instance.SpendDestroyObstacleAction(OnSetActive);
    }

    public void OnSetActive() => parentGo.SetActive(false);
}
