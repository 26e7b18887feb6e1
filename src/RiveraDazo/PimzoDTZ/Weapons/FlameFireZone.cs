using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Burning ground: it hurts all who stand in it, again and again.</summary>
public class FlameFireZone : Component
{
    public Vector2 boxZone = new(10, 1.5f);
    public LayerMask targetAsLayer;

    /// <summary>Each time, and the seconds between.</summary>
    public int damage = 30;
    public float damageRate = 1;

    /// <summary>Seconds.</summary>
    public float timeToWork = 6;

    [NotStored] public float beginTime;

    /// <param name="damage">-1: its own.</param>
    public void Init(float timeToLive, float damage)
    {
        timeToWork = timeToLive;
        if (damage != -1) this.damage = (int)damage;
    }

    public override void Start() => StartTask(WorkingCo());

    IEnumerator WorkingCo()
    {
        beginTime = Clock.time;
        do
        {
            Targets.Damage(Probe2D.Box((Vector2)transform.position, boxZone), targetAsLayer, damage, gameObject);
            yield return Wait.Seconds(damageRate);
        }
        // Each wait ends a part of a frame late; that shall not cost the last pass.
        while (Clock.time - beginTime < timeToWork + damageRate / 2);
        gameObject.SetActive(false);
    }
}
