/*
 * Plays the chase games through the client, by touches or by setting up a position, and checks
 * moves, signs, guides and endings. Some games keep their pieces in ChessManager, the others in
 * DuZhuTa.GameManager; the helpers tell them apart by whether ChessManager.Instance is null. Begin
 * opens a level, Move sends one police and lets the thief answer, and IsWon repeats that with the
 * choices of PursuitPlayer until the game ends. Leave must come before the next game is begun in
 * the same test. Tests that need a rare position set NowPoint, isEnpty or isPlayerMove by hand.
 */
using RiveraDazo.Kits.Pursuit;
using vusk;
using WexloUrgentPursuit;
using MovePoint = RiveraDazo.Kits.Pursuit.MovePoint;
using PlayerController = RiveraDazo.Kits.Pursuit.PlayerController;
using PointManager = RiveraDazo.Kits.Pursuit.PointManager;

namespace Games.Tests;

/// <summary>The games in which police surround a thief: every level can be won by touches alone.</summary>
public class WexloUrgentPursuitTests : ClientTest
{
    void Tap(Vector2 place) => Tap(place, held: 3, after: 3);

    /// <summary>
    /// The points taken by grandmas, boxes and lights, for PursuitPlayer to plan around. Lights
    /// count whatever their colour; a missing grandma or box is left out.
    /// </summary>
    static IEnumerable<MovePoint> Closed() => ChessManager.Instance == null
        ? new[] { DuZhuTa.GameManager.instance.grandma, DuZhuTa.GameManager.instance.box }.Where(p => p != null).Select(p => p.NowPoint)
        : ChessManager.Instance.grandmas.Concat<BaseController>(ChessManager.Instance.boxs).Concat(ChessManager.Instance.lightList).Select(p => p.NowPoint);

    void Begin(string game, int level, int luck = 1)
    {
        Open(game, level, luck);
        host.Step(10);
    }

    static BaseController thief => ChessManager.Instance != null ? ChessManager.Instance.theif : DuZhuTa.GameManager.instance.theif;

    /// <summary>Sends a police by two touches, and lets the thief answer.</summary>
    void Move(MovePoint from, MovePoint to)
    {
        // An open explanation swallows the first touch, so it is closed before the police is
        // chosen.
        if (TipPanel.Instance != null && TipPanel.Instance.gameObject.activeInHierarchy) Tap(Vector2.zero);
        // Positions of pieces are screen points already, so no camera is asked. First throws if no
        // police stands on from, which shows a wrong plan at once.
        Tap(FindObjects<PlayerController>().First(p => p.NowPoint == from).transform.position + new Vector3(0, 20, 0));
        Tap(to.transform.position);
        host.Step(40);
    }

    /// <summary>In the level that was played last.</summary>
    bool hasGrandma;

    /// <summary>True for a win.</summary>
    bool IsWon(string game, int level, int luck)
    {
        Begin(game, level, luck);
        // Read while the level is open, because the caller needs it after Leave.
        hasGrandma = ChessManager.Instance == null ? DuZhuTa.GameManager.instance.grandma != null : ChessManager.Instance.grandmas.Count > 0;
        // A game still undecided after 25 moves ends the loop and then fails at the check for
        // FINISH.
        for (int turn = 0; turn < 25 && state == GAME_STATE.PLAYING; turn++)
        {
            (MovePoint from, MovePoint to) = new PursuitPlayer(Closed()).Choose(FindObjects<PlayerController>().Select(p => p.NowPoint), thief.NowPoint);
            // The guide of the first lesson accepts only its own three moves, so they replace the
            // chosen one.
            if (Guide.Instance != null && Guide.Instance.id == 1 && Guide.Instance.index < 3) (from, to) = Asked();
            if (to == null) break;
            Move(from, to);
        }
        // Gives the ending time to play out before the state must be FINISH.
        host.Step(400);
        // A finished game has just two outcomes here: the thief stands on an exit, or he was
        // caught.
        bool isWon = thief.NowPoint.pointType != E_PointType.Exit;
        // Without a grandma the play does not hang on chance, so the planned win must also keep
        // all three stars.
        if (isWon && ChessManager.Instance == null && !hasGrandma) Assert.True(MoveStars.left == 3, "level " + level + " of " + game + " took more moves than its game.txt says");
        Assert.Equal(GAME_STATE.FINISH, state);
        Leave();
        return isWon;
    }

