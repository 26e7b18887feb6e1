/*
 * Tests the ready-made track kinds by what they do to real objects in the scene. The Play helper
 * adds a track with one clip to the shared timeline, binds it if asked and returns its target.
 * Bindings and named references are set before the director's Play, and then host.Step moves time
 * on from 0.
 */
using Engine.Testing;

namespace Engine.Tests;

public class TimelineTrackTests : EngineTest
{
    readonly TimelineDirector director;
    readonly Timeline timeline = new();

    public TimelineTrackTests()
    {
        director = new GameObject("stage").AddComponent<TimelineDirector>();
        director.timeline = timeline;
    }

    public class Counter : Component
    {
        public int count;
        /// <summary>
        /// Private, and reached only through its name in the clip's call.
        /// </summary>
        void Count() => count++;
    }

    GameObject Play<T>(ClipAsset clip, double at, double lasts, Func<GameObject, EngineObject> bound) where T : TimelineTrack, new()
    {
        var target = new GameObject("target");
        T track = timeline.Add(new T());
        track.Add(clip, at, lasts);
        // Control and camera clips pass null here, because they find their object by a name given
        // to SetReference.
        if (bound is not null) director.SetBinding(track, bound(target));
        return target;
    }

    [Fact]
    public void Objects_are_on_while_their_clips_last()
    {
        GameObject switched = Play<ActivationTrack>(new ActivationTrackClip(), 0.5, 0.5, o => o);
        GameObject controlled = Play<ControlTrack>(new ControlTrackClip { source = new() { name = "fire" } }, 0.5, 1, null);
        // No reference is set for "cut"; such a clip must not disturb the others.
        Play<ControlTrack>(new ControlTrackClip { source = new() { name = "cut" } }, 0, 1, null);
        RigCamera rig = Play<CameraShotTrack>(new CameraShotTrackClip { rig = new() { name = "close" } }, 0, 0.5, null).AddComponent<RigCamera>();
        director.SetReference("close", rig);
        director.SetReference("fire", controlled);
        // Much longer than the control clip, so that the inner director cannot end by itself
        // during the test.
        controlled.AddComponent<TimelineDirector>().timeline = new Timeline { length = 9 };
        director.Play();
        var seen = new List<string>();
        for (int i = 0; i < 6; i++)
        {
            host.Step(1, 0.3);
            seen.Add((switched.activeSelf ? "s" : "-") + (controlled.activeSelf && controlled.GetComponent<TimelineDirector>().isPlaying ? "c" : "-") + (rig.enabled ? "r" : "-"));
        }
        // The frames stand at 0, 0.3, 0.6, 0.9, 1.2 and 1.5. The rig is on until 0.5, the switched
        // object from 0.5 to 1 and the controlled one from 0.5 to 1.5.
        Assert.Equal(["--r", "--r", "sc-", "sc-", "-c-", "---"], seen);
    }

    [Fact]
    public void A_movement_wins_over_the_animator_while_it_lasts()
    {
        static Clip Move(float to)
        {
            var clip = new Clip { length = 1 };
            clip.tracks.Add(new ClipTrack { field = "at.x", curve = Curve.Linear(0, 0, 1, to) });
            return clip;
        }
        GameObject figure = Play<AnimatorTrack>(new AnimatorTrackClip { clip = Move(10) }, 0, 1, o => o.AddComponent<Animator>());
        // Keeps the timeline running after the clip has ended at 1.
        timeline.length = 2;
        director.Play();
        host.Step(3, 0.25);
        // The third frame is at 0.5, half way to 10. The sixth is at 1.25, past the clip, and the
        // figure keeps its last place.
        Assert.Equal(5, figure.transform.position.x, 3);
        host.Step(3, 0.25);
        Assert.Equal(10, figure.transform.position.x, 3);
    }

    [Fact]
    public void Calls_reach_a_component_once_and_are_not_made_up_for()
    {
        GameObject target = Play<CallTrack>(new CallTrackClip { call = "Count" }, 0.1, 0, o => o.AddComponent<Counter>());
        timeline.tracks[0].Add(new CallTrackClip { call = "Count" }, 5, 0);
        director.Play();
        host.Step(20);
        director.Stop();
        // Twenty frames pass 0.1 but not 5, and the stop does not make the second call.
        Assert.Equal(1, target.GetComponent<Counter>().count);
    }
}
