/*
 * Checks the helpers that search and change transforms and those that clean texts. The constructor
 * builds a tree with two objects named coin, one directly below top with a sphere collider and one
 * deep in the left branch with a box collider, so the result of a search shows which way it went.
 */
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

namespace YebCore.Tests.Extension;

public class ExtensionTests : EngineTest
{
    readonly Transform top;

    /// <summary>top: left (deep (coin)), coin</summary>
    public ExtensionTests()
    {
        Transform Below(Transform parent, string name)
        {
            var made = new GameObject(name).transform;
            made.SetParent(parent);
            return made;
        }
        top = new GameObject("top") { tag = "Player" }.transform;
        Transform left = Below(top, "left"), deep = Below(left, "deep");
        Below(deep, "coin").gameObject.AddComponent<BoxCollider>();
        Below(top, "coin").gameObject.AddComponent<SphereCollider>();
    }

    [Fact]
    public void Searches_go_by_nearness_or_by_branch()
    {
        // Going level by level meets the coin directly below top first, while going branch by
        // branch enters left first and finds the deeper one.
        Assert.Same(top.Find("coin"), top.FindComponent_BFS<Transform>("coin"));
        Assert.Same(top.Find("left/deep/coin"), top.FindComponent_DFS<Transform>("coin"));
        Assert.Null(top.FindComponent_BFS<Transform>("gem"));
        Expect("cann't find child transform gem in top");
        // The search settles on the nearest coin, which has only a sphere collider, and does not
        // go on to the deeper one that has the box.
        Assert.Null(top.FindComponent_BFS<BoxCollider>("coin"));
        Expect("Component is null, type = BoxCollider");
        Assert.Null(top.FindComponent<Transform>("left/gem", true));
        Expect("Transform is null, name = left/gem");
        Assert.Same(top, top.FindChild_ByTag("Player"));
        // An answer of -1 means keep looking. At deep the visitor returns 4 plus the 5 passed
        // along, which is 9.
        Assert.Equal(9, top.BFSVisit((t, plus) => t.name == "deep" ? 4 + plus : -1, 5, -1));

        var paths = new List<string>();
        top.GetAllChildrenPath(paths, "");
        Assert.Equal(["left", "left/deep", "left/deep/coin", "coin"], paths);
        // Here children come before their parent, with top last, unlike the paths above, where a
        // parent comes first.
        Assert.Equal(["coin", "deep", "left", "coin", "top"], top.FindComponentsInChildren<Transform>(true, false).Select(t => t.name));

        // Deep is now a grandchild under an inactive parent, so it is found only when both flags
        // are true.
        top.Find("left").SetActive(false);
        Assert.Null(top.GetChildByName("deep", true, false));
        Assert.Null(top.GetChildByName("deep", false, true));
        Assert.NotNull(top.GetChildByName("deep", true, true));
    }

    [Fact]
    public void A_missing_parent_leaves_the_object_where_it_is()
    {
        Transform coin = top.Find("coin");
        // With only a parent to set, null is ignored. The longer overload below accepts null and
        // moves the object to the root.
        coin.SetParentAndTrans(null);
        Assert.Same(top, coin.parent);
        coin.SetParentAndTrans(Vector3.one, new Vector3(0, 90, 0), Vector3.one * 2, null);
        Assert.Null(coin.parent);
        coin.SetLocalPosY(5);
        // This multiplies the scale, 2 times 2 giving 4, whereas SetLocalPosY and SetLocalRotY
        // replace one value and leave the other axes alone.
        coin.ZomeLocalScaleZ(2);
        coin.SetLocalRotY(45);
        Assert.Equal((new Vector3(1, 5, 1), new Vector3(2, 2, 4)), (coin.position, coin.localScale));
        Assert.Equal(45, coin.eulerAngles.y, 3);
        top.SetLayerRecursively(7);
        Assert.Equal(7, top.Find("left/deep/coin").GetLayer());
    }

    [Fact]
    public void Texts_are_cleaned()
    {
        // A slash at the end is skipped, a backslash separates too, and a lone slash leaves an
        // empty name.
        Assert.Equal(("Sword", "c", "b", ""), ("Sword (Clone)".GetNameNoBrackets(), "a/b/c/".GetLastPartNameOfPath(), @"a\b".GetLastPartNameOfPath(), "/".GetLastPartNameOfPath()));
        // A text that is not wholly a number gives 0: "12a" does not become 12.
        Assert.Equal(("abC", 0, 12, 0f, 2.5f), ("a1b C!".GetEnglishName(), "12a".ToInt32(), "12".ToInt32(), "".ToFloat(), "2.5".ToFloat()));
    }
}
