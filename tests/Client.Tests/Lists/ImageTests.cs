/*
 * Checks the special images of the UI and the helpers around them. The drawing tests add a
 * component to the canvas, set its fields and let host.Step run a frame, after which drawnMesh
 * holds the result to compare. Others send clicks or ask for hits on irregular shapes. The last
 * two need no mesh: they check tables that find sprites and prefabs by name, and components that
 * exchange the sprite of an Image.
 */
using Engine.Testing;
using Ostrel.Script;
using Ostrel.UI;

namespace Client.Tests.Lists;

public class ImageTests : ScreenTest
{
    static Sprite MakeSprite(string name = "") => new(new Picture(100, 50), new Rect(0, 0, 100, 50), Vector2.zero) { name = name };

    /// <summary>
    /// A closed circle of 100 triangles needs the centre and 100 rim points, as the last triangle
    /// ends at the first point. An open arc needs one rim point more than it has triangles: half is
    /// 1 + 51 = 52, and nothing is 1 + 1 = 2.
    /// </summary>
    [Theory]
    [InlineData(CircleImage.RenderType.Simple, 0, 101, 100)]
    [InlineData(CircleImage.RenderType.Filled, 1, 101, 100)]
    [InlineData(CircleImage.RenderType.Filled, 0.5f, 52, 50)]
    [InlineData(CircleImage.RenderType.Filled, 0, 2, 0)]
    public void CirclesFill(CircleImage.RenderType type, float amount, int vertices, int triangles)
    {
        CircleImage circle = Add<CircleImage>("Circle", canvas, 0, 0, 200, 100);
        (circle.m_RenderType, circle.m_FillAmount, circle.m_Origin360, circle.m_Clockwise) = (type, amount, CircleImage.Origin360.Top, true);
        host.Step();
        Assert.Equal((vertices, triangles), (circle.drawnMesh.vertexCount, circle.drawnMesh.triangles.Length / 3));
        // Only half a circle has the points checked below. Clockwise from the top it takes 50
        // steps, so point 25 is a quarter turn on, at the far right.
        if (amount != 0.5f) return;
        // The right half, and taller than the rectangle.
        Assert.InRange((circle.vertexCache[25] - new Vector3(100, 0, 0)).magnitude, 0, 0.01f);
        // The point (20, 90) lies outside the rectangle, which reaches only 50 up, but about 92
        // from the centre and so within the radius of 100. The point at -20 falls in the empty
        // left half.
        Assert.Equal([true, true, false], new[] { new Vector2(70, 3), new Vector2(20, 90), new Vector2(-20, 3) }.Select(p => circle.IsRaycastLocationValid(new Vector2(540, 960) + p, null)));
    }

