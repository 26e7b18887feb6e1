using vusk.MiniGameBase;

namespace SlidePoolEnter;

/// <summary>The water: it splashes, and carries those who fell.</summary>
public class Pool : Component
{
    /// <summary>How strongly it lifts what is a metre deep, and how it slows everything.</summary>
    const float Lift = 90, Drag = 4;

    public GameObject splash;

    readonly HashSet<LimpFigure> wet = new();

    public override void FixedUpdate()
    {
        GameManager game = GameManager.instance;
        Swim(game.playerController);
        foreach (EnemyController enemy in game.enemyControllers) Swim(enemy);
    }

    void Swim(HumanController who)
    {
        if (who == null || !who.ragdoll.isLimp) return;
        float surface = transform.position.y;
        if (who.ragdoll.root.transform.position.y < surface && wet.Add(who.ragdoll))
        {
            Vector3 place = who.ragdoll.root.transform.position;
            Destroy(Copy(splash, new Vector3(place.x, surface, place.z), Rotation.identity, transform), 3);
            MusicController.Instance.PlayUI("splash");
        }
        foreach (Body bone in who.ragdoll.bones)
        {
            float deep = Math.Min(surface - bone.transform.position.y, 0.5f);
            if (deep <= 0) continue;
            bone.AddForce(Vector3.up * (deep * Lift) - bone.velocity * Drag, ForceMode.Acceleration);
        }
    }
}
