/*
 * Each step first turns the legs and sinks the top, then tests the ground, and last shrinks the
 * legs while reduceTime lasts. The ground test follows the sinking, so a change of ground height
 * found now is acted on in the next step. moveState links the parts: while it is Drop, SetCenter
 * leaves the top alone and only Sink moves it.
 */
namespace StackLadderEnter;

// What goes on in each step of physics.
public partial class RollerStickProxy
{
    public override void FixedUpdate()
    {
        // Dead stays dead: its parts lie where they fell.
        if (moveState == StickMoveState.Dead) return;
        // velocity is kept from step to step, so the smoothing carries on where it stopped.
        if (curRot != targetRot) SetStickRot(Follow.Value(curRot, targetRot, ref velocity, smoothTime, Clock.fixedDeltaTime));
        if (moveState == StickMoveState.Drop) Sink();
        trailL.enabled = trailR.enabled = moveState == StickMoveState.Move;
        if (Host.current.options.developer) DeveloperKeys();
        TestGround();
        fxAdd.Update();
        if (reduceTime <= 0) return;
        SettingsMgr.Instance.Vibrate(VibrateType.Continuous);
        reduceTime = MathF.Max(0, reduceTime - Clock.fixedDeltaTime);
        // At 4 blocks a second and 60 steps a second, a step takes about 0.067 of a block.
        AddStickLength(-reduceSpeed * Clock.fixedDeltaTime, true, true);
    }

    void Sink()
    {
        // Stepping down from raised ground leaves the top 0.6 too high; at 9.8 / 60, about 0.163 a
        // step, it is down in four steps. Stepping up, the clamp lifts it at once.
        float height = MathF.Max(centerHeight, center.localPosition.y - groundOffsetY - dropSpeed * Clock.fixedDeltaTime);
        center.localPosition = new Vector3(0, height + groundOffsetY, 0);
        SetWheel();
        if (height - centerHeight < 0.01f) moveState = StickMoveState.Move;
    }

    void DeveloperKeys()
    {
        if (Input.GetKey(Key.H)) AddStickLength(2 * Clock.deltaTime, true, true);
        if (Input.GetKey(Key.R)) AddStickLength(-2 * Clock.deltaTime, true, true);
        if (Input.GetKeyDown(Key.G)) RemoveStackHeight(1, true, false);
    }

    void TestGround()
    {
        // The ray starts 1 above the left wheel, so that it does not begin under the surface, and
        // reaches 9 below it.
        bool hit = Physics.Raycast(wheelL.position + Vector3.up, Vector3.down, out RayHit ground, 10, layerMask);
        curRayGround = hit ? ground.collider.tag : "";
        if (!hit) ClearTrails();
        inGround = curRayGround != "";
        float offset = curRayGround == "Obstacle2" ? RaisedGround : 0;
        // Both values come from the same two constants, so exact comparison works.
        if (offset == groundOffsetY) return;
        groundOffsetY = offset;
        moveState = StickMoveState.Drop;
    }
}
