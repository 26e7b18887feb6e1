namespace ZizedOzoziru.QoppGame;

/// <summary>A thing that breaks in stages: each hit takes off as many as the sight had, and after the last one it flies apart.</summary>
public class BrokenBehaviour : BattleObjectBehaviour
{
    /// <summary>The stage that shows.</summary>
    public int breakLv;
    public bool isBroken;
    public float ExplosionForce = 1, ExplosionRadius = 0.4f, UpwardsModifier;

    /// <summary>Templates: what shows where a knife hits it, and when it flies apart.</summary>
    public string hitEffectName = "", explosionEffectName = "";

    /// <summary>Its stages, one child each.</summary>
    public List<Transform> transformList = new();

    /// <summary>The pieces of each stage. They sleep until it flies apart.</summary>
    readonly Dictionary<int, List<Collider>> colliderDic = new();

    public override void Awake()
    {
        UpdateBreakTransform();
        for (int i = 0; i < transformList.Count; i++)
        {
            colliderDic[i] = [.. transformList[i].GetComponentsInChildren<Collider>(true)];
            colliderDic[i].ForEach(static piece => piece.enabled = false);
        }
    }

    public void UpdateBreakTransform()
    {
        for (int i = 0; i < transformList.Count; i++) transformList[i].gameObject.SetActive(i == breakLv);
    }

    /// <summary>A hit of this strength ends it.</summary>
    public bool CheckCanThrough(int hitLv) => breakLv + hitLv > transformList.Count - 1;

    /// <param name="hitPoint">Nothing uses it.</param>
    /// <returns>Whether it still stands.</returns>
    public bool OnTriggerBreak(Vector3 hitPoint, int hitLv)
    {
        if (transformList.Count == 0) return true;
        if (!CheckCanThrough(hitLv))
        {
            breakLv += hitLv;
            UpdateBreakTransform();
            return true;
        }
        isBroken = true;
        if (GetComponent<Collider>().Exists(out Collider whole)) whole.enabled = false;
        foreach (Collider piece in colliderDic[breakLv])
        {
            piece.enabled = true;
            Body body = piece.FindOrAdd<Body>();
            (body.useGravity, body.isKinematic) = (true, false);
            body.Explode(ExplosionForce, transform.position, ExplosionRadius, UpwardsModifier);
        }
        if (BattleMgr != null) BattleMgr.OnDestroyEvent(transform);
        if (explosionEffectName.Length > 0) KnifeHits.ShowEffect(transform.parent, transform.position, explosionEffectName, 2);
        return false;
    }

    public override void Update()
    {
        // To try it out; players have no such key.
        if (Input.GetKeyUp(Key.F1)) OnTriggerBreak(transform.position, 1);
    }
}
