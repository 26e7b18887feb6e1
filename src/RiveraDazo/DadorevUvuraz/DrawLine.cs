/*
 * While a finger is down, Update works out in each frame where the shot would go and lays dots
 * along it. Draw casts a ray from the catapult towards the finger, Bend carries the line on from a
 * side wall, and ShowDots places the copies made in Start. The lines share waypoints, so each
 * overwrites the bend and end of the one before; what is kept per line goes to the arrays of
 * mainscript.
 */
namespace DadorevUvurazEnter;

/// <summary>The dots that show where a shot will go.</summary>
public class DrawLine : Component
{
    /// <summary>A finger is down.</summary>
    public bool draw;

    /// <summary>Start, bend or end, and end.</summary>
    public static Vector2[] waypoints = new Vector2[3];
    /// <summary>
    /// Bend overwrites it before use, so the starting value enters no angle.
    /// </summary>
    public float addAngle = 185;

    /// <summary>The template of a dot.</summary>
    public GameObject pointer;
    public bool startAnim, pointsHidden, boostEnabled;

    const int Lines = 3, Dots = 15, LongAim = 25, ShortAim = 3;

    /// <summary>
    /// The first set marks the way to the first hit, the second the way after it. The second has
    /// room for the long aim, so the boost changes only how many are shown.
    /// </summary>
    readonly GameObject[,] pointers = new GameObject[Lines, Dots], pointers2 = new GameObject[Lines, LongAim];
    Vector2 lastMousePos;

    static mainscript main => mainscript.Instance;

    public static Vector3 WorldPoint(Vector2 screen)
    {
        // The 10 is the depth in front of the camera; z is dropped afterwards, so the point lies
        // in the plane of the game.
        Vector3 point = Camera.main.ScreenToWorldPoint(new Vector3(screen.x, screen.y, 10));
        return new Vector3(point.x, point.y);
    }

    public override void Start()
    {
        // A finger that went down before this game began throws nothing in it.
        Ball.touchBegin = false;
        waypoints[0] = main.boxCatapult.transform.position;
        waypoints[1] = waypoints[0] + Vector2.up * 5;
        for (int line = 0; line < Lines; line++)
        {
            for (int i = 0; i < Dots; i++) pointers[line, i] = Copy(pointer, transform);
            for (int i = 0; i < LongAim; i++) pointers2[line, i] = Copy(pointer, transform);
        }
        HideAllPoints();
    }

    public static int GetAimPoints() => BoostVariables.Instance.AimBoost ? LongAim : ShortAim;

    public override void Update()
    {
        boostEnabled = BoostVariables.Instance.AimBoost;
        // A press on the interface sets both to false, so it draws no line and Ball sees no touch.
        if (Input.GetMouseButtonDown(0)) Ball.touchBegin = draw = !EventSystem.current.IsPointerOver();
        if (draw && GameEvent.Instance.GameStatus == GameState.Playing && main.lauchingBall != null && !main.lauchingBall.launched)
        {
            Draw(waypoints, 0);
            for (int line = 1; line < Lines; line++)
            {
                if (main.lauchingBall.powerUp == Powerups.TRIPLE) Draw(waypoints, line);
                else HidePoints(line);
            }
        }
        else if (!pointsHidden) HideAllPoints();
        // Cleared only after drawing, so in the frame of the release the results in mainscript
        // still follow the finger.
        if (Input.GetMouseButtonUp(0)) draw = false;
    }

    public void Draw(Vector2[] waypoints, int num)
    {
        Vector2 point = WorldPoint(Input.mousePosition);
        if (point.y < main.lowerLineAngle)
        {
            HideAllPoints();
            return;
        }
        point.x += num switch { 1 => 1.5f, 2 => -1.5f, _ => 0 };
        if (mainscript.StopControl) return;
        if (num == 0) (startAnim, lastMousePos) = (point == lastMousePos, point);
        Vector2 start = waypoints[0];
        // The loop relies on the nearest hit coming first: the first bubble or stopping border
        // ends it. Cells are masked out, as the line passes through them.
        foreach (RayHit2D hit in Physics2D.RaycastAll(start, point - start, 100, ~Layers.Mask(Layers.Cells)))
        {
            if (hit.gameObject.layer == Layers.Borders && hit.gameObject.name is not ("GameOverBorder" or "borderForRoundedLevels"))
            {
                if (hit.gameObject.name != "TopBorder") Bend(hit.point, num);
                else if (LevelData.GetTarget() != TargetType.Round)
                {
                    GetReversSquare(hit.point, start, num);
                    (main.BallOnLine[num], main.touchTheBorder[num]) = (null, false);
                    waypoints[1] = waypoints[2] = hit.point;
                }
                break;
            }
            if (hit.gameObject.layer == Layers.Bubbles)
            {
                main.reverseMesh[num] = null;
                (main.BallOnLine[num], main.touchTheBorder[num]) = (hit.gameObject.GetComponent<Ball>(), false);
                waypoints[1] = waypoints[2] = hit.point;
                break;
            }
            (main.BallOnLine[num], main.touchTheBorder[num], main.reverseMesh[num]) = (null, false, null);
            // Whatever does not stop the line, such as the two borders named above, puts the end
            // 10 units out for now; a later hit may replace it.
            waypoints[1] = waypoints[2] = start + (point - start).normalized * 10;
        }
        main.collidingPoints[num] = waypoints[1];
        ShowDots(num);
    }

