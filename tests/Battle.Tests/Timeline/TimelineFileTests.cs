/*
 * Writes a timeline and a prefab as text into a temporary folder, packs them, and checks either
 * the playback of the opened bundles or the faults that the packer reports. The nested Saying
 * types form a small track of their own: the clip resolves its speaker when it is turned into a
 * playable, and the behaviour notes its text when it starts. Pack only prepares the files, so the
 * test itself has to run the packer.
 */
using System.IO;
using Engine.Testing;
using Packer;

namespace Battle.Tests;

/// <summary>Timelines as people write them, from the file to the playback.</summary>
public sealed class TimelineFileTests : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory("timeline-").FullName;

    public class Saying : TimelineBehaviour
    {
        public string text = "";
        /// <summary>
        /// The default shows up as a trailing 1 when the file gives no numbers.
        /// </summary>
        public int[] numbers = [1];
        /// <summary>
        /// Static, because the test never holds the behaviours that are made during playback. It
        /// has to be cleared before use.
        /// </summary>
        public static readonly List<string> said = new();

        public override void OnPlay(Playable playable) => said.Add(text + string.Join("", numbers));
    }

    public class SayingClip : ClipAsset
    {
        public Saying template = new();
        public ExposedReference<GameObject> who;

        public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
        {
            var made = graph.Create(template);
            // The reference is looked up in the director's list, where the prefab maps "speaker"
            // to Ann. A clip without a reference ends up as "nobody".
            made.behaviour.text = (who.Resolve(graph.director).Exists(out GameObject speaker) ? speaker.name : "nobody") + " " + template.text;
            return made;
        }
    }

    public class SayingTrack : TimelineTrack<SayingClip>
    {
        public int segment;
    }

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    /// <summary>
    /// Has to match the place under the install folder where the packer puts its bundles.
    /// </summary>
    string BundleFile(string name) => folder + "/installed/Assets/StreamingAssets/AssetBundles/" + PackageFiles.platformFolder + "/" + name;

    ContentPacker Pack(string timeline)
    {
        Directory.CreateDirectory(folder + "/content");
        File.WriteAllText(folder + "/content/talk.timeline", timeline);
        // The child's id is what $ann points at, so the reference leads to an object inside the
        // same template.
        File.WriteAllText(folder + "/content/talk.prefab", """
            name: Talk
            components:
              - {type: TimelineDirector, timeline: talk.timeline, references: [{name: speaker, to: $ann}]}
            children: [{id: ann, name: Ann}]
            """);
        return new ContentPacker(folder + "/content", folder + "/installed") { WithGenerated = false };
    }

    [Fact]
    public void A_written_timeline_plays_with_the_objects_of_its_template()
    {
        ContentPacker packer = Pack("""
            tracks:
              - group: All
                tracks:
                  - type: Battle.Tests.TimelineFileTests+SayingTrack
                    name: First
                    segment: 2
                    clips:
                      - {at: 0.1, text: hello, who: speaker, numbers: [4, 2]}
                      - {at: 0, lasts: 1.5, text: hm}
              - {type: AudioExTrack, segment: 1, muted: true}
            """);
        Assert.True(packer.Pack(), string.Join("\n", packer.Faults));
        Saying.said.Clear();
        // Opened ahead of the prefab's bundle, whose director refers to this timeline.
        Bundle.Open(BundleFile("talk.timeline"));
        GameObject talk = Copy(Bundle.Open(BundleFile("talk.prefab")).Load<GameObject>("talk"));
        host.Step(10);
        // 10 steps reach 0.15 seconds, so both clips have begun. They speak by start time, 0
        // before 0.1, although the file lists them the other way round.
        Assert.Equal(["nobody hm1", "Ann hello42"], Saying.said);
        Timeline timeline = talk.GetComponent<TimelineDirector>().timeline;
        // The length comes from the clip that ends last, 0 + 1.5. The group counts among the root
        // tracks but not among the tracks, so both counts are 2.
        Assert.Equal((1.5, "talk", 2, 2), (timeline.duration, timeline.name, timeline.tracks.Count, timeline.rootTracks.Count));
        Assert.Equal((2, true), (((SayingTrack)timeline.tracks[0]).segment, ((AudioExTrack)timeline.tracks[1]).muted));
    }

    [Fact]
    public void Faults_name_the_line()
    {
        ContentPacker packer = Pack("""
            tracks:
              - type: Battle.Tests.TimelineFileTests+SayingTrack
                clips:
                  - {at: 0, txt: hello}
                  - {at: 0, speed: 2}
              - {type: SoundTrak}
            """);
        // The text holds three mistakes, and all have to be reported in one go.
        Assert.False(packer.Pack());
        string all = string.Join("\n", packer.Faults);
        Assert.Contains("talk.timeline:4", all);
        Assert.Contains("'txt'", all);
        Assert.Contains("talk.timeline:5", all);
        // The file says SoundTrak, so this name can only come from a suggestion in the message.
        Assert.Contains("'SoundTrack'", all);
    }
}
