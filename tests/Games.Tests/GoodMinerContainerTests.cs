/*
 * Checks the containers, the grid and the toggles of the claw miner through their public calls.
 * The constructor attaches a scene and hangs a template under a list object, which both container
 * tests then copy. xUnit makes a new instance for each test, so these two objects start fresh,
 * while the grid and toggle tests build their own.
 */
using Engine.Testing;
using GoodMiner;
using Quenmoor;

namespace Games.Tests;

/// <summary>The claw miner's lists of elements, its grid and its toggles.</summary>
public sealed class GoodMinerContainerTests : EngineTest
{
    readonly GameObject list = new("list");
    readonly GameObject template = new("Template");

    public GoodMinerContainerTests()
    {
        SceneController.Instance.AttachScene(typeof(UniformScene));
        template.transform.SetParent(list.transform);
        template.AddComponent<BaseMonoBehaviour>();
    }

    class Row : UINode
    {
        /// <summary>
        /// The name is set here alone, so a copy called "row" proves that Init ran on its node.
        /// </summary>
        public override void Init(object param) => gameObject.name = "row";
    }

    [Fact]
    public void Rows_come_back_as_the_same_objects_with_new_nodes()
    {
        var rows = new UIContainer { transform = list.transform };
        rows.Init(null);
        Assert.False(template.activeSelf);
        rows.CreatSizeTemplate<Row>(3);
        Assert.Equal((3, "row"), (rows.Count, rows.GetItemByIndex<Row>(2).gameObject.name));
        Row first = rows.GetItemByIndex<Row>(0), second = rows.GetItemByIndex<Row>(1);
        rows.Release(first);
        // Releasing first has moved second down to index 0, so this call releases second. The
        // object given back last is lent again first, which is why the next row gets it.
        rows.ReleaseByIndex(0);
        Assert.False(first.gameObject.activeInHierarchy);
        Row next = rows.AddOneTemplate<Row>();
        Assert.Same(second.gameObject, next.gameObject);
        Assert.NotSame(second, next);
        Assert.True(next.gameObject.activeInHierarchy);
        // Asking for none gives back the two rows left; with first, three objects wait under
        // HideRootObj.
        rows.CreatSizeTemplate<Row>(0);
        Assert.Equal((0, 3), (rows.Count, list.transform.Find("HideRootObj").childCount));
    }

    [Fact]
    public void Components_are_lent_out_and_given_back()
    {
        var items = list.AddComponent<UIContainerMono>();
        items.Init();
        var item = items.AddOneTemplate<BaseMonoBehaviour>();
        Assert.Same(list.transform, item.transform.parent);
        items.Clear();
        Assert.Same(item, items.AddOneTemplate<BaseMonoBehaviour>());
        Assert.Null(items.GetItemByIndex<UIMonoBehaviour>(0));
        Assert.Null(items.TransformRect);
    }

    /// <summary>
    /// Lines hold three things, 3 apart in x and 1 in y. Horizontally thing 2 lies at x = 2 * 3 = 6
    /// and thing 3 opens the next line at y = 1; vertically they lie at y = 2 and x = 3.
    /// </summary>
    [Theory]
    [InlineData(TransformGrid.Direction.Horizontal, "(6.0, 0.0, -0.1)", "(0.0, 1.0, -0.1)")]
    [InlineData(TransformGrid.Direction.Vertical, "(0.0, 2.0, -0.1)", "(3.0, 0.0, -0.1)")]
    public void A_grid_fills_line_after_line(TransformGrid.Direction direction, string third, string fourth)
    {
        var grid = new GameObject("grid").AddComponent<TransformGrid>();
        (grid.direction, grid.spacing, grid.lineNum) = (direction, new(3, 1), 3);
        GameObject[] things = Enumerable.Range(0, 5).Select(i => new GameObject("thing" + i)).ToArray();
        foreach (GameObject thing in things) grid.AddItem(thing);
        Assert.Equal((third, fourth), (things[2].transform.position.ToString(), things[3].transform.position.ToString()));
        // Index 7 lies past the five things and changes nothing. The next two removals leave
        // things 2, 3 and 4, so thing 4 moves up to the third place.
        grid.RemoveItemByIndex(7);
        grid.RemoveItemByIndex(1);
        grid.RemoveItemByRef(things[0]);
        host.Step();
        Assert.True(things[0] == null && things[1] == null);
        Assert.Equal(third, things[4].transform.position.ToString());
    }

    [Fact]
    public void A_bar_tells_which_toggle_is_touched()
    {
        var told = new List<string>();
        QuenmoorToggle Make(int i)
        {
            var made = new GameObject("toggle" + i);
            // Stays inactive until the fields are filled, so that code run on activation finds
            // them.
            made.SetActive(false);
            var toggle = made.AddComponent<QuenmoorToggle>();
            toggle.toggle = new GameObject("widget").AddComponent<Toggle>();
            toggle.normalRoot = new GameObject("off").transform;
            toggle.selectRoot = new GameObject("on").transform;
            made.SetActive(true);
            return toggle;
        }
        var bar = new GameObject("bar");
        bar.SetActive(false);
        var select = bar.AddComponent<QuenmoorSelectBar>();
        select.toggles = [Make(0), Make(1)];
        select.canSwitchOff = true;
        select.OnClickEvent += toggle => told.Add("touched " + toggle.Inf);
        bar.SetActive(true);
        // The bar is active by now, and a handler added this late does not reach its toggles.
        select.OnClickWhileIsOnEvent += _ => told.Add("too late");

        QuenmoorToggle second = select.toggles[1];
        second.OnPointerClick(null);
        Assert.True(second.GetCurSelect() && second.selectRoot.gameObject.activeSelf && !second.normalRoot.gameObject.activeSelf);
        second.OnPointerClick(null);
        Assert.False(second.GetCurSelect() || second.selectRoot.gameObject.activeSelf);
        // Without such a handler the touch above switched the lit toggle off; with one, the toggle
        // stays on and calls it. SetSelect lights the toggle without counting as a touch.
        second.OnClickWhileIsOnEvent += toggle => told.Add("again " + toggle.Inf);
        second.SetSelect(true);
        second.OnPointerClick(null);
        Assert.True(second.GetCurSelect());
        Assert.Equal(["touched 1", "again 1"], told);
    }
}
