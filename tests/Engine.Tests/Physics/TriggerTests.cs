/*
 * Checks which objects are told of a trigger contact, in which order and how often, for 3D and 2D
 * colliders. Box builds objects that carry a Teller, the test moves or changes them, and Told runs
 * the physics and hands back the lines written meanwhile. The log of Teller is static, so the
 * constructor empties it and turns stay lines off before each test.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

using Physics = Engine.Physics;

public class TriggerTests : EngineTest
{
    const double Step = 0.02;

    public TriggerTests()
    {
        Teller.log.Clear();
        Teller.stays = false;
    }

    /// <summary>A box, flat or not, with a teller.</summary>
    static GameObject Box(string name, bool flat, Vector3 at, float size, bool trigger, bool body)
    {
        var o = new GameObject(name, typeof(Teller));
        o.transform.position = at;
        o.transform.localScale = Vector3.one * size;
        if (flat) o.AddComponent<BoxCollider2D>().isTrigger = trigger;
        else o.AddComponent<BoxCollider>().isTrigger = trigger;
        if (body && flat) o.AddComponent<Body2D>().kind = BodyKind.Kinematic;
        if (body && !flat) o.AddComponent<Body>().isKinematic = true;
        return o;
    }

    /// <summary>
    /// Clears the log before stepping, so the result holds only calls made during these steps, not
    /// those made by the changes before them. A frame of 0.02 s gives one physics step.
    /// </summary>
    string[] Told(int steps = 1)
    {
        Teller.log.Clear();
        host.Step(steps, Step);
        return Teller.log.ToArray();
    }

    [Theory, InlineData(false, 1), InlineData(true, 1), InlineData(true, 200)]
    public void A_moved_kinematic_box_crosses_a_standing_trigger(bool flat, float size)
    {
        GameObject gate = Box("gate", flat, Vector3.zero, size, trigger: true, body: false);
        GameObject cube = Box("cube", flat, Vector3.left * 3 * size, size, trigger: false, body: true);
        Teller.stays = true;
        var calls = new List<string>();
        for (int i = 0; i < 60; i++)
        {
            // The cube goes from -3 to +3 sizes in 60 moves of a tenth, so that size 200 runs the
            // same course as size 1.
            cube.transform.position += Vector3.right * (size * 0.1f);
            calls.AddRange(Told());
        }
        // Distinct keeps the first of each line, which folds the many stay lines into one and
        // leaves the order of the phases.
        string[] order = calls.Distinct().ToArray();
        Assert.Equal(["gate enters cube", "cube enters gate", "gate stays in cube", "cube stays in gate", "gate leaves cube", "cube leaves gate"], order);
        foreach (string call in order)
            if (!call.Contains("stays")) Assert.Equal(1, calls.Count(c => c == call));
        // Centres less than one size apart overlap: the places from -0.9 to 0.9, which are 19, and
        // the first of them brings the enter. The range leaves room for rounding where the faces
        // just touch.
        Assert.InRange(calls.Count(c => c == "cube stays in gate"), 17, 20);

        Teller.stays = false;
        cube.transform.position = Vector3.zero;
        Assert.Equal(["gate enters cube", "cube enters gate"], Told());
        cube.SetActive(false);
        // The exit is told in the next step, not by SetActive, and only to the side that is still
        // active.
        Assert.Equal(["gate leaves cube"], Told());
        cube.SetActive(true);
        Assert.Equal(["gate enters cube", "cube enters gate"], Told());
        DestroyNow(cube);
        Assert.Empty(Told(3));
    }

    [Fact]
    public void Exits_come_before_enters_and_older_colliders_first()
    {
        Box("room A", false, Vector3.left, 1.5f, trigger: true, body: false);
        Box("room B", false, Vector3.right, 1.5f, trigger: true, body: false);
        GameObject hero = Box("hero", false, Vector3.left, 0.5f, trigger: false, body: true);
        Told();
        // In one step the hero leaves room A, which ends at x = -0.25, and lands in room B, which
        // begins at 0.25, so both exits and enters fall due together.
        hero.transform.position = Vector3.right;
        Assert.Equal(["room A leaves hero", "hero leaves room A", "room B enters hero", "hero enters room B"], Told());
    }

    class Vanisher : Component
    {
        public override void OnTriggerEnter(Collider other) => gameObject.SetActive(false);
    }

    [Fact]
    public void A_pooled_bullet_hits_once()
    {
        GameObject bullet = Box("bullet", false, Vector3.zero, 0.2f, trigger: true, body: true);
        // Added after the teller of the bullet, which has written its line by the time the object
        // is switched off. The rest of that contact and the one with the second box are then
        // dropped.
        bullet.AddComponent<Vanisher>();
        Box("first", false, Vector3.zero, 1, trigger: false, body: false);
        Box("second", false, Vector3.zero, 1, trigger: false, body: false);
        Assert.Equal(["bullet enters first"], Told());
    }

    [Fact]
    public void Who_meets_whom_follows_layers_bodies_and_flags()
    {
        GameObject gate = Box("gate", false, Vector3.zero, 1, trigger: true, body: false);
        GameObject cube = Box("cube", false, Vector3.zero, 1, trigger: false, body: false);
        Collider a = gate.GetComponent<Collider>(), b = cube.GetComponent<Collider>();
        Assert.Empty(Told(2));
        Assert.Contains("Neither has a body", Physics.Explain(a, b));

        // A body above counts, and its object is told too.
        var carrier = new GameObject("carrier", typeof(Teller));
        cube.transform.SetParent(carrier.transform);
        carrier.AddComponent<Body>().isKinematic = true;
        // The gate is told of the collider it met, the cube, and not of the carrier whose body
        // made the contact count.
        Assert.Equal(["gate enters cube", "cube enters gate", "carrier enters gate"], Told());

        cube.layer = 9;
        Physics.SetLayersTouch(0, 9, false);
        Assert.Equal(["gate leaves cube", "cube leaves gate", "carrier leaves gate"], Told());
        Assert.Contains("layers", Physics.Explain(a, b));
        // The layers are given the other way round than above, as the order of the pair does not
        // matter.
        Physics.SetLayersTouch(9, 0, true);
        Assert.Equal(3, Told().Length);

        Physics.Ignore(a, b);
        Assert.Equal(3, Told().Length);
        // Switching the cube off and on does not lift the ignored pair; only the call with false
        // does.
        cube.SetActive(false);
        cube.SetActive(true);
        Assert.Empty(Told(2));
        Physics.Ignore(a, b, false);
        Assert.Equal(3, Told().Length);

        // Disabled components are called, colliders of one body never meet.
        gate.GetComponent<Teller>().enabled = false;
        gate.transform.SetParent(carrier.transform);
        // The gate line comes from a disabled teller. Distinct lets a line that is told twice
        // pass, since both colliders now sit below the carrier.
        Assert.Equal(["gate leaves cube", "cube leaves gate", "carrier leaves gate"], Told().Distinct());
        Assert.Contains("same body", Physics.Explain(a, b));
    }

    class Thrower : Component
    {
        public override void OnTriggerEnter(Collider other) => throw new InvalidOperationException("on purpose");
    }

    [Fact]
    public void A_failing_callback_leaves_the_others_alone()
    {
        Box("gate", false, Vector3.zero, 1, trigger: true, body: false).AddComponent<Thrower>();
        Box("cube", false, Vector3.zero, 1, trigger: false, body: true);
        // The exception stays out of Told, and the cube is still told after the gate's callback
        // has thrown.
        Assert.Equal(["gate enters cube", "cube enters gate"], Told());
        Expect("on purpose");
    }
}