    static (MovePoint, MovePoint) Asked()
    {
        // The guide names a police for each step, and its first connected point is where he is
        // sent.
        MovePoint from = Guide.Instance.canChoosePlayer[Guide.Instance.index].NowPoint;
        return (from, from.connectPointList[0]);
    }

    [Theory]
    [InlineData("duzhuta", 10)]
    [InlineData("duzhutavexil", 10)]
    [InlineData("wexlourgentpursuit", 12)]
    public void Every_level_can_be_won(string game, int levels)
    {
        for (int level = 1; level <= levels; level++)
        {
            // Where a grandma wanders, chance may cost a good player one game in six.
            int luck = 1, lost = 0;
            // Without a grandma one game decides and must be won. With one, luck runs from 1 to 6
            // and a single loss is allowed.
            do if (!IsWon(game, level, luck)) lost++;
            while (hasGrandma && ++luck <= 6);
            Assert.True(lost <= (hasGrandma ? 1 : 0), "level " + level + " was lost " + lost + " times");
        }
    }

    /// <summary>
    /// The points whose child of that name is switched on; points without such a child are passed
    /// over.
    /// </summary>
    static MovePoint[] Shown(string sign) => PointManager.Instance.allPoint.Where(p => p.transform.Find(sign) is var t && t != null && t.gameObject.activeSelf).ToArray();

    /// <summary>Nobody steps onto the thief: he laughs, and what is still open to him stands there to be closed.</summary>
    [Fact]
    public void A_move_that_cannot_be_shows_why_and_the_ways_left_are_marked()
    {
        Begin("duzhuta", 1);
        MovePoint at = thief.NowPoint;
        Image face = thief.GetComponent<Image>();
        Sprite usual = face.sprite;
        // The marks must match the free neighbours exactly, also in their order.
        Assert.Equal(at.connectPointList.Where(p => p.isEnpty), Shown("way"));

        // A touch on the thief's own place is a move that cannot be.
        Tap(at.transform.position);
        Assert.Equal(Refusal.Instance.taunt, face.sprite);
        // After 90 frames the refusal has faded out and his usual face is back.
        host.Step(90);
        Assert.Equal((usual, 0f), (face.sprite, Refusal.Instance.GetComponent<Image>().color.a));

        // Picks a police who is one step from a neighbour of the thief, so that one move closes a
        // way.
        PlayerController police = FindObjects<PlayerController>().First(p => p.NowPoint.connectPointList.Intersect(at.connectPointList).Any());
        Move(police.NowPoint, police.NowPoint.connectPointList.Intersect(at.connectPointList).First());
        // The thief has answered by now, so his place is read afresh instead of using the old one.
        Assert.Equal(thief.NowPoint.connectPointList.Where(p => p.isEnpty), Shown("way"));
        Assert.DoesNotContain(police.NowPoint, Shown("way"));
    }

    [Fact]
    public void A_police_is_chosen_where_he_is_about_to_arrive()
    {
        Begin("duzhuta", 1);
        PlayerController police = FindObjects<PlayerController>()[0];
        MovePoint to = police.NowPoint.connectPointList.First(p => p.isEnpty);
        Tap(police.transform.position + new Vector3(0, 20, 0));
        Tap(to.transform.position);
        // The new place counts from the touch on, while the picture is still on its way.
        Assert.Equal((to, false), (police.NowPoint, police.isChoose));
        Tap(to.transform.position);
        // The touch chose him and was not refused, as a touch on an empty point would be.
        Assert.Equal((true, 0f), (police.isChoose, Refusal.Instance.GetComponent<Image>().color.a));
    }

