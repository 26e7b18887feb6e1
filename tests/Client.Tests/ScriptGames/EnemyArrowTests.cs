/*
 * Checks three separate helpers: filling a parent with pooled children, arrows at the screen edge
 * for unseen enemies, and the ground check of a figure. Each test builds its own small scene and
 * steps a few frames where the components need them.
 */
using Engine.Testing;
using vusk.DozevuZer;

namespace Client.Tests.ScriptGames;

public class EnemyArrowTests : ScreenTest
{
    [Fact]
    public void Children_follow_a_list()
    {
        var parent = new GameObject("parent").transform;
        var template = new GameObject("item");
        template.transform.SetParent(parent);
        // Reports sibling index, item and list index: "1a0" is the child at place 1 showing item
        // a, the first of the list. Place 0 belongs to the template, which isn't counted as
        // active.
        string Show(params string[] items)
        {
            var seen = new List<string>();
            PoolTool.TransformChildLoop(parent, items.ToList(), (child, item, i) => seen.Add(child.siblingIndex + item + i));
            return string.Join(" ", seen) + " of " + parent.Cast<Transform>().Count(c => c.gameObject.activeSelf);
        }
        Assert.Equal("1a0 2b1 3c2 of 3", Show("a", "b", "c"));
        Assert.Equal("1d0 of 1", Show("d"));
        // A shorter list hides the surplus children and keeps them for reuse: the template and
        // three copies remain.
        Assert.Equal(4, parent.childCount);
        PoolTool.TransformChildLoop(null, 1, null);
        PoolTool.TransformChildLoop(new GameObject("empty").transform, 1, null);
        Expect("parent 参数为null了!");
        Expect("itemTemplet");

        new GameObject("inner").transform.SetParent(parent.GetChild(0));
        var names = new List<string>();
        PoolTool.EnumAllChild(parent, false, child => names.Add(child.name));
        // EnumAllChild visits the direct children before it goes deeper, so inner comes last.
        // EnumAllChild2 enters each child at once, so inner comes second, straight after its
        // parent.
        Assert.Equal(["item", "inner"], names.TakeLast(2));
        names.Clear();
        PoolTool.EnumAllChild2(parent, false, child => names.Add(child.name));
        Assert.Equal("inner", names[1]);
    }

    /// <summary>
    /// Places an enemy around the origin, with the angle measured from the x axis towards z, and
    /// sets its visibility by hand instead of leaving it to a camera.
    /// </summary>
    GameObject AddEnemy(float degrees, bool visible)
    {
        var enemy = new GameObject("enemy") { tag = "Enemy" };
        enemy.transform.position = 5 * new Vector3(MathF.Cos(degrees * MathF.PI / 180), 0.3f, MathF.Sin(degrees * MathF.PI / 180));
        var seen = enemy.AddComponent<VisibleOrInvisible>();
        seen.isVisible = visible;
        enemy.AddComponent<EnemyData>().mVisibleOrInvisible = seen;
        return enemy;
    }

    [Fact]
    public void Near_enemies_share_an_arrow_at_the_edge()
    {
        new GameObject("player").tag = "Player";
        Rectangle area = Add<Rectangle>("area", canvas, width: 1000, height: 1800), arrows = Add<Rectangle>("arrows", area), arrow = Add<Rectangle>("arrow", arrows);
        var holder = new GameObject("view");
        holder.SetActive(false);
        var view = holder.AddComponent<RemainEnemyArrowView>();
        (view.tipContent, view.arrowParent, view.arrowTmp) = (area, arrows, arrow);
        view.myCamera = new GameObject("camera").AddComponent<Camera>();
        view.myCamera.transform.eulerAngles = new Vector3(30, 0, 0);
        holder.SetActive(true);
        // The first two are 4 degrees apart and share one arrow at their middle, 96.5. The third
        // gets its own and the visible one gets none, so two arrows join the template.
        AddEnemy(94.5f, false);
        AddEnemy(98.5f, false);
        AddEnemy(0, false);
        AddEnemy(-45, true);
        host.Step(10);
        Assert.False(area.gameObject.activeSelf);

        view.isStartShowArrow = true;
        host.Step(5);
        Assert.Equal(3, arrows.childCount);
        var (shared, right) = ((Rectangle)arrows.GetChild(1), (Rectangle)arrows.GetChild(2));
        Assert.Equal(350, shared.localEulerAngles.z, 2);
        Assert.Equal(96.5f, MathF.Atan2(shared.anchoredPosition.y, shared.anchoredPosition.x) * 180 / MathF.PI, 2);
        // Arrows stand at 0.88 of the half size: 900 gives 792 at the top and 500 gives 440 at the
        // right.
        Assert.Equal(792, shared.anchoredPosition.y, 1);
        Assert.Equal(440, right.anchoredPosition.x, 1);
    }

    [Fact]
    public void The_ground_may_be_lost_for_a_moment()
    {
        var ground = new GameObject("ground", typeof(BoxCollider)) { layer = LayerMask.NameToLayer("L14") };
        CheckOnGround Stand(bool isEnemy)
        {
            var feet = new GameObject("feet").AddComponent<CheckOnGround>();
            feet.isEmeny = isEnemy;
            return feet;
        }
        CheckOnGround player = Stand(false), enemy = Stand(true);
        host.Step(2);
        // An enemy that tracks the player reports no ground even while it stands on some.
        enemy.trackingPlayer = true;
        host.Step(5);
        Assert.True(player.isOnGround);
        Assert.False(enemy.isOnGround);
        ground.SetActive(false);
        // Two steps without ground are forgiven; the third reports the loss.
        host.Step(2);
        Assert.True(player.isOnGround);
        host.Step();
        Assert.False(player.isOnGround);
    }
}
