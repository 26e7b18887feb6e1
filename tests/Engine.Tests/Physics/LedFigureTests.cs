/*
 * Checks LedFigure, which makes jointed bodies follow an animated skeleton. The constructor puts
 * two skeletons of the same shape under one hero: the bare model, posed by the tests, and the
 * solid doll, which carries LedFigure. A test writes a pose to the model's bones, steps the host
 * and reads the same bones again, which by then show what the bodies made of it.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

public class LedFigureTests : EngineTest
{
    static readonly string[] names = ["hips", "chest", "head"];
    readonly Transform hero = new GameObject("hero").transform;
    readonly Transform[] bones;
    readonly LedFigure led;

    public LedFigureTests()
    {
        // Half a metre down and one thick, so its top is at y = 0.
        var floor = new GameObject("floor", typeof(BoxCollider));
        floor.transform.position = new(0, -0.5f, 0);
        floor.transform.localScale = new(50, 1, 50);
        bones = Chain("model", false);
        Transform[] bodies = Chain("doll", true);
        led = bodies[0].parent.gameObject.AddComponent<LedFigure>();
        led.model = bones[0].parent;
    }

    Transform[] Chain(string name, bool solid)
    {
        Transform above = new GameObject(name).transform;
        above.SetParent(hero);
        // The bones are made in order and each call leaves its bone in above, so the next becomes
        // its child. Heights add up to 1, 1.4 and 1.8.
        return Array.ConvertAll(names, bone =>
        {
            var made = new GameObject(bone);
            made.transform.SetParent(above);
            made.transform.SetLocalPose(new(0, bone == "hips" ? 1 : 0.4f, 0), Rotation.identity);
            if (solid)
            {
                made.AddComponent<BoxCollider>().size = new(0.3f, 0.3f, 0.3f);
                made.GetComponent<BoxCollider>().center = new(0, 0.2f, 0);
                made.AddComponent<Body>().mass = 5;
                if (bone != "hips")
                {
                    // The bone above already has its body, as it was made first. The hips get no
                    // joint and are the loose root.
                    var joint = made.AddComponent<RagdollJoint>();
                    (joint.axis, joint.swing, joint.connectedBody) = (Vector3.up, 80, above.GetComponent<Body>());
                }
            }
            return above = made.transform;
        });
    }

    [Fact]
    public void Fully_led_bodies_go_with_the_clips_and_the_hero()
    {
        for (int i = 0; i < 120; i++)
        {
            hero.Translate(0.03f, 0, 0);
            Rotation bend = Rotation.Euler(0, 0, 30 * MathF.Sin(i * 0.05f));
            // Written anew before each step and kept in bend, because after the step the bone no
            // longer holds just what was written.
            bones[1].localRotation = bend;
            host.Step();
            // The first ten steps are left for the bodies to catch up with the moving hero.
            if (i < 10) continue;
            Assert.True(Vector3.Distance(led.root.position, hero.position + Vector3.up) < 0.12f, "hips are at " + led.root.position);
            Assert.InRange(Rotation.Angle(bend, bones[1].localRotation), 0, 12);
        }
    }

    [Fact]
    public void It_gives_way_to_a_push_and_comes_back_falls_when_nothing_holds_it_and_stands_up_again()
    {
        (led.place, led.joints) = (0.5f, 0.3f);
        host.Step(30);
        Body chest = led.GetComponentsInChildren<Body>()[1];
        chest.velocity = new(8, 0, 0);
        float most = 0;
        for (int i = 0; i < 90; i++)
        {
            host.Step();
            most = MathF.Max(most, Rotation.Angle(Rotation.identity, bones[1].rotation));
        }
        // The push must show, by at least 3 degrees, without throwing the figure over; afterwards
        // it is upright again.
        Assert.InRange(most, 3, 80);
        Assert.InRange(Rotation.Angle(Rotation.identity, bones[1].rotation), 0, 3);

        (led.place, led.joints) = (0, 0);
        // With nothing leading it, an upright chain might still balance, so it gets a nudge.
        led.root.AddForce(Vector3.right * 2, ForceMode.VelocityChange);
        host.Step(150);
        Assert.True(bones[2].position.y < 0.7f, "the head is at " + bones[2].position);
        // With picture at 0 the bones show the model's own pose exactly, although the bodies still
        // lie on the floor.
        led.picture = 0;
        host.Step();
        Assert.Equal((new Vector3(0, 1.8f, 0), Rotation.identity), (bones[2].position, bones[2].rotation));

        (led.place, led.joints, led.picture) = (1, 1, 1);
        led.gameObject.SetActive(false);
        // The hero moves 20 metres while the doll is off. Back on, the bodies must be at the new
        // place within ten steps.
        hero.position = new(20, 0, 0);
        led.gameObject.SetActive(true);
        host.Step(10);
        Assert.True(Vector3.Distance(bones[2].position, new(20, 1.8f, 0)) < 0.05f, "the head is at " + bones[2].position);
    }
}
