/*
 * Drives bodies with the two SingleMove components and checks where they are, or how fast, after
 * some simulated time. Make builds the moving body, and gravity is off so that height and speed
 * change only through the code under test.
 */
using Engine.Testing;

namespace Client.Tests.ScriptGames;

public class MoverTests : EngineTest
{
    static GameObject Make(string tag)
    {
        var mover = new GameObject("mover") { tag = tag };
        mover.AddComponent<SphereCollider>();
        mover.AddComponent<Body>().useGravity = false;
        return mover;
    }

    [Theory]
    [InlineData("Player", true)]
    [InlineData("Enemy", false)]
    public void A_door_holds_all_but_enemies_until_it_is_switched_off(string tag, bool held)
    {
        // The door is a trigger, so it cannot stop a body by collision: the player halts because
        // SingleMove notes the door and clears isMove.
        var door = new GameObject("door", typeof(BoxCollider)) { layer = LayerMask.NameToLayer("L15") };
        door.GetComponent<Collider>().isTrigger = true;
        door.transform.position = new Vector3(0, 0, 3);
        GameObject mover = Make(tag);
        var move = mover.AddComponent<RiveraDazo.RizevOzirirER.SingleMove>();
        (move.rigidbody, move.isMove) = (mover.GetComponent<Body>(), true);
        host.StepSeconds(3);
        Assert.Equal(held, move.door != null);
        Assert.Equal(held, !move.isMove);
        // The door stands at z 3, so a body beyond 4 has gone through it.
        Assert.Equal(held, mover.transform.position.z < 4);

        door.SetActive(false);
        host.StepSeconds(1);
        Assert.True(move.isMove && move.door == null);
        Assert.True(mover.transform.position.z > 4);
    }

    [Fact]
    public void A_driven_body_keeps_its_way_to_the_side()
    {
        GameObject mover = Make("Player");
        var body = mover.GetComponent<Body>();
        var move = mover.AddComponent<RiveraDazo.ModeControlCommon.SingleMove>();
        (move.rigidbody, move.isMove) = (body, true);
        RiveraDazo.ModeControlCommon.LuaCallCSharpUtil.SetVelocity(body, 2, 5, 0);
        host.StepSeconds(0.1f);
        // Of the velocity 2, 5, 0 only the sideways 2 survives: the mover sets height to 0 and
        // forward to 3.
        Assert.Equal(new Vector3(2, 0, 3), body.velocity);
    }
}
