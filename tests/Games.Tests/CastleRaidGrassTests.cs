/*
 * Checks the grass that is cut open and the pool that lends out copies, with objects built by hand
 * in place of a level. Field puts together a grass object, CaculatePolygons and GetCircleAllPixels
 * cut into it, and the tests look at the outcome through rays, edge colliders and the mask
 * picture. The pool is reached through a shared instance, so its test counts from the children
 * already there. The last test lets plants, a gear and a figure run for some frames and reads
 * their places.
 */
using CastleRaid;
using Engine.Testing;

namespace Games.Tests;

/// <summary>The field of grass and the pool of the digging army, without a level around them.</summary>
public class CastleRaidGrassTests : EngineTest
{
    static GrassEntity Field(float width, float height)
    {
        var holder = new GameObject("grass");
        // Kept inactive until size, children, material and prefab are set, because the component
        // starts up on activation and would otherwise find them missing.
        holder.SetActive(false);
        var grass = holder.AddComponent<GrassEntity>();
        Transform Child(string name)
        {
            var child = new GameObject(name);
            child.transform.SetParent(holder.transform);
            return child.transform;
        }
        grass.Size = new Vector2(width, height);
        (grass.BigGrass, grass.ColliderRoot, grass.BrushRoot) = (Child("picture"), Child("outline"), Child("brush"));
        grass.BigGrass.gameObject.AddComponent<SpriteRenderer>().sharedMaterial = new Material("Sprite");
        grass.GrassPrefab = new GameObject("tuft");
        holder.SetActive(true);
        return grass;
    }

    static Picture MaskOf(GrassEntity grass) => (Picture)grass.BigGrass.GetComponent<SpriteRenderer>().material.GetTexture("_Mask");

    /// <summary>From above, down the middle.</summary>
    static bool IsOpen(float x) => !Physics2D.Raycast(new Vector2(x, 500), Vector2.down, 1000);

    [Fact]
    public void A_channel_opens_once_it_leads_through_and_nothing_holds_where_nothing_grows()
    {
        GrassEntity grass = Field(400, 300);
        // The field reaches from 150 down to -150. Before each of these six cuts the middle must
        // still be closed, so a channel that ends inside the grass does not count as open.
        for (int y = 150; y > -150; y -= 50)
        {
            Assert.False(IsOpen(0));
            grass.CaculatePolygons(new Vector2(0, y), 80);
        }
        grass.CaculatePolygons(new Vector2(0, -150), 80);
        Assert.True(IsOpen(0));
        Assert.False(IsOpen(150));
        // The channel splits the grass into a left and a right part, each with its own outline.
        Assert.Equal(2, grass.ColliderRoot.GetComponentsInChildren<EdgeCollider2D>().Length);
        Assert.True(grass.ColliderRoot.childCount > 5, "tufts grow along the edge");

        // The farthest corner is 250 from the centre, so this cut takes all the grass, and the
        // colliders are switched off with it.
        grass.CaculatePolygons(Vector2.zero, 900);
        Assert.False(grass.ColliderRoot.gameObject.activeSelf);
        Assert.True(IsOpen(150));
    }

    [Fact]
    public void A_circle_at_the_border_of_the_mask_is_cut_off_there()
    {
        GrassEntity grass = Field(100, 60);
        Picture mask = MaskOf(grass);
        Assert.Equal(0, mask.GetPixel(0, 0).a);
        // The centre lies on the right border, at pixel (100, 30) of the mask. With radius 10
        // pixel 91 is cut and 89 is not, and (0, 30) shows that nothing wraps round to the other
        // side.
        grass.GetCircleAllPixels(10, new Vector2(50, 0));
        Assert.Equal([1, 1, 0, 0], new[] { (99, 30), (91, 30), (89, 30), (0, 30) }.Select(p => mask.GetPixel(p.Item1, p.Item2).a));
        // Half a circle of radius 10 has about 157 pixels; a whole one would have 314.
        Assert.InRange(mask.GetPixels().Count(p => p.a > 0), 130, 170);
    }

    [Theory]
    [InlineData(80, 43)]
    [InlineData(50, 27)]
    public void Smaller_circles_have_fewer_corners(int radius, int corners) => Assert.Equal(corners, GrassEntity.GetVectorsByCenter(Vector2.zero, radius).Count);

