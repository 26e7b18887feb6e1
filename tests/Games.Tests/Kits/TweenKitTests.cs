/*
 * Checks tweens, curve effects and an explosion by stepping the host 60 times a second and reading
 * what the components leave in the scene. Make builds a component on an inactive object, so that
 * its settings are there before it wakes. The expected values follow from the time passed: 30
 * steps are half of a one-second tween, and 61 lie just past its end.
 */
using DrawBreak;
using Engine.Testing;

namespace Games.Tests.Kits;

/// <summary>The tween and effect kit, by the names of one of its games.</summary>
public class TweenKitTests : ScreenTest
{
    readonly List<string> heard = new();

    /// <summary>Makes a component whose fields are set before it wakes.</summary>
    static T Make<T>(Action<T> set = null, Action<GameObject> prepare = null) where T : Component
    {
        var holder = new GameObject(typeof(T).Name);
        holder.SetActive(false);
        // Runs before the component is added, for what it needs to find on its object, such as a
        // renderer or a starting position. The component's own fields come next, and waking it
        // comes last.
        prepare?.Invoke(holder);
        var made = holder.AddComponent<T>();
        set?.Invoke(made);
        holder.SetActive(true);
        return made;
    }

    [Fact]
    public void Tweens_lead_their_values_from_one_side_to_the_other()
    {
        // Relative means that valueIn is added to the position at the start: x goes from 1 to 5,
        // while y is left out and stays at 1.
        var position = Make<TweenPosition>(t => (t.valueIn, t.timeIn, t.easeIn, t.y, t.relative) = (new Vector3(4, 4, 4), 1, Ease.Linear, false, true), o => o.transform.position = Vector3.one);
        var rotation = Make<TweenRotation>(t => (t.valueIn, t.timeIn, t.easeIn, t.startState) = (new Vector3(0, 0, 90), 1, Ease.Linear, false));
        var scale = Make<TweenScale>(t => (t.timeIn, t.easeIn) = (1, Ease.Linear));
        var size = Add<Image>("size", canvas).gameObject.AddComponent<TweenSize>();
        (size.timeIn, size.easeIn) = (1, Ease.Linear);
        var color = Make<TweenMPB>(t => (t.valueType, t.valueName, t.valueIn, t.timeIn, t.easeIn) = (TweenMPB.ValueType.Color, "_Color", Vector4.one, 1, Ease.Linear), o => o.AddComponent<MeshRenderer>());
        // No time is set here, yet the light is at half its intensity after 30 steps: the default
        // is one second.
        var light = Make<TweenIntensity>(t => (t.multiplier, t.easeIn, t.startState) = (true, Ease.Linear, false), o => o.AddComponent<Light>().intensity = 3);
        var pitch = Make<TweenAudioPitch>(t => (t.relative, t.multiplier, t.timeIn, t.easeIn) = (true, true, 1, Ease.Linear), o => o.AddComponent<SoundSource>());
        host.Step();

        string Values()
        {
            // The tweened colour lies in the renderer's property block and not in its material, so
            // it is fetched anew for each reading.
            var block = new MaterialBlock();
            color.GetComponent<Renderer>().GetBlock(block);
            return FormattableString.Invariant($"{position.transform.position} {rotation.transform.localEulerAngles.z:0} {scale.transform.localScale} {size.RectTransform.sizeDelta.x:0} {block.GetColor("_Color").g:0.0} {light.Light.intensity:0.0} {pitch.GetComponent<SoundSource>().pitch:0.0}");
        }

        Assert.Equal("(1.0, 1.0, 1.0) 0 (0.0, 0.0, 0.0) 50 0.0 0.0 2.0", Values());
        position.In(); rotation.In(); scale.In(); size.In(); color.In(); light.In(); pitch.In();
        host.Step(30);
        // Half way: x is 1 + 4 / 2 = 3, the angle 90 / 2, the size 75 between 50 and 100, the
        // light 3 / 2 and the pitch 2.5 between 2 and 3.
        Assert.Equal("(3.0, 1.0, 3.0) 45 (0.5, 0.5, 0.0) 75 0.5 1.5 2.5", Values());
        // One step more than the remaining 30, so that rounding in the summed time can't leave a
        // tween just short of its end.
        host.Step(31);
        Assert.Equal("(5.0, 1.0, 5.0) 90 (1.0, 1.0, 0.0) 100 1.0 3.0 3.0", Values());
        // The game's own volume.
        Assert.Equal(DrawBreak.DrawBreakEnter.effectVolume, pitch.GetComponent<SoundSource>().volume);
        // The size tween is not found as a Tweenable, though it too has In and State, so code that
        // looks for the base class misses it.
        Assert.Equal([position, scale], new GameObject[] { position.gameObject, scale.gameObject, size.gameObject }.Select(o => o.GetComponent<Tweenable>()).Where(t => t is not null));
    }

