using RuduvOdururoEnter;
using RuduvOdururoEnter.Constants;

namespace Games.Tests;

public class GunRoomTests : ClientTest
{
    static AppData data => AppData.Instance;
    static Turntable wheel => Turntable.Instance;

    void OpenWheel()
    {
        Open("ruduvodururo");
        data.completeGuids = [.. Enum.GetValues<GuideId>()];
        (data.curMaxTankLevel, data.tankIds) = (6, [1, 2, 3, 4, 5, 6]);
        Until("home", () => MainBotton.Instance != null && MainBotton.Instance.gameObject.activeInHierarchy, 1 / 60.0);
        host.Step(30);
        Press(MainBotton.Instance.iconList[3]);
        host.Step(30);
    }

    void Press(Component thing) => Tap(UIManager.Instance.camera_UI.WorldToScreenPoint(thing.transform.position), after: 5);

    /// <summary>Spins to this sector, and closes the news of the prize.</summary>
    void Spin(int sector)
    {
        wheel.pro = [.. Enumerable.Range(0, 12).Select(i => i == sector ? 1 : 0)];
        wheel.allNum = 1;
        Press(wheel.freeBtn.activeSelf ? wheel.freeBtn.transform : wheel.adBtn);
        host.Step(320);
        Assert.True(RewardTip.Instance.infoObj.activeInHierarchy);
        Assert.Equal(30 * sector, Maths.Repeat(-wheel.turnInfo.localEulerAngles.z, 360), 0.1f);
        Press(RewardTip.Instance.turntTipInfo.closeTipBtn.transform);
        host.Step(150);
    }

    [Fact]
    public void The_wheel_pays_what_lies_under_its_pointer()
    {
        OpenWheel();
        Assert.Equal((true, false), (wheel.freeBtn.activeSelf, wheel.adBtn.gameObject.activeSelf));
        Spin(0);
        Assert.Equal((50, 1, false), (data.diamonds, data.tableNum, wheel.freeBtn.activeSelf));
        Spin(10);
        Assert.Equal((150, 1), (data.diamonds, data.tableNum));
        Spin(1);
        Spin(9);
        Spin(5);
        Assert.Equal([4, 3, 2], new[] { wheel.num2, wheel.num3, wheel.num4 });
        Assert.Equal(3, data.airIds.Count(id => id == -1 || id is 2 or 3 or 4));
    }

    [Fact]
    public void Chests_open_at_their_counts_and_a_new_round_is_worth_twice_as_much()
    {
        OpenWheel();
        data.tableNum = 9;
        Spin(0);
        Assert.Equal(10, data.tableNum);
        Press(RewardTip.Instance.turntTipInfo.closeTipBtn.transform);
        host.Step(200);
        Assert.Equal(150, data.diamonds);

        (data.tableNum, int skin) = (20, data.tableLock[0]);
        Spin(0);
        Assert.Equal((1, skin, 0, 1), (data.isLock[skin], data.skinID, data.tableNum, data.Multiple));
        Assert.Equal("+200", wheel.diaReward.text);
    }
}
