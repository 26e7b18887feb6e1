/*
 * Checks a scrolling list that spreads its items over several lines, and a follower that copies
 * the movement of its target. The list reports through itemRenderer, which the test records to see
 * what is shown and hidden, while the follower is moved by a frame.
 */
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

namespace YebCore.Tests.Behaviour;

public class BehaviourTests : EngineTest
{
    [Fact]
    public void A_list_shares_its_items_between_its_lines()
    {
        var shown = new List<int>();
        var list = new GameObject("list").AddComponent<ScrollBehaviour>();
        list.lines = [Vector3.zero, Vector3.up];
        // A hidden item is recorded as -9, whatever its index, so the lists below show when
        // something was hidden but not which.
        list.itemRenderer = (index, item, isShow) => shown.Add(isShow ? index : -9);
        list.numItems = 5;
        Assert.Equal([0, 1, 2, 3, 4], shown);
        Assert.True((list.GetItemTrans(4).localPosition - new Vector3(0.15f, 1, 0)).magnitude < 0.001f);

        // Nothing to scroll while all is seen.
        list.SetScrollPer(10);
        Assert.Equal(0, list.transform.localPosition.x);
        // A shorter visible distance leaves something to scroll, yet a value of 10 moves the list
        // by only 0.1.
        list.visibleDis = 0.1f;
        shown.Clear();
        list.numItems = 3;
        list.SetScrollPer(10);
        Assert.Equal([0, 1, -9, 2, -9], shown);
        Assert.Equal(-0.1f, list.transform.localPosition.x, 4);
        Assert.False(list.transform.GetChild(2).gameObject.activeSelf);
    }

    [Fact]
    public void A_follower_keeps_its_distance_and_its_angles()
    {
        Transform target = new GameObject("target").transform;
        var follower = new GameObject("follower").AddComponent<FollowBehaviour>();
        // The follower stands one unit above the target when following begins. With the target at
        // (1, 0, 0) it must end at (1, 1, 0), turned by the same 90 degrees.
        follower.transform.position = Vector3.up;
        follower.SetFollowTrans(target);
        follower.SetIsFollow(true);
        target.SetPose(Vector3.right, Rotation.Euler(0, 90, 0));
        host.Step();
        Assert.Equal(new Vector3(1, 1, 0), follower.transform.position);
        Assert.Equal(90, follower.transform.eulerAngles.y, 3);
    }
}
