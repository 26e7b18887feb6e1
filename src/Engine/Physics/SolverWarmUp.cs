using System.Threading;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Pushes a few bodies through each other while the program starts, on a thread of its own. The runtime makes code fast only
/// after it ran for a while; without this the first large heap takes four times as long.
/// </summary>
sealed class SolverWarmUp
{
    const int Bodies = 24, Rounds = 80, StepsInRound = 3;
    static readonly TimeSpan Rest = TimeSpan.FromSeconds(0.1);

    readonly ManualResetEventSlim ended = new();

    public SolverWarmUp() => Background.Start("physics warm-up", Run, ThreadPriority.BelowNormal);

    public void End() => ended.Set();

    void Run()
    {
        using var world = new Jitter2.World();
        var bodies = new RigidBody[Bodies];
        for (int i = 0; i < Bodies; i++)
        {
            bodies[i] = world.CreateRigidBody();
            bodies[i].AddShape((i % 3) switch { 0 => new SphereShape(0.5f), 1 => new BoxShape(1), _ => new CapsuleShape(0.4f, 0.8f) });
        }
        for (int round = 0; round < Rounds && !ended.Wait(Rest); round++)
        {
            for (int i = 0; i < Bodies; i++)
            {
                bodies[i].Position = new JVector(i % 3, i / 3 % 3, i / 9) * 0.4f;
                bodies[i].Orientation = JQuaternion.CreateRotationX(i + round);
                bodies[i].Velocity = bodies[i].AngularVelocity = default;
            }
            for (int i = 0; i < StepsInRound; i++) world.Step(1 / 60f, multiThread: false);
        }
    }
}
