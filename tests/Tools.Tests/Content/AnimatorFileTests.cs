/*
 * Packs a small animator file into a bundle, loads it into a running host and steps through its
 * states, to show that conditions find parameters whose names contain spaces.
 */
using Engine.Testing;

namespace Tools.Tests.Content;

public sealed class AnimatorFileTests : EngineTest
{
    readonly PackedFolder folder;

    public AnimatorFileTests() : this(new PackedFolder()) { }

    /// <summary>
    /// The folder must exist before the base constructor starts the host on it, so the public
    /// constructor makes it and hands it over here.
    /// </summary>
    AnimatorFileTests(PackedFolder folder) : base(new HostOptions { installFolder = folder.install }) => this.folder = folder;

    public override void Dispose()
    {
        base.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void Conditions_know_parameters_whose_names_have_spaces()
    {
        folder.Write("groups.yaml", "all: [signs/]");
        folder.Write("signs/one.anim", "length: 1");
        folder.Write("signs/sign.animator", """
            parameters: {Tap Trigger: trigger, wind: 0.0, wind of change: 0.0, is up: true}
            layers:
              - states: [{name: rest, clip: signs/one.anim, to: [{state: shaken, when: [Tap Trigger, is up]}]}, {name: shaken, clip: signs/one.anim, to: [{state: gone, when: [wind of change > 2, '!is up']}]}, {name: gone, clip: signs/one.anim}]
            """);
        folder.Pack();
        var animator = new GameObject("sign").AddComponent<Animator>();
        animator.plan = Bundle.Open(folder.BundleFile("all")).Load<AnimatorPlan>("sign");
        // Lets two frames pass before it looks, so that a change just asked for can take place.
        string State()
        {
            host.Step(2);
            return new[] { "rest", "shaken", "gone" }.First(name => animator.GetCurrentState().IsName(name));
        }

        Assert.Equal("rest", State());
        animator.SetTrigger("Tap Trigger");
        Assert.Equal("shaken", State());
        // 3 is above the limit of 2, but 'is up' is still true and the transition wants it false.
        // Both conditions must hold, so the state stays until the next step.
        animator.SetFloat("wind of change", 3);
        Assert.Equal("shaken", State());
        animator.SetBool("is up", false);
        Assert.Equal("gone", State());
    }
}
