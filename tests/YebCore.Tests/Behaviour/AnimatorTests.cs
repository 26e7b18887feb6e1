/*
 * Checks how AnimatorHelper and SingleInAnimator report the end of an animation. The constructor
 * builds an actor with three states of ten frames each, so the frame counts given to host.Step
 * translate directly into passes. Help adds the helper and routes its done callback into the list
 * that the tests compare.
 */
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

namespace YebCore.Tests.Behaviour;

public class AnimatorTests : EngineTest
{
    readonly List<string> done = new();
    readonly GameObject actor;

    public AnimatorTests()
    {
        // Only hop takes its speed from this parameter, which starts at 1, and only hop does not
        // loop.
        int speed = Animator.Hash("speed");
        var plan = new AnimatorPlan { parameters = [new() { name = "speed", hash = speed, start = 1 }], layers = [new() { name = "Base" }] };
        // Ten frames a pass.
        foreach (string name in new[] { "idle", "walk", "hop" })
            plan.layers[0].states.Add(new()
            {
                name = name, hash = Animator.Hash(name), fullHash = Animator.Hash("Base." + name), speedBy = name == "hop" ? speed : 0,
                clip = new Clip { length = 0.1667f, loop = name != "hop" },
            });
        actor = new GameObject("actor");
        actor.AddComponent<Animator>().plan = plan;
    }

    /// <summary>
    /// The actor is inactive while the helper is added, so its fields are filled before the helper
    /// starts working.
    /// </summary>
    AnimatorHelper Help(bool eachPass)
    {
        actor.SetActive(false);
        var helper = actor.AddComponent<AnimatorHelper>();
        (helper.stateNameList, helper.m_isCheckDoneLoop, helper._doneCall) = (["idle", "walk", "hop"], eachPass, done.Add);
        actor.SetActive(true);
        return helper;
    }

    [Theory]
    [InlineData(false, new[] { "walk" })]
    [InlineData(true, new[] { "walk", "walk", "walk" })]
    public void The_end_of_a_pass_is_told_once_or_each_time(bool eachPass, string[] expected)
    {
        AnimatorHelper helper = Help(eachPass);
        // A name outside stateNameList must have no effect, so walk is the current state
        // afterwards.
        helper.Play("unknown");
        helper.Play("walk");
        Assert.Equal("walk", helper.GetCurrentAniName());
        // At ten frames a pass, 35 frames hold three full passes: three reports with eachPass, one
        // without.
        host.Step(35);
        Assert.Equal(expected, done);
    }

    [Fact]
    public void Who_plays_the_next_at_the_end_of_one_hears_of_each_end_once()
    {
        AnimatorHelper helper = Help(false);
        // The handler starts walk from inside the report about hop, which must neither repeat hop
        // nor swallow the end of walk.
        helper._doneCall += state => { if (state == "hop") helper.Play("walk"); };
        helper.Play("hop");
        // Hop ends after about 10 frames and walk after about 20, so 15 frames hold one end and 25
        // hold both.
        host.Step(15);
        Assert.Equal(["hop"], done);
        host.Step(10);
        Assert.Equal(["hop", "walk"], done);
    }

    [Fact]
    public void A_fade_ends_the_one_under_way_and_is_not_told_before_its_end()
    {
        AnimatorHelper helper = Help(false);
        var animator = actor.GetComponent<Animator>();
        helper.ForceCrossFade("walk", 0.9f);
        host.Step(2);
        // The fade to walk is still running here. It is cut short, leaving walk as the current
        // state and hop as the next, and walk is never reported as done.
        helper.ForceCrossFade("hop", 0.5f);
        Assert.Equal(("walk", "hop"), (animator.GetCurrentState().name, animator.GetNextState().name));
        host.Step(3);
        Assert.Empty(done);
        host.Step(10);
        Assert.Equal(["hop"], done);
    }

    [Fact]
    public void One_state_goes_to_and_fro()
    {
        var single = actor.AddComponent<SingleInAnimator>();
        int calls = 0;
        SingleInAnimator.DoneCall call = () => calls++;
        single.AddDoneCall(call);
        single.AddDoneCall(call);
        single.Play("hop", false);
        // Six frames one way need about six back, so the four frames after the turn are too few
        // for a report.
        host.Step(6);
        single.Play("hop", true);
        host.Step(4);
        Assert.Equal(0, calls);
        host.Step(10);
        // Ten calls in ten frames is at most one a frame, although the same delegate was added
        // twice.
        Assert.InRange(calls, 4, 10);
        single.PlayToEnd("hop");
        calls = 0;
        host.Step(5);
        Assert.Equal(0, calls);
        // One frame is a tenth of a pass, so the state rests at the start or about one frame
        // before it, and no report is made.
        Assert.InRange(actor.GetComponent<Animator>().GetCurrentState().normalizedTime, -0.11f, 0);
    }
}