    [Fact]
    public void A_side_is_played_once_unless_it_is_forced()
    {
        var tween = Make<TweenScale>(t => (t.timeIn, t.timeOut, t.activeWhenIn, t.disactiveWhenOut) = (0.5f, 0.5f, true, true));
        tween.onInComplete.AddListener(() => heard.Add("in"));
        tween.onOutComplete.AddListener(() => heard.Add("out"));
        tween.gameObject.SetActive(false);
        tween.In();
        Assert.True(tween.gameObject.activeSelf);
        host.Step(20);
        float before = tween.transform.localScale.x;
        // Already on its way in, the tween ignores this call and keeps its scale; ForceIn starts
        // again from 0.
        tween.In();
        Assert.Equal(before, tween.transform.localScale.x);
        tween.ForceIn();
        Assert.Equal(0, tween.transform.localScale.x);
        // The way in takes 30 steps. The 20 before the forced restart no longer count, so after
        // these 20 nothing is complete.
        host.Step(20);
        Assert.Empty(heard);
        tween.triggerOutWhenInComplete = true;
        // Covers the 10 steps left of the way in and the 30 of the way out that its end sets off.
        // After that disactiveWhenOut switches the object off.
        host.Step(45);
        Assert.Equal(["in", "out"], heard);
        Assert.False(tween.gameObject.activeSelf);
    }

    [Fact]
    public void A_side_that_was_chosen_before_the_start_stays()
    {
        // Game time stands still, yet the tweens below still finish: they run on unscaled time.
        Clock.timeScale = 0;
        var size = Add<Image>("size", canvas).gameObject.AddComponent<TweenSize>();
        // Set before the first step, this side wins over the usual start, so the size is 100 and
        // not the 50 of the out side.
        size.State = true;
        var active = Make<TweenActive>();
        var position = Make<TweenPosition>(t => (t.valueIn, t.startState) = (Vector3.one, Tweenable.StartStateType.In));
        host.Step(2);
        Assert.Equal((true, Vector3.one), (position.State, position.transform.position));
        Assert.Equal(100, size.RectTransform.sizeDelta.x);
        active.Switch();
        // Switching off waits for the end of the default second: the object is still on after 59
        // steps and off after 61.
        host.Step(59);
        Assert.True(active.gameObject.activeSelf);
        host.Step(2);
        Assert.False(active.gameObject.activeSelf);
        active.In();
        host.Step(61);
        Assert.True(active.gameObject.activeSelf);
    }

    [Fact]
    public void Effects_follow_their_curves_and_times()
    {
        var once = Make<FXAlphaCurve>(fx => (fx.curve, fx.destroyWhenComplete) = (Curve.Linear(0, 1, 1, 0), true), o => o.AddComponent<Image>().color = new Color(1, 0, 0, 0.5f));
        var again = Make<FXScaleCurve>(fx => (fx.curve, fx.loop) = (Curve.Linear(0, 0, 1, 1), true), o => o.transform.localScale = Vector3.one * 2);
        var turn = Make<FXRotationCurve>(fx => (fx.curve, fx.z) = (Curve.Linear(0, 0, 1, 90), true), o => o.transform.localEulerAngles = new Vector3(0, 30, 0));
        var part = new GameObject("part");
        var bundle = Make<FXUtils>(fx => (fx.sceneObjects, fx.enableAutoDestroy, fx.autoDestroyTime, fx.autoDestroyDelay) = ([part], true, 0.5f, 0.2f));
        host.Step(30);
        // The curve is a factor on the starting value: alpha is 0.5 * 0.5 and the scale 2 * 0.5.
        // The rotation takes its 45 degrees from the curve for z only and keeps y at 30.
        Assert.Equal(0.25f, once.GetComponent<Image>().color.a, 2);
        Assert.Equal(1, again.transform.localScale.x, 2);
        Assert.Equal((30, 45), (MathF.Round(turn.transform.localEulerAngles.y), MathF.Round(turn.transform.localEulerAngles.z)));
        host.Step(2);
        // At step 32 the 0.5 seconds are over and the part is off. The bundle itself lasts 0.2
        // seconds longer, to about step 42.
        Assert.True(!part.activeSelf && bundle != null);
        host.Step(30);
        Assert.True(once == null && bundle == null);
        // At step 62 the looping effect is 2 steps into its second round, at about 2 * 2 / 60 =
        // 0.07, while the one without a loop rests at its last value.
        Assert.InRange(again.transform.localScale.x, 0, 0.1f);
        Assert.Equal(90, turn.transform.localEulerAngles.z, 2);
    }

    [Fact]
    public void An_explosion_throws_the_bodies_of_its_layers()
    {
        Body Ball(int layer, float x)
        {
            var ball = new GameObject("ball", typeof(SphereCollider), typeof(Body)) { layer = layer };
            ball.transform.position = new Vector3(x, 0, 0);
            return ball.GetComponent<Body>();
        }
        // Only near meets both conditions. The second ball is as close but on layer 9, and the
        // third has the right layer but lies 9 away, out of reach.
        Body near = Ball(8, 1), other = Ball(9, -1), far = Ball(8, 9);
        // Without gravity any speed comes from the blast. The first ball also rises, though it
        // lies level with the centre, so the blast adds a lift.
        near.useGravity = other.useGravity = far.useGravity = false;
        Make<FXExplosion>(fx => (fx.layerMask, fx.explodeOnStart) = (1 << 8, true));
        host.Step(5);
        Assert.True(near.velocity.x > 0.5f && near.velocity.y > 0.5f);
        Assert.Equal((Vector3.zero, Vector3.zero), (other.velocity, far.velocity));
    }
}
