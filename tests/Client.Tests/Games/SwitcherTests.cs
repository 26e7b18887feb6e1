/*
 * Checks the components that show one sprite or material out of a list, chosen by index or name,
 * and the one that gives out tags. The switchers differ in how they take a bad choice: sprites are
 * cleared, while a material stays as it was. Bad choices are reported in the log, which Expect
 * then checks.
 */
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class SwitcherTests : EngineTest
{
    static Sprite Picture(string name) => new(new Picture(4, 4), new Rect(0, 0, 4, 4), Vector2.zero) { name = name };

    [Fact]
    public void A_sprite_is_chosen_by_place_or_name_and_a_wrong_choice_shows_nothing()
    {
        // The object has both an Image and a SpriteRenderer, and the switcher has to keep the two
        // in step.
        var thing = new GameObject("thing", typeof(Image), typeof(SpriteRenderer));
        var switcher = thing.AddComponent<SpriteSwitcher>();
        switcher.spriteList.AddRange([Picture("day"), Picture("night")]);
        switcher.SwitchByName("night");
        Assert.Equal(("night", "night"), (switcher.image.sprite.name, switcher.sp.sprite.name));
        switcher.SwitchByIndex(-1);
        Assert.True(switcher.image.sprite == null && switcher.sp.sprite == null);
        // One wrong index is reported twice on this object with its two targets, so the message is
        // expected twice.
        Expect("索引值不正确: -1");
        Expect("索引值不正确: -1");
        switcher.SwitchByIndex(0);
        Assert.Equal("day", switcher.sp.sprite.name);
    }

    [Fact]
    public void Two_sprites_of_one_name_are_refused_until_that_is_mended()
    {
        var switcher = new GameObject("thing", typeof(SpriteRenderer)).AddComponent<SpriteRendererSwitcher>();
        switcher.spriteList.AddRange([Picture("day"), Picture("day")]);
        // The clash shows at the first switch, not when the list is filled. The failure must not
        // stick: once one "day" is removed, the same call works.
        Assert.Throws<ArgumentException>(() => switcher.SwitchByIndex(0));
        switcher.spriteList.RemoveAt(1);
        switcher.SwitchByIndex(0);
        Assert.Equal("day", switcher.image.sprite.name);
    }

    [Fact]
    public void A_wrong_material_changes_nothing()
    {
        var switcher = new GameObject("thing").AddComponent<MaterialSwitcher>();
        var gone = new GameObject("gone").AddComponent<MeshRenderer>();
        var there = new GameObject("there").AddComponent<MeshRenderer>();
        switcher.renderers.AddRange([gone, there]);
        switcher.materials.Add(new Material("Unlit") { name = "red" });
        // The destroyed renderer stays in the list ahead of the live one, so switching must pass
        // over it and still reach the other.
        DestroyNow(gone.gameObject);
        switcher.SwitchByName("red");
        // One material makes 0 the last index, so 1 is just past the end. This and the unknown
        // name must both leave "red" in place.
        switcher.SwitchByIndex(1);
        switcher.SwitchByName("blue");
        Assert.Equal("red", there.sharedMaterial.name);
        Expect("索引值不正确: 1");
        Expect("blue");
    }

    [Fact]
    public void Tags_of_a_template_are_given_once()
    {
        var thing = new GameObject("thing");
        // Kept inactive until the list is filled, so the tag component finds its entry when it
        // wakes. It removes itself after the work.
        thing.SetActive(false);
        thing.AddComponent<RiveraDazoTag>().mObjects.Add(new RiveraDazoTagObject { Object = thing, Tag = "Coin" });
        thing.SetActive(true);
        host.Step();
        Assert.Equal("Coin", thing.tag);
        Assert.Null(thing.GetComponent<RiveraDazoTag>());
    }
}
