/*
 * Plays the gun board of a merging game by finger and checks the saved data behind it: merging,
 * moving, selling, gifts, offline pay, crates and the lessons. Home opens the game with a chosen
 * board, and the drags and taps go to screen points that At works out from the objects. In airIds
 * a positive number is a gun's level, -2 an empty place and -1 a box still closed. Boxes and data
 * must agree after a move, which Carry checks each time.
 */
using RuduvOdururoEnter;
using RuduvOdururoEnter.Constants;

namespace Games.Tests;

public class GunBoardTests : ClientTest
{
    const double Frame = 1 / 60.0;

    static AppData data => AppData.Instance;
    static List<Box> boxes => AirportManager.Instance.layoutBox.boxes;

    /// <summary>Home, with these guns on the board; the lessons are over.</summary>
    void Home(params int[] guns)
    {
        Open("ruduvodururo");
        // With the lessons marked as done, none of them gets in the way of a drag. The list is
        // filled with -2 up to 12 places, so more than 12 guns would throw.
        data.completeGuids = [.. Enum.GetValues<GuideId>()];
        (data.airIds, data.curMaxTankLevel, data.tankIds) = ([.. guns, .. Enumerable.Repeat(-2, 12 - guns.Length)], 5, [1, 2, 3, 4, 5]);
        Until("the board", () => AirportManager.Instance != null && boxes.Count == 12, Frame);
        host.Step(30);
    }

    static Vector2 At(Component thing) => UIManager.Instance.camera_UI.WorldToScreenPoint(thing.transform.position);

    void Carry(int from, Component to)
    {
        Drag(At(boxes[from]), At(to), frames: 10, held: 2, after: 60);
        // What the boxes show must match what would be saved.
        Assert.Equal(boxes.Select(b => b.GetId()), data.airIds);
    }

    [Fact]
    public void Equal_guns_become_a_better_one_and_others_change_places()
    {
        Home(2, 2, 1);
        Carry(0, boxes[1]);
        Assert.Equal([-2, 3, 1], data.airIds[..3]);
        Assert.Equal(2, data.curLevelExp);
        // Levels 1 and 3 differ, so the guns change places. The next move goes to an empty place
        // and leaves -2 behind.
        Carry(2, boxes[1]);
        Assert.Equal([-2, 1, 3, -2], data.airIds[..4]);
        Carry(1, boxes[7]);
        Assert.Equal([-2, -2, 3, -2, -2, -2, -2, 1], data.airIds[..8]);
        Carry(2, GameObject.Find("AirportMain").transform);
        // Dropped on AirportMain, the gun becomes the current one but also keeps its place, so it
        // can still be thrown away below.
        Assert.Equal((3, 3), (data.curTank, data.airIds[2]));
        Carry(2, GameObject.Find("DelArea").transform);
        Assert.Equal([-2, -2, -2], data.airIds[..3]);
        Assert.False(MergeDlg._instance.gameObject.activeSelf);
    }

    /// <summary>While the two fly together, and while the new one pops up.</summary>
    [Theory, InlineData(3), InlineData(20)]
    public void Who_leaves_during_a_merge_keeps_the_better_gun(int frames)
    {
        Home(2, 2);
        Drag(At(boxes[0]), At(boxes[1]), frames: 10, held: 2, after: frames);
        Leave();
        // The merged gun must already be in the data when the animation is cut short.
        Assert.Equal([-2, 3], data.airIds[..2]);
    }

    [Fact]
    public void An_absence_is_paid_once_even_if_the_player_begins_anew()
    {
        Home(5);
        Leave();
        // Setting the time of leaving back makes the absence longer without waiting.
        data.outTime -= 3600;
        Home(5);
        Assert.True(IsOffered());
        UIManager.Instance.HideDlg<OfflineDlg>(false);
        RuduvOdururoEnter.RuduvOdururoEnter.Instance.Reset();
        Until("the board", () => AirportManager.Instance != null && boxes.Count == 12, Frame);
        host.Step(30);
        // The offer was hidden and the game begun anew, but the same absence must not be offered
        // twice.
        Assert.False(IsOffered());

        static bool IsOffered() => UIManager.Instance.GetDlg<OfflineDlg>(0, false).gameObject.activeInHierarchy;
    }