    /// <summary>Where her arrow leads; without one she stays.</summary>
    static MovePoint Announced(BaseController grandma)
    {
        Transform sign = grandma.transform.Find("stroll");
        if (!sign.gameObject.activeSelf) return grandma.NowPoint;
        Vector3 way = sign.rotation * Vector3.right;
        // Takes the neighbour whose direction is closest to the arrow's. For an arrow to the
        // right, a point on the right scores 1, one above 0 and one on the left -1.
        return grandma.NowPoint.connectPointList.MaxBy(p => Vector3.Dot((p.transform.position - grandma.NowPoint.transform.position).normalized, way));
    }

    [Fact]
    public void A_grandma_goes_where_her_sign_leads()
    {
        var ways = new HashSet<int>();
        for (int luck = 1; luck <= 5; luck++)
        {
            Begin("duzhutavexil", 6, luck);
            BaseController grandma = DuZhuTa.GameManager.instance.grandma;
            MovePoint shown = Announced(grandma);
            // Says that the player has moved, so the others take their turn without a touch.
            DuZhuTa.GameManager.instance.isPlayerMove = true;
            host.Step(2);
            Assert.Equal(shown, grandma.NowPoint);
            ways.Add(PointManager.Instance.allPoint.IndexOf(shown));
            Leave();
        }
        // Different luck must lead to different places, or a grandma who goes the same way each
        // time would pass.
        Assert.True(ways.Count > 1);
    }

    /// <summary>Between two police and the thief she can only go where he stands, and he always leaves.</summary>
    [Fact]
    public void A_grandma_who_is_shut_in_tells_that_she_will_take_the_thiefs_place()
    {
        var ways = new HashSet<int>();
        for (int luck = 1; luck <= 6; luck++)
        {
            Begin("duzhuta", 5, luck);
            BaseController grandma = DuZhuTa.GameManager.instance.grandma;
            List<MovePoint> points = PointManager.Instance.allPoint;
            // These two moves bring police to 7 and 9. Grandma on 6 then has only 5 left, where
            // the thief stands.
            Move(points[10], points[7]);
            Move(points[8], points[9]);
            Assert.Equal((points[5], points[6]), (thief.NowPoint, grandma.NowPoint));
            MovePoint shown = Announced(grandma);
            // A move far from her that only lets the round pass.
            Move(points[0], points[1]);
            Assert.Equal(shown, grandma.NowPoint);
            ways.Add(points.IndexOf(shown));
            Leave();
        }
        // Over six tries she must both stay on 6 and take 5, each time as announced.
        Assert.Equal([5, 6], ways.Order());
    }

    /// <summary>He is caught beside a grandma who can't let him through, so the place behind her is marked.</summary>
    [Fact]
    public void Behind_the_last_way_past_a_grandma_lies_what_is_to_be_closed()
    {
        Begin("duzhuta", 5);
        DuZhuTa.GameManager game = DuZhuTa.GameManager.instance;
        List<MovePoint> points = PointManager.Instance.allPoint;
        PlayerController[] police = FindObjects<PlayerController>().ToArray();
        // The streets of the lower half are 5-6-7 and 8-9-10, with 5-8, 6-9 and 7-10 between them.
        foreach ((BaseController piece, int place) in new (BaseController, int)[] { (game.theif, 8), (game.grandma, 5), (police[0], 2), (police[1], 9), (police[2], 7) })
        {
            // The place in the rules and the place on the screen are set together, since Move
            // touches a police where it is drawn.
            piece.NowPoint = points[place];
            piece.transform.position = points[place].transform.position;
        }
        // The pieces were moved past the rules, so each point is told anew whether somebody stands
        // on it.
        foreach (MovePoint point in points) point.isEnpty = FindObjects<BaseController>().All(p => p.NowPoint != point);
        host.Step(2);
        GameObject lockSign = game.grandma.transform.Find("shut").gameObject;
        // From 8 the thief could go to 5 or 9, but grandma and a police stand there: no way is
        // marked, only 6 behind her.
        Assert.Empty(Shown("way"));
        Assert.Equal([points[6]], Shown("behind"));
        Assert.False(lockSign.activeSelf);

        // Closing 6 shuts grandma in as well, so the game ends and her lock appears.
        Move(points[7], points[6]);
        Assert.Equal((true, true), (DuZhuTa.GameManager.isGameOver, lockSign.activeSelf));
        Assert.Empty(Shown("behind"));
    }

