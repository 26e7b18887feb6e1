/*
 * Packs the sample world and reads it back through bundles and scenes, as a client would. Packing
 * comes before the engine starts, since the host is given the install folder, and the folder is
 * deleted only after the engine is disposed. Gate.heard is a static list in which calls leave
 * their mark, so it is emptied before it is relied on.
 */
using System.IO;
using Engine.Testing;
using Sample;

namespace Tools.Tests.Packer;

/// <summary>Content is packed, and a client starts from the install folder.</summary>
public sealed class PackedContentTests : EngineTest
{
    static PackedFolder Packed()
    {
        var folder = SampleContent.Write(new PackedFolder());
        folder.Pack();
        Gate.heard.Clear();
        return folder;
    }

    readonly PackedFolder folder;

    public PackedContentTests() : this(Packed()) { }
    /// <summary>
    /// Takes the packed folder as a parameter so that the base class and the field get the same
    /// one.
    /// </summary>
    PackedContentTests(PackedFolder folder) : base(new HostOptions { installFolder = folder.install }) => this.folder = folder;

    public override void Dispose()
    {
        base.Dispose();
        folder.Dispose();
    }

    Bundle Open(string name) => Bundle.Open(folder.BundleFile(name));

    [Fact]
    public void A_template_arrives_whole_and_its_bound_calls_and_clip_events_are_heard()
    {
        // Load goes by the file's name, not the object's, and without regard to case.
        var template = Open("sample/level.prefab").Load<GameObject>("Level");
        // Loading the template alone must not set off any of its calls.
        Assert.Empty(Gate.heard);
        GameObject level = Copy(template);
        var gate = level.GetComponent<Gate>();

        Assert.Equal(("Level(Clone)", 12, "Player"), (level.name, level.layer, level.tag));
        Assert.Equal((2.5f, Mood.Wild, "", 9), (gate.speed, gate.mood, gate.title, gate.Secret));
        // The layers UI and L12 are bits 5 and 12, which makes 32 + 4096 = 4128.
        Assert.Equal((1 << 5) | (1 << 12), gate.hits.value);
        // The curve falls from 1 at time 0 to 0 at time 2, so it is half way at 1.
        Assert.Equal(0.5f, gate.fade.Evaluate(1), 3);
        // The star has no count in the content and keeps the 1 of its class.
        Assert.Equal(["star 1", "coin 5"], gate.prizes.Select(p => p.name + " " + p.count));
        Assert.Equal("Ball", gate.bullet.name);
        Assert.Equal(("Words.de", "eins\r\nzwei\n"), (gate.table.name, gate.table.text));
        Assert.True(gate.balance.enabledOnce);
        // The two balances refer to each other, so two steps lead back to the same object.
        Assert.Same(gate.balance, gate.balance.harder.harder);
        Assert.Equal(90, level.transform.Find("Btn_Start").localEulerAngles.z);

        GameObject ball = level.transform.Find("Ball").gameObject, skin = ball.transform.Find("Skin").gameObject;
        Assert.Equal((new Vector3(4, 0, 0), 5), (ball.transform.localPosition, skin.layer));
        // The ball file binds a call here, and the empty list in the level takes it away.
        Assert.Empty(ball.GetComponent<Bell>().onTurn.calls);
        Assert.Same(gate.table, skin.GetComponent<Gate>().table);
        // The reference into the ball file yields the child of the loaded template itself, not
        // another copy.
        Assert.Same(gate.bullet.transform.GetChild(0).gameObject, skin.GetComponent<Gate>().bullet);

        Gate.heard.Clear();
        gate.bell.onClick.Invoke();
        // The clip calls Strike at 0.5 seconds, which 0.6 seconds take in once; the click is heard
        // before it.
        host.StepSeconds(0.6);
        Assert.Equal(["level 3", "strike on Level(Clone)"], Gate.heard);
        Assert.False(skin.activeSelf);
    }

    [Fact]
    public void Templates_made_from_the_same_one_keep_their_own_changes()
    {
        foreach (int speed in new[] { 1, 2 }) folder.Write("sample/fast" + speed + ".prefab", "from: sample/level.prefab\nset: {$root.Sample.Gate: {speed: " + speed + "}}\n");
        folder.Pack();
        // Both are opened together, so a change written into the shared level would show in the
        // other.
        Assert.Equal([1f, 2f], new[] { 1, 2 }.Select(speed => Open("sample/fast" + speed + ".prefab").Load<GameObject>("fast" + speed).GetComponent<Gate>().speed));
    }

    [Fact]
    public void A_scene_is_found_by_name()
    {
        SceneRequest request = Engine.Scenes.Load("play");
        host.Step(2);
        Assert.Equal(["Level", "Sun"], request.scene.roots.Select(r => r.name));
    }

    [Fact]
    public void Damaged_bundles_give_done_requests_without_a_bundle()
    {
        string good = folder.BundleFile("sample/ball.prefab"), cut = folder.root + "/cut", shifted = folder.root + "/shifted";
        byte[] bytes = File.ReadAllBytes(good);
        File.WriteAllBytes(cut, bytes[..(bytes.Length / 2)]);
        // Three bytes stand ahead of the bundle; the request skips them by its offset, and the
        // checksum is that of the bytes after them.
        File.WriteAllBytes(shifted, [1, 2, 3, .. bytes]);
        uint crc = Crc32.Of(bytes);

        BundleRequest[] bad = [Bundle.OpenLater(cut), Bundle.OpenLater(good, crc + 1), Bundle.OpenLater(folder.root + "/missing"), Bundle.OpenLater(new byte[] { 1, 2 })];
        BundleRequest fine = Bundle.OpenLater("file://" + shifted, crc, 3);
        // Even a request that must fail is done only after a step.
        Assert.All(bad, r => Assert.False(r.isDone));
        host.Step();
        Assert.All(bad, r => Assert.True(r.isDone && r.bundle == null));
        Assert.NotNull(fine.bundle.Load<GameObject>("BALL"));
        Expect("/cut cannot be opened");
        Expect("its checksum is " + crc);
        Expect("/missing cannot be opened");
        Expect("memory cannot be opened");
    }
}