    [Fact]
    public void A_gift_opens_at_a_touch_or_by_itself_and_guns_earn()
    {
        Home(1);
        AirportManager.Instance.BuyPlaneGiftBox(4);
        data.curTank = 3;
        host.Step(40);
        // The unopened gift is found by its -1, as its place isn't known beforehand.
        int first = data.airIds.IndexOf(-1);
        Tap(At(boxes[first]), after: 3);
        Assert.Equal(4, data.airIds[first]);
        AirportManager.Instance.BuyPlaneGiftBox(3);
        // Nobody touches the second gift, so the 380 frames have to open it.
        host.Step(380);
        Assert.Equal([1, 3, 4], data.airIds.Where(id => id != -2).Order());
        Assert.All(boxes, box => Assert.InRange(box.airPort.transform.childCount, 0, 1));
        Assert.True(data.coinCount >= 3 + 24, "only " + data.coinCount + " coins");
    }

    [Fact]
    public void Whoever_wins_a_road_finds_crates_at_home()
    {
        Home(1);
        RuduvOdururoEnter.RuduvOdururoEnter.Instance.Finish();
        Home(1);
        host.Step(100);
        // Home has overwritten the board with a single gun, so the four closed crates came after
        // the win, and none is left waiting in airdropCount.
        Assert.Equal((4, 0), (data.airIds.Count(id => id == -1), data.airdropCount));
    }

    [Fact]
    public void The_first_lessons_lead_to_the_road()
    {
        // Opened without Home, so the lessons are still to come and the data is as the game sets
        // it.
        Open("ruduvodururo");
        Until("home", () => MainLayer._instance != null && MainLayer._instance.gameObject.activeInHierarchy, Frame);
        Component buy = GameObject.Find("BuyBtn").transform, start = GameObject.Find("StartBtn").transform;
        host.Step(60);
        Tap(At(start), after: 30);
        // A touch on the start button is refused while the lesson asks for something else, so no
        // further step is completed.
        Assert.Equal([GuideId.None], data.completeGuids);
        Tap(At(buy), after: 70);
        Assert.Equal([1, 1], data.airIds[..2]);
        Drag(At(boxes[0]), At(boxes[1]), frames: 10, held: 2, after: 300);
        Assert.Equal((2, 2), (data.curMaxTankLevel, data.curTank));
        Tap(At(RuduvOdururoEnter.Attribute.Instance.closeBtn), after: 200);
        Assert.Equal(2, data.diamonds);
        Tap(At(start), after: 60);
        Assert.Equal([GuideId.None, GuideId.BuyTankBtn, GuideId.SynthesisTank, GuideId.StartBtn], data.completeGuids);
        Until("the road", () => Player._instance.gameStart, Frame);
    }

    [Theory]
    [InlineData(1, 1, 1), InlineData(12, 4, 3), InlineData(13, 5, 3), InlineData(20, 7, 3)]
    public void The_board_has_three_rows_at_most(int places, int columns, int rows)
    {
        Home();
        while (boxes.Count < places) AirportManager.Instance.GetAirport(boxes.Count);
        // The board has 12 places from the start, so for fewer the rest are switched off and don't
        // count in the layout.
        for (int i = 0; i < boxes.Count; i++) boxes[i].gameObject.SetActive(i < places);
        LayoutBox board = AirportManager.Instance.layoutBox;
        board.RefreshLayout();
        // Beyond three full rows the board grows in width: 13 places need 5 columns, as 13 / 3 is
        // rounded up, and 20 need 7.
        Assert.Equal((columns, rows), (board.maxCol, board.maxRow));
        // The last row lies in the middle, too.
        Vector3 first = boxes[columns * (rows - 1)].transform.localPosition, last = boxes[places - 1].transform.localPosition;
        // Opposite x values add up to zero when the last row is centred. With 13 places and 5
        // columns it holds the boxes 10 to 12.
        Assert.Equal((0f, -board.h * (rows - 1)), (first.x + last.x, last.y));
    }
}
