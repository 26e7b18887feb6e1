/*
 * Hangs a chain of seven nested parts on a hook and lets SpringBones swing it over a ball. Start
 * builds the chain from the top down, gives the component its settings, and then starts the hook's
 * tween.
 */
namespace Gallery;

/// <summary>A hook with a tail of loose parts glides over a ball. The tail swings after it and slides over the ball.</summary>
public sealed class LooseParts : Demo
{
    public const int Parts = 7;

    public Transform hook { get; private set; }
    public Transform[] parts { get; private set; }
    public SphereCollider ball { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 2, -14), new Vector3(0, 1.5f, 0));
        ball = Stage.Ball("ball", "violet", Vector3.zero, 3).GetComponent<SphereCollider>();
        hook = Stage.Ball("hook", "ink", new Vector3(-3.5f, 3.9f, 0), 0.5f).transform;
        parts = new Transform[Parts];
        Transform above = new GameObject("tail").transform;
        above.SetParent(hook);
        above.localPosition = Vector3.zero;
        var bones = above.gameObject;
        // Stays off until the chain and the settings are complete, so that SpringBones does not
        // begin with half a tail.
        bones.SetActive(false);
        for (int i = 0; i < Parts; i++)
        {
            parts[i] = new GameObject("part").transform;
            parts[i].SetParent(above);
            parts[i].position = hook.position + Vector3.down * (i * 0.5f);
            // The bead sits halfway to the next part; the last part has none.
            if (i < Parts - 1) Stage.Ball("bead", i % 2 == 0 ? "orange" : "yellow", parts[i].position + Vector3.down * 0.25f, 0.4f).transform.SetParent(parts[i]);
            above = parts[i];
        }
        // Each bead was attached before the next part, so the part is the second child. This moves
        // it to the front, making the first child the next link all the way down.
        foreach (Transform part in parts)
            if (part.childCount > 1) part.GetChild(1).SetAsFirstSibling();
        var spring = bones.AddComponent<SpringBones>();
        (spring.solids, spring.radius, spring.bounce, spring.limit) = ([ball], 0.2f, 0.5f, 80);
        bones.SetActive(true);
        hook.TweenPosition(new Vector3(3.5f, 3.9f, 0), 1.6f).Ease(Ease.SineInOut).Loop(-1, backAndForth: true);
    }
}