    /// <summary>Only beginners are told why, so their loss comes later.</summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(7, false)]
    public void A_thief_on_an_exit_is_lost(int level, bool isTold)
    {
        WexloUrgentPursuitEnter entry = WexloUrgentPursuitEnter.Instance;
        Begin("wexlourgentpursuit", level);
        // All police are as good as gone.
        foreach (PlayerController police in FindObjects<PlayerController>()) police.NowPoint.isEnpty = true;
        ChessManager.Instance.isPlayerMove = true;
        // The thief gets up to ten turns in a row. The turn is handed on only while the game runs,
        // so nothing moves once he is out.
        for (int i = 0; i < 10 && !ChessManager.Instance.isGameOver; i++)
        {
            host.Step(2);
            ChessManager.Instance.isPlayerMove = !ChessManager.Instance.isGameOver;
        }
        Assert.Equal(E_PointType.Exit, thief.NowPoint.pointType);
        host.Step(200);
        // At level 5 the explanation is still showing and holds back the end; at level 7 the game
        // is already finished.
        Assert.Equal(isTold ? GAME_STATE.PLAYING : GAME_STATE.FINISH, entry.State());
        Assert.Equal(isTold, GamePanel.Instance.failTip.activeSelf);
        Assert.True(thief.transform.Find("balloons").gameObject.activeSelf);
        // By now the end has come with the explanation too.
        host.Step(100);
        Assert.Equal(GAME_STATE.FINISH, entry.State());
    }

    [Fact]
    public void A_win_is_told_before_the_cage_falls()
    {
        Begin("duzhuta", 1);
        // Every neighbour is called taken, so the thief is caught on his next turn without a
        // police moving.
        foreach (MovePoint point in thief.NowPoint.connectPointList) point.isEnpty = false;
        DuZhuTa.GameManager.instance.isPlayerMove = true;
        host.Step(2);
        // The result is there within two frames, and the cage is built only later.
        Assert.Equal((GAME_STATE.FINISH, null), (DuZhuTa.DuZhuTaEnter.Instance.State(), FindObject<Cage>()));
        host.Step(60);
        Assert.NotNull(FindObject<Cage>());
    }

    [Fact]
    public void The_last_lesson_stays_until_its_police_has_gone()
    {
        Begin("wexlourgentpursuit", 1);
        Guide guide = Guide.Instance;
        // Counts from 0, so this is the third and last lesson.
        guide.index = 2;
        // A touch that moves nobody must leave the lesson's text standing.
        Tap(thief.NowPoint.transform.position);
        Assert.True(guide.tipText.enabled);
        (MovePoint from, MovePoint to) = Asked();
        Move(from, to);
        Assert.False(guide.tipText.enabled);
    }

    [Fact]
    public void A_police_in_the_hand_goes_back_when_the_thief_has_got_away()
    {
        Begin("wexlourgentpursuit", 7);
        PlayerController police = FindObjects<PlayerController>()[0];
        Vector3 place = police.transform.position;
        hand.Press(place + new Vector3(0, 20, 0), after: 3);
        hand.Move(place + new Vector3(200, 200, 0), after: 3);
        // Makes sure that he really hangs on the finger; otherwise his return below would prove
        // nothing.
        Assert.NotEqual(place, police.transform.position);
        // The game ends while the finger is still down, so the lift comes too late to be a move.
        ChessManager.Instance.isGameOver = true;
        hand.Lift(place + new Vector3(200, 200, 0), after: 3);
        Assert.Equal(place, police.transform.position);
    }

    [Fact]
    public void Moves_too_many_cost_stars_but_one_stays()
    {
        WexloUrgentPursuitEnter entry = WexloUrgentPursuitEnter.Instance;
        Begin("wexlourgentpursuit", 8);
        // Counts the stars that are still plain white; a lost one has another colour.
        static int Stars(GameObject place) => place.GetComponentsInChildren<Image>().Count(i => i.name == "star" && i.color == Color.white);
        var stars = new List<int>();
        // The moves only grow, so the counter is carried on from one value to the next: 4 is the
        // limit for three stars, 5 costs one, and 20 still leaves one.
        foreach (int moves in new[] { 4, 5, 20 })
        {
            while (entry.moves < moves) entry.CountMove();
            host.Step();
            stars.Add(Stars(GamePanel.Instance.gameObject));
        }
        Assert.Equal([3, 2, 1], stars);

        // Switched on by hand after the 20 moves, so the win card must show the single star that
        // is left.
        GameObject shown = GameManager.Instance.FX_Success;
        shown.SetActive(true);
        host.Step();
        Assert.Equal((1, "Moves for three stars: 4"), (Stars(shown), shown.GetComponentInChildren<Label>().text));
    }

