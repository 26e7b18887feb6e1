/*
 * Checks BetweenSteps, which shows an object at places between two fixed steps while the steps go
 * on from its true place. Runner moves an object by a fixed stride and notes where each step finds
 * it, and Watch notes where each picture shows it. The tests compare the two, mostly in slow
 * motion, where several pictures fall between steps.
 */
using Engine.Testing;

namespace Engine.Tests.Physics;

public class BetweenStepsTests : EngineTest
{
    const float Stride = 0.1f;

    class Runner : Component
    {
        public readonly List<float> seen = new();
        /// <summary>
        /// Notes the place before moving, so reading number i has to be i × Stride.
        /// </summary>
        public override void FixedUpdate()
        {
            seen.Add(transform.position.x);
            transform.Translate(Stride, 0, 0);
        }
    }

    /// <summary>Where a transform is in each picture.</summary>
    List<float> Watch(Transform shown)
    {
        // The caller gets the list while it is still empty; it grows with each picture. The camera
        // is needed for preCull to be raised.
        var places = new List<float>();
        new GameObject("camera").AddComponent<Camera>();
        Camera.preCull += _ => places.Add(shown.position.x);
        return places;
    }

    [Fact]
    public void In_slow_motion_the_picture_moves_evenly_while_steps_find_the_placeplace()
    {
        Clock.timeScale = 0.25f;
        var hero = new GameObject("hero", typeof(BoxCollider), typeof(BetweenSteps));
        var runner = hero.AddComponent<Runner>();
        // Watching a child shows that it moves along with its parent.
        var hand = new GameObject("hand");
        hand.transform.SetParent(hero.transform);
        List<float> places = Watch(hand.transform);
        host.Step(60);

        // A step that began from a shown place would be off from its multiple of Stride.
        Assert.All(runner.seen.Select((x, i) => x - i * Stride), off => Assert.Equal(0, off, 0.0001f));
        // A picture covers a quarter of 1/60 second in game time. With a fixed step of 0.02, for
        // instance, that makes 0.1 × 0.25 / 60 / 0.02, or about 0.021.
        float even = Stride * 0.25f / 60 / Clock.fixedDeltaTime;
        // Pairs each picture with the next and leaves out the first ten, while the movement is
        // getting under way.
        Assert.All(places.Skip(11).Zip(places.Skip(10), (next, x) => next - x), way => Assert.Equal(even, way, 0.0005f));
        Assert.Equal(hero.transform.position.x, hero.GetComponent<Collider>().bounds.center.x, 0.0001f);
    }

    [Fact]
    public void A_body_falls_and_bounces_as_without_it()
    {
        var floor = new GameObject("floor", typeof(BoxCollider));
        floor.transform.localScale = new Vector3(20, 1, 20);
        Body[] balls = new Body[2];
        for (int i = 0; i < 2; i++)
        {
            var ball = new GameObject("ball", typeof(SphereCollider), typeof(Body));
            ball.transform.position = new Vector3(i * 5, 4, 0);
            ball.GetComponent<Collider>().bounce = 0.6f;
            balls[i] = ball.GetComponent<Body>();
        }
        balls[1].gameObject.AddComponent<BetweenSteps>();
        // The places are not used, but with a camera pictures are drawn, and only then could
        // showing a ball elsewhere disturb its fall.
        Watch(balls[1].transform);
        for (int i = 0; i < 100; i++)
        {
            host.Step();
            Assert.Equal(balls[0].position.y, balls[1].position.y, 0.0001f);
        }
    }

    [Fact]
    public void A_leap_is_shown_at_once_and_what_is_switched_off_stays_where_it_is()
    {
        Clock.timeScale = 0.25f;
        var hero = new GameObject("hero", typeof(BetweenSteps), typeof(Runner));
        List<float> places = Watch(hero.transform);
        host.Step(20);
        hero.transform.position = new Vector3(50, 0, 0);
        host.Step();
        // The picture must not glide from the old place towards 50.
        Assert.InRange(places[^1], 50, 50 + Stride);

        // Switches the hero off in the middle of a picture, while it stands at its shown place.
        Camera.preCull += _ => hero.SetActive(false);
        float place = hero.transform.position.x;
        host.Step();
        Assert.InRange(hero.transform.position.x, place, place + Stride);
        // It must be back on a true step: 50.1 leaves no remainder, whereas a place in between
        // such as 50.03 would leave 0.03.
        Assert.Equal(0, (hero.transform.position.x - 50) % Stride, 0.001f);
    }
}
