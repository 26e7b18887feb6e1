/*
 * Brings up the 3D and 2D worlds and ties them to the frame loop. Begin has to run first, because
 * the loop is given methods bound to the world and solver objects of that moment; replacing those
 * fields later would leave it stepping the old ones. In the solve phase each world's BeginStep is
 * handed over ahead of its solver's Step.
 */
namespace Engine;

/// <summary>Colliders, contacts and bodies in 3D and 2D.</summary>
sealed class PhysicsModule : EngineModule
{
    SolverWarmUp warmUp;

    public override void Start(Host host)
    {
        Physics.Begin();
        Physics2D.Begin();
        if (Clock.realSource is not null) warmUp = new SolverWarmUp();
        GameObject.layerChanged = o =>
        {
            Physics.world.LayerChanged(o);
            Physics2D.world.LayerChanged(o);
        };
        Loop.On(FramePhase.Solve, Physics.world.BeginStep);
        Loop.On(FramePhase.Solve, Physics.solver.Step);
        Loop.On(FramePhase.Solve, Physics2D.world.BeginStep);
        Loop.On(FramePhase.Solve, Physics2D.solver.Step);
        Loop.On(FramePhase.Contacts, Physics.TellTouches);
        Loop.On(FramePhase.Contacts, Physics2D.TellTouches);
        Loop.On(FramePhase.Stepped, BetweenSteps.TakeAll);
        Loop.On(FramePhase.CameraRigs, BetweenSteps.ShowAll);
        // The first phase after the drawing.
        Loop.On(FramePhase.Sound, BetweenSteps.PutBackAll);
    }

    public override void Stop()
    {
        BetweenSteps.Forget();
        warmUp?.End();
        warmUp = null;
        // Cleared before the worlds are, since the handler reads their fields at each call and
        // would meet null.
        GameObject.layerChanged = null;
        Physics.solver.Dispose();
        Physics.solver = null;
        Physics.world = null;
        Physics2D.solver = null;
        Physics2D.world = null;
    }
}
