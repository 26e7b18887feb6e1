/*
 * Sets three guards walking on a navigation surface, each with a patrol tree and a ring tree
 * loaded from resources. Start builds the surface, then each guard with its agent, trees and
 * variables. The trees learn their posts, pace and bell only through SetVariable. Update reads the
 * count "times" back from the ring trees and swells the bell by it.
 */
namespace Gallery;

/// <summary>Guards with two behaviour trees each: one leads them round between their posts, the other to the bell. It shakes while they ring.</summary>
public sealed class Guards : Demo
{
    static readonly string[] colors = ["orange", "green", "violet"];

    GameObject bell;

    public BehaviourTree[] rounds { get; private set; }
    public BehaviourTree[] ways { get; private set; }

    public override void Start()
    {
        Stage.Light(new Vector3(0, 30, -13), new Vector3(0, 0, 0.5f));
        Stage.Box("floor", "grey", new Vector3(0, -0.5f, 0), new Vector3(14, 1, 20));
        Stage.Box("wall", "slate", new Vector3(0, 0.75f, -1), new Vector3(5, 1.5f, 0.6f));
        // Built after the floor and the wall, which it has to take in, and before the bell and the
        // guards.
        new GameObject("surface").AddComponent<NavigationSurface>().Build();
        bell = Stage.Ball("bell", "yellow", new Vector3(0, 0.7f, 7), 1.4f);

        rounds = new BehaviourTree[colors.Length];
        ways = new BehaviourTree[colors.Length];
        for (int i = 0; i < colors.Length; i++)
        {
            GameObject guard = Stage.Ball("guard", colors[i], new Vector3(4 - i * 4, 0.5f, -7), 0.9f);
            guard.AddComponent<NavigationAgent>().baseOffset = 0.45f;
            // Keeps the trees from starting before their plans and variables are set.
            guard.SetActive(false);
            (rounds[i], ways[i]) = (Tree(guard, "patrol", 1), Tree(guard, "ring", 2));
            ways[i].enabled = false;
            rounds[i].SetVariable("left", Post(colors[i], -5, i * 2.5f - 6));
            // The rows lie at z = -6, -3.5 and -1. The last is the wall's own z, so that guard
            // cannot walk straight between its posts.
            rounds[i].SetVariable("right", Post(colors[i], 5, i * 2.5f - 6));
            rounds[i].SetVariable("pace", 3 + i * 0.8f);
            ways[i].SetVariable("bell", bell);
            guard.SetActive(true);
        }
    }

    static BehaviourTree Tree(GameObject guard, string plan, int group)
    {
        var tree = guard.AddComponent<BehaviourTree>();
        (tree.plan, tree.group) = (Resources.Load<TreePlan>("gallery/" + plan), group);
        return tree;
    }

    static GameObject Post(string color, float x, float z) => Stage.Box("post", color + "-dark", new Vector3(x, 0.05f, z), new Vector3(0.8f, 0.1f, 0.8f));

    public override void Update()
    {
        float ringing = ways.Count(way => way.isActiveAndEnabled && way.GetVariable<int>("times") > 0);
        // With nobody ringing the size stays 1.4; three ringing guards swell it up to 2.15.
        if (bell != null) bell.transform.localScale = Vector3.one * (1.4f + ringing * 0.25f * MathF.Abs(MathF.Sin(Clock.time * 20)));
    }
}