    [Fact]
    public void APolygonTakesThePointer()
    {
        int clicks = 0;
        IrregularImage image = Add<IrregularImage>("Star", canvas, 200, 100, 200, 200);
        // A triangle over the lower left half of the image. Seen from the image's middle at (200,
        // 100), the first click is at (-50, -50) and hits, the second at (50, 50) and misses.
        image.gameObject.AddComponent<PolygonCollider2D>().points = [new(-100, -100), new(100, -100), new(-100, 100)];
        image.gameObject.AddComponent<Button>().onClick.AddListener(() => clicks++);
        host.Step(2);
        Click(150, 50);
        Click(250, 150);
        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// Each pair is a place across the 200 wide image and the texture's u there. Offset 0 with
    /// range 0.2 runs from 0.9 to 1.1, so the strip is cut where u reaches 1 and goes on at 0. With
    /// offset 0.25 and range 1 it starts at 0.75 and meets the seam after a quarter of the width,
    /// at -50.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.2f, "-100 0.4, 100 0.6")]
    [InlineData(0, 0.2f, "-100 0.9, 0 1, 0 0, 100 0.1")]
    [InlineData(0.25f, 1, "-100 0.75, -50 1, -50 0, 100 0.75")]
    public void ACompassGoesRound(float offset, float range, string expected)
    {
        CompassImage compass = Add<CompassImage>("Compass", canvas, 0, 0, 200, 40);
        (compass.sprite, compass.offset, compass.range) = (MakeSprite(), offset, range);
        host.Step();
        Vector3[] points = compass.drawnMesh.vertices;
        // Vertices come in pairs that share their x, so the first of each pair is enough.
        Assert.Equal(expected, string.Join(", ", Enumerable.Range(0, points.Length / 2).Select(i => MathF.Round(points[2 * i].x) + " " + compass.drawnMesh.uv[2 * i].x)));
    }

    [Fact]
    public void ARadarShowsItsValuesClockwise()
    {
        Radar radar = Add<Radar>("Radar", canvas, 0, 0, 300, 300);
        radar.EasyRadar([1, 2, 3, 4]);
        // Four values are refused with an error.
        Expect("not less than 5 value!!!||");
        radar.EasyRadar([100, 80, 60, 40, 20]);
        host.Step();
        Vector3[] first = radar.drawnMesh.vertices;
        Assert.Equal(new Vector3(0, 100, -1), first[1]);
        // Adding forward takes away the z of -1, so the angle is measured in the plane. Five
        // values stand 360 / 5 = 72 degrees apart.
        Assert.InRange(Vector3.Angle(first[1] + Vector3.forward, first[2] + Vector3.forward), 71.9f, 72.1f);
        Assert.True(first[2].x > 0);
        // Drawing again without new values must give the same points and not add to the old ones.
        radar.SetVerticesDirty();
        host.Step();
        Assert.Equal(first, radar.drawnMesh.vertices);
    }

    [Fact]
    public void ColoursRunDownAndGreyGoesOnAndOff()
    {
        Label label = Add<Label>("Text", canvas, 0, 0, 200, 100);
        label.text = "a";
        (label.gameObject.AddComponent<Ostrel.UI.Gradient>().TopColor, label.gameObject.AddComponent<TextPointMove>().spacing) = (Color.red, 4);
        Image image = Add<Image>("Picture", canvas);
        var gray = image.gameObject.AddComponent<ImageGray>();
        (gray.grayMaterial, gray.normalMaterial) = (new Material("Interface"), new Material("Interface"));
        host.Step();
        // One letter is one quad, its upper two corners first. They take TopColor, the lower two
        // come out black.
        Assert.Equal([Color.red, Color.red, Color.black, Color.black], label.drawnMesh.colors.Select(c => (Color)c));
        gray.SetEnable(true);
        Assert.Same(gray.grayMaterial, image.material);
        image.gameObject.AddComponent<Canvas>();
        // Once the picture's object has a Canvas of its own, the call answers false.
        Assert.False(gray.SetSpriteGrayEnable(true));
    }

    [Fact]
    public void TablesKeepOneOfEachName()
    {
        var sprites = new SpriteAssets { name = "icons" };
        sprites.AddSpriteList([MakeSprite("A"), null, MakeSprite("B"), MakeSprite("A")]);
        // Fetched before OnEnable, which drops the null and the first A and so shifts the places.
        Sprite last = sprites.GetSpriteByIndex(3);
        sprites.OnEnable();
        Expect("[icons]SpriteAsset中已存在名叫[A]的Sprite！");
        Assert.Same(last, sprites.GetSpriteByName("A"));
        Assert.Null(sprites.GetSpriteByName(null));
        Assert.Equal(["B", "A"], sprites.m_SpriteList.Select(s => s.name));

        var prefabs = new PrefabAssets { name = "parts" };
        prefabs.AddPrefabList([new GameObject("A"), null, new GameObject("A")]);
        prefabs.OnEnable();
        Expect("[parts]PrefabAssets中有Prefab为空！");
        Expect("[parts]PrefabAssets中已存在名叫[A]的Prefab！");
        // Here the first of two equal names wins, unlike with sprites, and the list keeps all
        // three entries, the null included.
        Assert.Same(prefabs.GetPrefabByIndex(0), prefabs.GetPrefabByName("A"));
        Assert.Equal(3, prefabs.GetPrefabCount());
    }

    [Fact]
    public void SpritesAreSwitchedAndStepped()
    {
        Sprite[] four = [.. "abcd".Select(c => MakeSprite(c.ToString()))];
        Image image = Add<Image>("Picture", canvas);
        var ring = image.gameObject.AddComponent<SpriteChange>();
        (ring.spriteList, ring.offset) = (four, 1);
        host.Step();
        string shown = image.sprite.name;
        // Starting from offset 1 the place wraps round four sprites: 1 + 2 = 3 is d, 3 + 2 = 5
        // becomes 1 and b, 1 - 3 = -2 becomes 2 and c.
        foreach (int step in new[] { 2, 2, -3 })
        {
            ring.Change(step);
            shown += image.sprite.name;
        }
        Assert.Equal("bdbc", shown);

        var switcher = image.gameObject.AddComponent<SpriteSwitcher>();
        switcher.SpriteList = [.. four];
        switcher.Switch(2);
        // There is no sprite 4, so UseIndex stays 2. Switching by name changes the picture but not
        // UseIndex.
        switcher.Switch(4);
        switcher.SwitchSpriteByName("d");
        Assert.Equal((2, "d"), (switcher.UseIndex, image.sprite.name));
    }
}
