/*
 * Checks that LoadMgr hands over a loaded asset in the kind the caller asked for. Create receives
 * the function that fetches assets, here a dictionary lookup that answers at once, so results can
 * be compared right after each call.
 */
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class LoadMgrTests : EngineTest
{
    [Fact]
    public void Assets_arrive_in_the_kind_that_was_asked_for()
    {
        var picture = new Picture(2, 2);
        var assets = new Dictionary<string, EngineObject>
        {
            ["words"] = new TextAsset("words", [0xEF, 0xBB, 0xBF, (byte)'a']),
            ["box"] = new GameObject("Box"),
            ["picture"] = picture,
            ["target"] = new RenderTarget(2, 2),
        };
        LoadMgr load = LoadMgr.Instance;
        load.Create((path, taker) => taker(assets[path]));

        string text = null;
        load.LoadText("words", t => text = t);
        // The byte order mark is kept as a character of the text.
        Assert.Equal("\uFEFFa", text);

        var boxes = new List<GameObject>();
        load.LoadPrefab("box", boxes.Add);
        load.LoadPrefab("box", boxes.Add);
        // With the template added the set has three members only if both boxes are separate
        // copies.
        Assert.Equal(2, new HashSet<GameObject>(boxes) { (GameObject)assets["box"] }.Count - 1);

        Picture found = null;
        load.LoadTexture2D("picture", p => found = p);
        Assert.Same(picture, found);
        load.LoadTexture2D("target", p => found = p);
        // A texture of another kind arrives as null, whereas a wrong prefab or text throws.
        Assert.Null(found);

        Assert.Throws<InvalidCastException>(() => load.LoadPrefab("words", boxes.Add));
        Assert.Throws<InvalidCastException>(() => load.LoadText("box", t => text = t));
        // A failed load must not have called its taker.
        Assert.Equal(2, boxes.Count);
    }
}
