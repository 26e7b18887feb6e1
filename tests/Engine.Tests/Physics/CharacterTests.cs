/*
 * Walks a capsule-shaped character through small scenes of boxes and checks where walls, steps,
 * slopes and ceilings let it go. Make builds the hero with its origin at the feet, Box builds the
 * surroundings from two corners, and Walk drives both the hero and the clock. Toucher sits on the
 * hero and collects the touches and trigger messages that arise on the way, which the tests read
 * afterwards. A character moves only when Move is called, so stretches that use host.Step alone
 * leave it without a push.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

public class CharacterTests : EngineTest
{
    /// <summary>
    /// Walk multiplies speeds by this and steps the host once per round, so one round stands for
    /// one frame.
    /// </summary>
    const float Frame = 1 / 60f;

    class Toucher : Component
    {
        public readonly List<RayHit> hits = new();
        public readonly List<string> triggers = new();
        public override void OnCharacterTouch(RayHit hit) => hits.Add(hit);
        public override void OnTriggerEnter(Collider other) => triggers.Add("in " + other.name);
        public override void OnTriggerExit(Collider other) => triggers.Add("out " + other.name);
    }

    /// <summary>
    /// Only the controller is asked for, yet a CapsuleCollider can be fetched: the controller
    /// brings it along. A height of 1.8 centred at 0.9 puts the origin at the feet, so y = 0 means
    /// standing on the floor, at any size.
    /// </summary>
    static CharacterController Make(Vector3 feet, float size = 1)
    {
        var hero = new GameObject("hero", typeof(CharacterController), typeof(Toucher));
        var capsule = hero.GetComponent<CapsuleCollider>();
        (capsule.radius, capsule.height, capsule.center) = (0.4f, 1.8f, new Vector3(0, 0.9f, 0));
        hero.transform.position = feet;
        hero.transform.localScale = Vector3.one * size;
        return hero.GetComponent<CharacterController>();
    }

    /// <summary>
    /// Turns two corners into the centre and scale of a unit cube: (3, 0, -9) and (4, 5, 9) give
    /// the centre (3.5, 2.5, 0) and the scale (1, 5, 18). Either collider type yields the same
    /// shape.
    /// </summary>
    static GameObject Box(string name, Vector3 least, Vector3 most, bool asMesh = false)
    {
        var box = new GameObject(name);
        if (asMesh) box.AddComponent<MeshCollider>().mesh = Engine.Shapes.Get(ShapeKind.Cube);
        else box.AddComponent<BoxCollider>();
        box.transform.position = (least + most) / 2;
        box.transform.localScale = most - least;
        return box;
    }

    static GameObject Floor(bool asMesh = false) => Box("floor", new(-50, -1, -50), new(50, 0, 50), asMesh);

    /// <summary>Walks as games do: along the ground, then down by its gravity.</summary>
    void Walk(CharacterController hero, Vector3 speed, float seconds)
    {
        for (float t = 0; t < seconds; t += Frame)
        {
            hero.Move(speed * Frame);
            // The drop is a move of its own, so the walk itself stays level and the hero is set
            // down again after each stride.
            hero.Move(new Vector3(0, -5 * Frame, 0));
            host.Step();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void It_walks_slides_along_walls_and_stops_in_corners(bool asMesh)
    {
        Floor(asMesh);
        Box("wall", new(3, 0, -9), new(4, 5, 9), asMesh);
        Box("end", new(-9, 0, 6), new(9, 5, 7), asMesh);
        CharacterController hero = Make(new(0, 1, 0));
        // Starts 1 above the floor; half a second at 5 units a second is enough to land.
        Walk(hero, new(0, 0, 0), 0.5f);
        Assert.True(hero.isGrounded);
        Assert.Equal(0, hero.transform.position.y, 0.02f);
        Walk(hero, new(4, 0, 2), 2);
        // Without the wall x would reach 8. The wall's face at 3 less the radius of 0.4 leaves
        // 2.6, while z goes on undisturbed to 2 * 2 = 4.
        Assert.Equal(2.6f, hero.transform.position.x, 0.02f);
        Assert.Equal(4, hero.transform.position.z, 0.1f);
        Walk(hero, new(4, 0, 4), 2);
        Assert.True((hero.transform.position - new Vector3(2.6f, 0, 5.6f)).magnitude < 0.04f, "in the corner, not " + hero.transform.position);
        // Distinct keeps the order of first appearance, so this also checks that the wall was met
        // before the end.
        Assert.Equal(["floor", "wall", "end"], hero.GetComponent<Toucher>().hits.Select(h => h.collider.name).Distinct());
        Assert.True(Vector3.Dot(hero.GetComponent<Toucher>().hits.First(h => h.collider.name == "wall").normal, Vector3.left) > 0.99f);
    }

    /// <summary>
    /// The steps lie just under or just over the limit. Size 5 with a limit of 0.4 climbs 0.35 but
    /// not 0.5, so the step height counts in world units and isn't multiplied by the scale.
    /// </summary>
    [Theory]
    [InlineData(1, 0.3f, 0.25f, true)]
    [InlineData(1, 0.3f, 0.35f, false)]
    [InlineData(1, 0.5f, 0.45f, true)]
    [InlineData(0.1f, 0.1f, 0.09f, true)]
    [InlineData(0.1f, 0.1f, 0.12f, false)]
    [InlineData(5, 0.4f, 0.35f, true)]
    [InlineData(5, 0.4f, 0.5f, false)]
    public void It_climbs_steps_up_to_its_height_whatever_its_size(float size, float stepHeight, float step, bool climbs)
    {
        Floor();
        // The boxes begin at z = 4, 7 and 10 and all reach to 20, each one step taller than the
        // last, which makes a stair of three. Four seconds at speed 4 lead past its last edge.
        for (int i = 0; i < 3; i++) Box("step", new(-9, 0, 4 + i * 3), new(9, step * (i + 1), 20));
        CharacterController hero = Make(Vector3.zero, size);
        hero.stepHeight = stepHeight;
        Walk(hero, new(0, 0, 4), 4);
        if (climbs) Assert.Equal(3 * step, hero.transform.position.y, 0.06f);
        else Assert.True(hero.transform.position.y < 0.06f && hero.transform.position.z < 4, "stopped, not at " + hero.transform.position);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(60, false)]
    public void It_walks_up_slopes_and_rests_there_unless_they_are_too_steep(float degrees, bool climbs)
    {
        Floor();
        GameObject ramp = Box("ramp", new(-5, -1, -20), new(5, 0, 20));
        // Replaces the position that Box chose but keeps its scale, so the slab tilts about its
        // own middle at z = 8.
        ramp.transform.SetPose(new(0, 0, 8), Rotation.Euler(-degrees, 0, 0));
        CharacterController hero = Make(Vector3.zero);
        Walk(hero, new(0, 0, 4), 3);
        float height = hero.transform.position.y;
        // The comparison binds tighter than ==, so this reads climbs == (height > 1) and covers
        // both cases.
        Assert.True(climbs == height > 1, "at " + height);
        Walk(hero, Vector3.zero, 1);
        // A second of downward moves, 5 units in all, must not make it slide.
        Assert.Equal(height, hero.transform.position.y, 0.01f);
    }

    [Fact]
    public void It_grows_and_shrinks_beside_walls_and_under_ceilings_without_getting_stuck()
    {
        Floor();
        Box("wall", new(1, 0, -40), new(2, 30, 40));
        CharacterController hero = Make(new(0.5f, 0, -10), 0.1f);
        for (int i = 0; i < 6; i++)
        {
            float z = hero.transform.position.z;
            // Growing from 0.1 to 5 takes the radius from 0.04 to 2, which suddenly puts the hero
            // deep in the wall at x = 1. It has to be pushed out and still cover its 2 units along
            // z while pressing against the wall.
            hero.transform.localScale = Vector3.one * (i % 2 == 0 ? 5 : 0.1f);
            Walk(hero, new(1, 0, 2), 1);
            Assert.Equal(z + 2, hero.transform.position.z, 0.1f);
            Assert.Equal(0, hero.transform.position.y, 0.1f);
            Assert.True(hero.transform.position.x < 1);
        }
        // A gallery too low for the giant: he is wedged in and still walks out.
        Box("roof", new(-30, 4, hero.transform.position.z - 3), new(1, 5, hero.transform.position.z + 3));
        // The giant is 5 * 1.8 = 9 tall under a roof at 4, so no place beneath it fits him.
        hero.transform.localScale = Vector3.one * 5;
        Walk(hero, new(0, 0, 4), 4);
        Assert.True(hero.transform.position.z > 12, "still at " + hero.transform.position);
    }

    [Fact]
    public void Triggers_feel_it_and_bodies_bar_its_way_and_are_told()
    {
        Floor();
        Box("gate", new(-1, 0, 2), new(1, 2, 3)).GetComponent<Collider>().isTrigger = true;
        var crate = Box("crate", new(-1, 0, 6), new(1, 2, 8)).AddComponent<Body>();
        CharacterController hero = Make(Vector3.zero);
        var toucher = hero.GetComponent<Toucher>();
        Walk(hero, new(0, 0, 4), 2);
        Assert.Equal(["in gate", "out gate"], toucher.triggers);
        // The crate's face at z = 6 less the radius of 0.4. Walking alone doesn't shift the crate,
        // although it is a body.
        Assert.Equal(5.6f, hero.transform.position.z, 0.05f);
        RayHit hit = toucher.hits.Last(h => h.collider.name == "crate");
        Assert.True(hit.body == crate && Vector3.Dot(hit.normal, Vector3.back) > 0.99f);
        // The normal points back at the hero, so the negative factor sends the crate away from him
        // at 6 units a second.
        hit.body.AddForce(hit.normal * -6, ForceMode.VelocityChange);
        host.Step(30);
        Assert.True(crate.position.z > 7.2f);
    }
}