    void Bend(Vector2 at, int num)
    {
        (main.BallOnLine[num], main.reverseMesh[num], main.touchTheBorder[num]) = (null, null, false);
        waypoints[1] = waypoints[2] = at;
        Vector2 back = waypoints[0] - at;
        // Kept: off the left wall it goes on 10° flatter than off a mirror. The bubble flies to where this points.
        addAngle = at.x > 0 ? 180 : 10;
        // The angle turns clockwise from straight up. From (0, 0) to a right wall at (3, 3), back
        // is (-3, -3), 135° from up; plus 180 makes 315, which points up and left at 45°. At (-3,
        // 3) it is 45° from down; plus 10 makes 55, up and right.
        float angle = Vector2.Angle(back, at.x > 0 ? Vector2.up : Vector2.down) + addAngle;
        Vector2 way = Rotation.AngleAxis(angle, Vector3.back) * Vector3.up;
        // Only bubbles are looked for, so a second wall does not bend the line again. On a miss a
        // stub of two units is shown and touchTheBorder stays false.
        RayHit2D hit = Physics2D.Raycast(at, way, 1000, Layers.Mask(Layers.Bubbles));
        if (hit)
        {
            (main.BallOnLine[num], main.touchTheBorder[num]) = (hit.gameObject.GetComponent<Ball>(), true);
            waypoints[2] = hit.point;
        }
        else waypoints[2] = at + way * 2;
    }

    /// <summary>The free cell below the top where the line ends.</summary>
    public void GetReversSquare(Vector2 firstPos, Vector2 endPos, int num)
    {
        main.reverseMesh[num] = null;
        // Runs from the border back to the catapult, so the free cell nearest the border is taken.
        // With none free, reverseMesh stays null.
        foreach (RayHit2D hit in Physics2D.RaycastAll(firstPos, endPos - firstPos, Vector2.Distance(firstPos, endPos), Layers.Mask(Layers.Cells)))
        {
            if (!hit.gameObject.GetComponent<Square>().Exists(out Square cell) || cell.Busy != null) continue;
            main.reverseMesh[num] = cell;
            return;
        }
    }

    void ShowDots(int num)
    {
        pointsHidden = false;
        Color color = ColorOf(main.lauchingBall);
        Vector2 first = waypoints[1] - waypoints[0], second = waypoints[2] - waypoints[1];
        // Dot 0 would lie on the catapult and stays hidden. The extra 0.66 lets one more dot
        // through, which Min puts on the end: at length 5, dot 7 is at 4.67, dot 8 moves from 5.33
        // to 5, and dot 9 is hidden.
        for (int k = 0; k < Dots; k++) Place(pointers[num, k], waypoints[0] + first.normalized * Math.Min(k / 1.5f, first.magnitude), k > 0 && k / 1.5f <= first.magnitude + 0.66f, color);
        // Where the line does not bend, both ends are equal, the length is 0 and no dot passes the
        // test.
        for (int k = 0; k < LongAim; k++) Place(pointers2[num, k], waypoints[1] + second.normalized * (k * 0.5f), k < GetAimPoints() && k * 0.5f < second.magnitude, color);
    }

    static void Place(GameObject dot, Vector2 at, bool isShown, Color color)
    {
        dot.SetActive(isShown);
        dot.transform.position = at;
        dot.GetComponent<SpriteRenderer>().color = color;
    }

    /// <summary>Taken from the bubble's own picture.</summary>
    static Color ColorOf(Ball ball)
    {
        const float At = 0.6f;
        if (ball.picture.sprite.Exists(out Sprite sprite) && sprite.texture is Picture picture)
        {
            // The rectangle is the sprite's place in its texture: one that starts at x 200 and is
            // 100 wide is read at x 260.
            Rect rect = sprite.rect;
            return picture.GetPixel((int)(rect.x + rect.width * At), (int)(rect.y + rect.height * At));
        }
        return Color.white;
    }

    /// <summary>
    /// Leaves pointsHidden alone, since other lines may still be shown.
    /// </summary>
    public void HidePoints(int num)
    {
        for (int i = 0; i < Dots; i++) pointers[num, i].SetActive(false);
        for (int i = 0; i < LongAim; i++) pointers2[num, i].SetActive(false);
    }

    public void HideAllPoints()
    {
        for (int line = 0; line < Lines; line++) HidePoints(line);
        // Spares Update from hiding them again in each frame, until ShowDots clears it.
        pointsHidden = true;
    }
}
