/*
 * Tries the explosion receiver and the spring on a bare ball, without opening a level. Ball makes
 * a body free of gravity, so that a change of its velocity comes from the thing under test.
 */
using Engine.Testing;
using MischievousDog;

namespace Games.Tests;

/// <summary>What stands around the dogs of the slingshot.</summary>
public class MischievousDogThingTests : EngineTest
{
    /// <summary>
    /// The tag is that of the birds' side, and the velocity is set last, on a body that already
    /// stands in its place.
    /// </summary>
    static Body2D Ball(float x, float y, Vector2 velocity)
    {
        var ball = new GameObject("ball", typeof(CircleCollider2D), typeof(Body2D)) { tag = TagConfig.bulletTag };
        ball.transform.position = new Vector3(x, y, 0);
        ball.GetComponent<Body2D>().gravityScale = 0;
        ball.GetComponent<Body2D>().velocity = velocity;
        return ball.GetComponent<Body2D>();
    }

    /// <summary>What moves against the push stops first, and no explosion leaves more than 8 along an axis.</summary>
    [Theory]
    [InlineData(-3, 1, 2, 2, 2, 3)]
    [InlineData(7, 0, 5, -1, 8, -1)]
    [InlineData(-9, -9, -1, 0, -8, 0)]
    public void An_explosion_pushes(float x, float y, float forceX, float forceY, float expectedX, float expectedY)
    {
        // In the first case x goes from -3 to 0 and then to 2, while y adds up to 1 + 2 = 3. In
        // the second, 7 + 5 = 12 is cut to 8.
        Body2D ball = Ball(0, 0, new Vector2(x, y));
        var receiver = ball.gameObject.AddComponent<ExplosionReceiver>();
        receiver.rg = ball;
        receiver.AddExplosionForce(new Vector2(forceX, forceY), Vector3.zero);
        Assert.Equal(new Vector2(expectedX, expectedY), ball.velocity);
    }

    /// <summary>
    /// The falling ball leaves upwards at a speed of about 12, the length of (2.03, 11.83); the
    /// rising one keeps its velocity.
    /// </summary>
    [Theory]
    [InlineData(3, -5, 2.03f, 11.83f)]
    [InlineData(1, 4, 1, 4)]
    public void A_spring_throws_back_what_comes_down_on_it(float x, float y, float expectedX, float expectedY)
    {
        var spring = new GameObject("spring", typeof(BoxCollider2D), typeof(Spring));
        // As a trigger the box does not stop the ball, so the new velocity is the spring's doing
        // and no bounce.
        spring.GetComponent<BoxCollider2D>().isTrigger = true;
        spring.GetComponent<Spring>().tr = spring.transform;
        Body2D ball = Ball(0, 0.5f, new Vector2(x, y));
        host.Step(2);
        Assert.Equal(expectedX, ball.velocity.x, 0.01f);
        Assert.Equal(expectedY, ball.velocity.y, 0.01f);
    }
}
