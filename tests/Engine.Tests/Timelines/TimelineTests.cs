/*
 * Tests the playback of timelines by having clips write what happens to them into one log, which
 * is then compared as text. Track builds clips from names and times, a director plays them,
 * host.Step moves time on, and Taken returns the log and empties it. The log and the hook called
 * after each entry are static, because the behaviours reach them without knowing the test, so the
 * constructor resets both. Play itself shows nothing: the first frame after it stands at time 0,
 * and only later frames advance.
 */
using System.Globalization;
using Engine.Testing;

namespace Engine.Tests;

public class TimelineTests : EngineTest
{
    static readonly List<string> log = new();
    static Action<string> also;
    readonly TimelineDirector director;

    public TimelineTests()
    {
        log.Clear();
        also = null;
        // Lets steps as long as 0.75 or 1.001 seconds pass in a single frame without being
        // shortened.
        Clock.maximumDeltaTime = 10;
        director = new GameObject("stage").AddComponent<TimelineDirector>();
    }

    /// <summary>Writes down what happens to it; <c>once</c> makes up at a stop for what was not reached.</summary>
    public class Noting : TimelineBehaviour
    {
        public string name = "";
        public bool once, frames;
        public string about;
        bool done;

        static void Say(string text)
        {
            log.Add(text);
            // Called after the entry is written, so a hook that throws or restarts the director
            // still leaves its trace.
            also?.Invoke(text);
        }

        public override void OnGraphStart(Playable p) { if (about is not null) Say(name + " for " + about); }
        public override void OnPlay(Playable p) { done = true; Say(name + " play"); }
        public override void OnFrame(Playable p) { if (frames) Say(name + " " + p.time.ToString("0.###", CultureInfo.InvariantCulture) + "/" + p.duration.ToString("0.###", CultureInfo.InvariantCulture)); }
        /// <summary>
        /// A frame time above zero means that the clip ran to its end; zero means that a stop or a
        /// written time broke it off.
        /// </summary>
        public override void OnPause(Playable p) { if (!once) Say(name + (p.frameTime > 0 ? " pause" : " cut")); }
        /// <summary>
        /// Only an event that never played speaks here, so each event is heard once: on time or
        /// late.
        /// </summary>
        public override void OnGraphStop(Playable p) { if (once && !done) Say(name + " late"); }
    }

    public class NotingClip : ClipAsset
    {
        public Noting template = new();
        public string about;

        public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
        {
            Playable<Noting> made = graph.Create(template);
            // The name comes from the track's mixer, which therefore has to be made before the
            // clip's playable.
            made.behaviour.about = about;
            return made;
        }
    }