    [Fact]
    public void Beginning_anew_while_the_police_cheer_is_no_win()
    {
        WexloUrgentPursuitEnter entry = WexloUrgentPursuitEnter.Instance;
        Begin("wexlourgentpursuit", 7);
        GameManager.Instance.GameOver(true);
        // Breaks off in the middle of the cheering, before the win has been counted.
        host.Step(20);
        entry.Reset();
        // Long enough for the old ending to arrive if the restart had not stopped it.
        host.Step(120);
        Assert.Equal(GAME_STATE.PLAYING, entry.State());
    }

    [Fact]
    public void The_touch_that_closes_an_explanation_does_nothing_else()
    {
        Begin("wexlourgentpursuit", 2);
        TipPanel.Instance.ShowPnael(2);
        // Until the card shows, touches go to the town.
        host.StepSeconds(1);
        PlayerController police = FindObjects<PlayerController>()[0];
        Vector3 place = police.transform.position + new Vector3(0, 20, 0);
        // The same touch is made twice: the first only closes the card, the second reaches the
        // police beneath it.
        Tap(place);
        Assert.Equal((false, false), (TipPanel.Instance.gameObject.activeSelf, police.isChoose));
        Tap(place);
        Assert.True(police.isChoose);
    }

    [Fact]
    public void Only_one_of_the_two_games_writes_on_its_exits()
    {
        // Reads the first exit only.
        static string Word() => DuZhuTa.PointManager.Instance.endPoint[0].GetComponentInChildren<Label>().text;
        // The game that writes comes first, so a word left behind by it would show in the second.
        Begin("duzhutavexil", 1);
        Assert.Equal("EXIT", Word());
        Leave();
        Begin("duzhuta", 1);
        Assert.Equal("", Word());
    }

    [Fact]
    public void A_light_is_red_for_two_of_seven_rounds_and_keeps_who_stands_there()
    {
        Begin("wexlourgentpursuit", 5);
        ObstacleController light = ChessManager.Instance.lightList[0];
        var seen = new List<string>();
        // One round more than the cycle of seven, to see red come again. The state is noted before
        // each update, so the first entry is the one the level begins with.
        for (int round = 0; round < 8; round++)
        {
            seen.Add(light.state + (light.NowPoint.isEnpty ? " open" : " closed"));
            light.UpdateState();
        }
        Assert.Equal(["Red closed", "RedBlink closed", "Green open", "Green open", "Green open", "Green open", "Yellow open", "Red closed"], seen);

        // A police is put under the light by hand once it is red. He is held through both red
        // rounds and let go when it turns green.
        PlayerController police = FindObjects<PlayerController>()[0];
        while (light.state != ELight_State.Red) light.UpdateState();
        (police.NowPoint, light.isAnyHide) = (light.NowPoint, true);
        Assert.True(ChessManager.Instance.isInLight(police));
        light.UpdateState();
        Assert.True(ChessManager.Instance.isInLight(police));
        light.UpdateState();
        Assert.False(ChessManager.Instance.isInLight(police));
    }

    /// <summary>
    /// Ratios are the long side by the short one. 1.778 and 1.8 must fall into the same class, so
    /// small differences in shape do not change the layout.
    /// </summary>
    [Theory]
    [InlineData(1.333f, "iPad")]
    [InlineData(1.778f, "Normal")]
    [InlineData(1.8f, "Normal")]
    [InlineData(2.167f, "iPhoneX")]
    public void Screens_are_told_apart_by_their_shape(float ratio, string device) => Assert.Equal(device, DeviceInfo.Of(ratio).ToString());
}
