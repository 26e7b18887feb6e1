using System.Collections;

namespace RunAndShootEnter;

/// <summary>What a car drops. It only looks dangerous. (The name is fixed.)</summary>
public class monsterBullet : Component
{
    /// <summary>Units a second.</summary>
    public float force;
    public float lifetime;

    public override void OnEnable() => StartTask(End());

    IEnumerator End()
    {
        yield return Wait.Seconds(lifetime);
        Destroy(gameObject);
    }

    public override void Update() => transform.position -= transform.forward * (force * Clock.deltaTime);
}