    public class NotingTrack : TimelineTrack<NotingClip, GameObject>
    {
        public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount)
        {
            // Clips are shared between directors, so the name is written anew for each graph.
            // Without a fitting binding it is null, and OnGraphStart stays silent.
            foreach (NotingClip clip in assets) clip.about = BoundOn(go)?.name;
            return null;
        }
    }

    static NotingTrack Track(Timeline timeline, params (string name, double at, double lasts)[] clips)
    {
        NotingTrack track = timeline.Add(new NotingTrack());
        // A length of 0 makes the clip an event that is made up for at a stop; a name ending in #
        // also logs each frame.
        foreach ((string name, double at, double lasts) in clips)
            track.Add(new NotingClip { template = { name = name, once = lasts == 0, frames = name.EndsWith('#') } }, at, lasts);
        return track;
    }

    static string Taken()
    {
        string all = string.Join(", ", log);
        log.Clear();
        return all;
    }

    [Theory]
    [InlineData(60)]
    [InlineData(1)]
    public void The_order_of_events_does_not_depend_on_the_frame_rate(int rate)
    {
        var timeline = new Timeline();
        // The later clip is added first, to show that time decides the order and not the place in
        // the track.
        Track(timeline, ("second", 0.5, 0.5), ("first", 0, 0.5));
        Track(timeline, ("begin", 0, 0), ("hit", 0.5, 0), ("end", 2, 0));
        director.timeline = timeline;
        director.Play();
        Assert.Equal("", Taken());
        host.Step(1, 0);
        Assert.Equal("first play, begin play", Taken());
        // Slightly more than a second in all, so that the end at 1 is passed despite rounding. At
        // rate 1 a single frame crosses every boundary and must give the same log.
        host.Step(rate, 1.001 / rate);
        Assert.Equal("first pause, second play, hit play, second pause", Taken());
        director.Stop();
        Assert.Equal("end late", Taken());
        Assert.Equal(0, director.time);
    }

    [Fact]
    public void Clips_get_their_full_length_and_their_own_speed()
    {
        var timeline = new Timeline();
        NotingTrack track = Track(timeline, ("slow#", 0.25, 1), ("short#", 0.3, 0.1));
        track.clips[0].timeScale = 0.5;
        director.timeline = timeline;
        director.Play();
        track.clips[0].timeScale = 3; // Too late for this playback.
        host.Step(1);
        host.Step(3, 0.5);
        // At 0.5 the slow clip has run (0.5 - 0.25) * 0.5 = 0.125 of its 1 * 0.5. The short one
        // lies wholly between two frames, yet still gets a frame at its full length before its
        // pause.
        Assert.Equal("slow# play, short# play, short# 0.1/0.1, short# pause, slow# 0.125/0.5, slow# 0.375/0.5, slow# 0.5/0.5, slow# pause", Taken());
        Assert.False(director.isPlaying);
    }

    [Fact]
    public void At_its_end_it_stops_holds_or_begins_again()
    {
        var timeline = new Timeline();
        Track(timeline, ("a", 0, 0.5), ("b#", 0.5, 0.5));
        director.timeline = timeline;
        director.wrapMode = TimelineWrap.Hold;
        director.Play();
        host.Step(3, 0.75);
        // The frames stand at 0, 0.75 and 1, where 1.5 is held at the end. Clip b gets no pause
        // while held, so the later Stop cuts it.
        Assert.Equal("a play, a pause, b# play, b# 0.25/0.5, b# 0.5/0.5", Taken());
        Assert.True(director.isPlaying && director.time == 1);
        director.Stop();
        Assert.Equal("b# cut", Taken());

        director.wrapMode = TimelineWrap.Loop;
        director.Play();
        host.Step(3, 0.75);
        // The third frame reaches 1.5, which is 0.5 of the next round: b ends, a passes whole and
        // b starts again at 0.
        Assert.Equal("a play, a pause, b# play, b# 0.25/0.5, b# 0.5/0.5, b# pause, a play, a pause, b# play, b# 0/0.5", Taken());
    }

    [Fact]
    public void A_written_time_skips_what_lies_between()
    {
        var timeline = new Timeline();
        Track(timeline, ("a", 0, 1), ("b", 1, 1), ("c", 2, 1), ("event", 1.5, 0));
        director.timeline = timeline;
        director.Play();
        host.Step(2);
        // Writing the time calls nothing yet; the next frame does. Clip b and the event at 1.5 are
        // jumped over, and the event is made up for only when playback ends.
        director.time = 2.5;
        Assert.Equal("a play", Taken());
        host.Step(1);
        Assert.Equal("a cut, c play", Taken());
        director.time = 30;
        host.Step(1);
        Assert.Equal("c cut, event late", Taken());
        Assert.False(director.isPlaying);
    }

    [Fact]
    public void Callbacks_may_stop_and_restart_it()
    {
        var timeline = new Timeline();
        Track(timeline, ("hit", 0.1, 0), ("next", 0.1, 0), ("last", 0.2, 0.1));
        director.timeline = timeline;
        int hits = 0;
        also = what =>
        {
            // Only the first hit restarts the director; otherwise each new playback would restart
            // itself again.
            if (what != "hit play" || ++hits > 1) return;
            director.timeline = timeline;
            director.Play();
        };
        director.Play();
        host.Step(2, 0.15);
        // The restart inside the callback ends the old playback at once, so its "next" comes late
        // instead of playing in the same frame.
        Assert.Equal("hit play, next late", Taken());
        host.Step(3, 0.15);
        Assert.Equal("hit play, next play, last play, last pause", Taken());

        also = what => throw new InvalidOperationException("refused " + what);
        director.Play();
        director.Stop();
        // Both events are reported, so an exception in one callback neither leaves Stop nor keeps
        // the next from being called.
        Expect("refused hit late");
        Expect("refused next late");
    }

    [Fact]
    public void One_timeline_serves_many_directors_each_bound_just_before_it_plays()
    {
        var timeline = new Timeline();
        NotingTrack track = Track(timeline, ("x", 0, 1));
        NotingTrack muted = Track(timeline, ("never", 0, 0));
        muted.muted = true;
        foreach (string name in new[] { "one", "two" })
        {
            var other = new GameObject(name).AddComponent<TimelineDirector>();
            other.timeline = timeline;
            other.SetBinding(track, other.gameObject);
            other.Play();
        }
        director.timeline = timeline;
        // The track wants a GameObject and gets a Transform, so the third director adds no "x for"
        // entry.
        director.SetBinding(track, director.transform); // Of another kind.
        director.Play();
        Assert.Equal("x for one, x for two", Taken());
        Assert.Equal(2, timeline.outputs.Count);
        // Muting is settled at Play: had the track joined this playback, the stop below would log
        // "never late".
        muted.muted = false;
        director.gameObject.SetActive(false);
        Assert.Equal("", Taken());
        Assert.False(director.isPlaying);
    }

    [Fact]
    public void One_that_plays_by_itself_can_still_be_stopped_by_its_maker()
    {
        var timeline = new Timeline();
        NotingTrack track = Track(timeline, ("x", 0, 1));
        var template = new GameObject("effect");
        // Inactive while it is set up, so that neither it nor its copies start before SetActive.
        template.SetActive(false);
        var prepared = template.AddComponent<TimelineDirector>();
        prepared.timeline = timeline;
        prepared.SetBinding(track, template);
        GameObject stopped = Copy(template), left = Copy(template);
        // A binding to the template itself points to the copy in each copy.
        Assert.Equal(left, left.GetComponent<TimelineDirector>().GetBinding(track));
        stopped.SetActive(true);
        left.SetActive(true);
        stopped.GetComponent<TimelineDirector>().Stop();
        host.Step(1);
        // One start is logged, not two: the copy stopped before its first frame never set up its
        // graph.
        Assert.Equal("x for effect(Clone), x play", Taken());
        Assert.True(left.GetComponent<TimelineDirector>().isPlaying);
    }
}
