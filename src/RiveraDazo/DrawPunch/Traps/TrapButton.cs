namespace DrawPunchEnter;

/// <summary>A plate in the floor. It is down as long as any part of the player's boxer is on it.</summary>
public class TrapButton : Component
{
    public ITrap trapProxy;

    [NotStored] public bool Stay;

    readonly List<GameObject> partList = new();
    Animator animator;

    /// <summary>Somebody is in the trap, so now is the moment.</summary>
    public bool isWorthIt => trapProxy != null && !Stay && EnemyMgr.Instance.EnemyItemViewList.Exists(enemy => enemy.isUp && trapProxy.Reaches(enemy.BodyTR.position));

    public override void Awake() => animator = GetComponent<Animator>();

    static bool IsPlayer(Collider other) => other.gameObject.layer == Layers.Number(PlayerItemView.PLAYER_LAYER);

    public override void OnTriggerEnter(Collider other)
    {
        if (!IsPlayer(other)) return;
        if (!partList.Contains(other.gameObject)) partList.Add(other.gameObject);
        if (Stay) return;
        Stay = true;
        animator.SetTrigger("Down");
        if (trapProxy == null) Log.Error("trapProxy is null!");
        else trapProxy.TrapStart();
    }

    public override void OnTriggerExit(Collider other)
    {
        if (!IsPlayer(other)) return;
        partList.Remove(other.gameObject);
        if (partList.Count > 0 || !Stay) return;
        Stay = false;
        animator.SetTrigger("Up");
        if (trapProxy == null) Log.Error("trapProxy is null!");
        else trapProxy.TrapEnd();
    }
}
