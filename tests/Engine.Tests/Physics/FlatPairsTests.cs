/*
 * Plays one busy 2D scene twice, in a world built with FlatPairs and in the library's default
 * world, and demands exactly equal floats. Play makes the scene from a fixed seed and steps it the
 * same way each time, so a difference can only come from the pairs object.
 */
using nkast.Aether.Physics2D.Dynamics;
using FlatWorld = nkast.Aether.Physics2D.Dynamics.World;
using Vector = nkast.Aether.Physics2D.Common.Vector2;

namespace Engine.Tests.Physics;

public class FlatPairsTests
{
    /// <summary>Games were balanced with what the library does by itself.</summary>
    [Fact]
    public void Bodies_move_as_with_the_librarys_own_pairs_to_the_last_bit()
    {
        float[] own = Play(new FlatWorld(new FlatPairs())), library = Play(new FlatWorld());
        // Guards against a scene in which little happens: 41 bodies give three values each, plus
        // the contact count, 124 in all.
        Assert.True(own.Distinct().Count() > 100);
        Assert.Equal(library, own);
    }

    /// <summary>Stones fall on ground that is dug away below them, between a mill's wings and a gate.</summary>
    static float[] Play(FlatWorld world)
    {
        var random = new Random(5);
        world.Gravity = new Vector(0, -10);
        var bodies = new List<nkast.Aether.Physics2D.Dynamics.Body>();
        for (int i = 0; i < 40; i++)
        {
            var stone = world.CreateBody(new Vector(random.Next(-80, 80) / 10f, 3 + i / 5f), i, BodyType.Dynamic);
            if (i % 3 == 0) stone.CreateCircle(0.3f, 1);
            else stone.CreateRectangle(0.5f, 0.3f + i % 5 / 10f, 1, default);
            // Gives some stones a second, off-centre shape, so that bodies with several fixtures
            // take part.
            if (i % 4 == 0) stone.CreateCircle(0.2f, 1, new Vector(0.3f, 0));
            bodies.Add(stone);
        }
        var mill = world.CreateBody(new Vector(1, 2), 0, BodyType.Kinematic);
        mill.CreateRectangle(4, 0.2f, 1, default);
        mill.CreateRectangle(0.2f, 4, 1, default);
        mill.AngularVelocity = 2;
        var gate = world.CreateBody(new Vector(-4, 0), 0, BodyType.Static);
        gate.CreateRectangle(1, 3, 1, default);

        nkast.Aether.Physics2D.Dynamics.Body ground = null;
        for (int frame = 0; frame < 250; frame++)
        {
            if (frame % 40 == 0)
            {
                // Removing the ground ends its contacts in mid-run; the next one lies 0.2 lower.
                if (ground is not null) world.Remove(ground);
                ground = world.CreateBody();
                for (int i = -50; i < 50; i++) ground.CreateEdge(new Vector(i / 5f, Height(i, frame)), new Vector((i + 1) / 5f, Height(i + 1, frame)));
            }
            // Changing a body's type and removing a stone during the run must also leave both
            // worlds equal. Stone 7 stays in the list, so its pose is still compared.
            if (frame == 150) gate.BodyType = BodyType.Dynamic;
            if (frame == 200) world.Remove(bodies[7]);
            world.Step(1 / 60f);
        }
        return [.. bodies.Append(gate).SelectMany(b => new[] { b.Position.X, b.Position.Y, b.Rotation }), world.ContactCount];

        // A valley that rises by 0.1 a step to both sides, with small jags. The remainder keeps
        // the sign of at: for -2 at frame 40 it is 0.2 - 0.2 - 0.2 = -0.2.
        static float Height(int at, int frame) => MathF.Abs(at) / 10f - frame / 200f + at % 3 / 10f;
    }
}