    [Fact]
    public void The_pool_lends_each_copy_once_and_outlives_its_templates()
    {
        GrassObjectPool pool = GrassObjectPool.Me;
        var template = new GameObject("blot", typeof(GrassRecycleObj));
        template.GetComponent<GrassRecycleObj>().DelayRecycleTime = 1;
        // The shared pool may already hold copies, so the later count is relative to this.
        int before = pool.transform.childCount;
        pool.InitPrefabPool(template, 2);
        template.SetActive(false);
        // Their time runs out before anybody borrows them.
        host.StepSeconds(2);
        GameObject first = pool.GetObj("blot"), second = pool.GetObj("blot"), third = pool.GetObj("blot");
        Assert.Equal(3, new[] { first, second, third }.Distinct().Count());
        // Two copies were made in advance. The third request finds none free, and the pool grows
        // by InitSpawnCount + 1.
        Assert.Equal(before + 2 + pool.InitSpawnCount + 1, pool.transform.childCount);

        // Taken out of the pool, the copy must come back under it by itself once its delay of 1
        // second is over.
        first.transform.SetParent(null);
        host.StepSeconds(1.5f);
        Assert.Equal(pool.transform, first.transform.parent);

        // The level ends with all that belongs to it.
        foreach (Transform copy in pool.transform.Cast<Transform>().ToArray()) DestroyNow(copy.gameObject);
        DestroyNow(template);
        // A known name whose template is gone and a name that was never registered both give null,
        // but with different messages.
        Assert.Null(pool.GetObj("blot"));
        Expect("resources not exist: blot");
        Assert.Null(pool.GetObj("blob"));
        Expect("prefab not cache: blob");
        // The name of a destroyed template can be registered again and lends copies as before.
        pool.InitPrefabPool(new GameObject("blot"), 1);
        Assert.True(pool.GetObj("blot") != null);
    }

    [Fact]
    public void Pieces_size_and_move_themselves()
    {
        // Renderer and collider are added before the piece itself, so they are there when it
        // starts.
        T Piece<T>(string name) where T : Component => new GameObject(name, typeof(SpriteRenderer), typeof(EdgeCollider2D)).AddComponent<T>();
        var (bush, other, gear, figure) = (Piece<DrawThenArmyPlant>("bush"), Piece<DrawThenArmyPlant>("other"), Piece<DTAGear>("gear"), Piece<DrawThenArmyDogface>("figure"));
        foreach (DrawThenArmyPlant plant in new[] { bush, other })
        {
            plant.spriteRender = plant.GetComponent<SpriteRenderer>();
            // Both sprites are called bush, so the path art/bush.png fits the first plant and
            // art/other.png does not fit the second.
            plant.spriteRender.sprite = new Sprite(Picture.white, new Rect(0, 0, 1, 1), Vector2.zero) { name = "bush" };
            (plant.spritePath, plant.size, plant.pos) = ("art/" + plant.name + ".png", new Vector2(40, 20), new Vector2(100, 5));
        }
        var wheel = new GameObject("wheel").AddComponent<PingPangMoveEffect>();
        wheel.speed = 100;
        (gear.Gear, gear.slot, gear.Size) = (wheel.gameObject, gear.GetComponent<SpriteRenderer>(), new Vector2(10, 60));
        figure.rigidbody2D = figure.gameObject.AddComponent<Body2D>();
        figure.SetGravityScale(0);

        var heights = new List<float>();
        for (int i = 0; i < 120; i++)
        {
            host.Step();
            heights.Add(wheel.transform.localPosition.y);
        }
        // The plant that fits moves to its pos plus half its width, 100 + 20 = 120, while the
        // other stays at the origin.
        Assert.Equal((new Vector3(120, 5, 0), Vector3.zero), (bush.transform.position, other.transform.position));
        // The edge runs round half the size, 20 by 10, and repeats its first point to close the
        // outline.
        Assert.Equal([new(-20, 10), new(20, 10), new(20, -10), new(-20, -10), new(-20, 10)], bush.GetComponent<EdgeCollider2D>().points);
        // The wheel swings over the gear's height of 60, from -30 to 30; the tolerance of 2 allows
        // for turns that fall between frames.
        Assert.Equal((-30, 30), (heights.Min(), heights.Max()), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 2 && MathF.Abs(a.Item2 - b.Item2) < 2);
        // Without gravity the height stays exactly 0, so the way along x is the figure's own.
        Assert.True(figure.transform.position.x > 0.5f && figure.transform.position.y == 0);

        gear.Size = Vector2.zero;
        // A gear without size gives its wheel no way to go, and Refresh stops it.
        gear.Refresh();
        Assert.Equal(0, wheel.speed);
    }
}
