using vusk.MiniGameBase;

namespace SlidePoolEnter;

/// <summary>The water: it splashes, and carries those who fell.</summary>
public class Pool : Component
{
    /// <summary>How strongly it lifts a head that is a metre too deep, how it slows everything, and how it sets heads upright.</summary>
    const float Lift = 220, Drag = 4, Upright = 150;

    /// <summary>So far a head looks out. The limbs hang below it, nearly without weight: nobody drifts about in pieces.</summary>
    const float HeadRoom = 0.42f, Weightless = 8;

    /// <summary>Beyond so many metres beside the picture's middle a current leads back.</summary>
    const float InSight = 3.9f, Current = 6;

    public GameObject splash;

    /// <summary>Whoever comes up has one round his neck.</summary>
    public GameObject lifebelt;

    /// <summary>Who swims looks up at whoever plays.</summary>
    static readonly Vector3 faceUp = new(0, 0.6f, -0.8f), crownUp = new(0, 0.8f, 0.6f);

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
            Transform head = who.ragdoll.bones.First(bone => bone.name == "head").transform;
            Copy(lifebelt, head.position, Rotation.identity, transform).GetComponent<FollowNode>().setTarget(true, head, Vector3.zero, Rotation.identity);
        }
        float aside = who.ragdoll.root.transform.position.x - GameManager.instance.mainCamera.transform.position.x;
        Vector3 current = Vector3.left * (Math.Max(Math.Abs(aside) - InSight, 0) * Math.Sign(aside) * Current);
        foreach (Body bone in who.ragdoll.bones)
        {
            float deep = surface - bone.transform.position.y;
            bool isHead = bone.name == "head";
            if (isHead) deep += HeadRoom;
            if (deep <= 0) continue;
            bone.AddForce(Vector3.up * (isHead ? Math.Min(deep, 0.5f) * Lift : Weightless) - bone.velocity * Drag + current, ForceMode.Acceleration);
            if (isHead) Turn(bone, faceUp, crownUp);
            else if (bone == who.ragdoll.root) Turn(bone, Vector3.back, Vector3.up);
        }
    }

    static void Turn(Body bone, Vector3 forward, Vector3 up)
    {
        Vector3 way = Vector3.Cross(bone.transform.forward, forward) + Vector3.Cross(bone.transform.up, up);
        bone.AddTorque(way * Upright - bone.angularVelocity * Drag, ForceMode.Acceleration);
    }
}
