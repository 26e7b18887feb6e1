using vusk;

namespace SlidePoolEnter;

/// <summary>The player's own figure: a swipe sends it off.</summary>
public class PlayerController : HumanController
{
    /// <summary>Seconds without a move after which it fidgets, and pixels a frame that make a swipe.</summary>
    const float Patience = 8, Swipe = 5;

    /// <summary>The ring on the floor.</summary>
    public GameObject mark;

    /// <summary>Where the pointer was in the last frame.</summary>
    Vector2 laseMousePos;

    /// <summary>A finger is down, and since when nothing has happened.</summary>
    bool isMove;
    float moveTime;

    /// <summary>Somebody still slides.</summary>
    bool isShoot;

    /// <summary>The finger that is down has made its swipe.</summary>
    bool hasSwiped;

    /// <summary>The last swipe that was made while somebody slid. It waits until all rest.</summary>
    int? kept;

    public override void Start() => moveTime = Clock.time;

    public void SetMapPos(int x, int y) => (mapx, mapy) = (x, y);

    /// <param name="dir">0 down the screen, 1 up, 2 right, 3 left.</param>
    public void Shoot(int dir)
    {
        isShoot = true;
        MapManager.instance.Shoot(dir);
    }

    /// <summary>Takes the next swipe, also one of a finger that is still down.</summary>
    public void Reset()
    {
        laseMousePos = Input.mousePosition;
        isShoot = false;
    }

    /// <summary>Who comes back to the window has forgotten his swipe.</summary>
    public override void OnApplicationPause(bool paused) => kept = null;

    public override void Update()
    {
        if (isdead) return;
        if (Clock.time - moveTime > Patience)
        {
            moveTime = Clock.time;
            animator.SetTrigger(Chance.Range(0, 2) == 0 ? "Idle" : "Idle2");
        }
        if (Input.GetAxis("Mouse ScrollWheel") != 0)
        {
            // Whoever lets go in such a frame would swipe on without a finger.
            isMove &= Input.GetMouseButton(0);
            return;
        }
        if (Input.GetMouseButtonDown(0) && !(EventSystem.current != null && EventSystem.current.IsPointerOver(0)))
        {
            laseMousePos = Input.mousePosition;
            isMove = true;
            hasSwiped = false;
            GameManager.instance.onClick.Invoke();
        }
        if (!isShoot && kept is { } next)
        {
            kept = null;
            // By now the client may have stopped the game, or the answer may cover the deck.
            if (SlidePoolEnter.Instance.State() == GAME_STATE.PLAYING && !UIManager._uiManager.tip.gameObject.activeSelf) Shoot(next);
        }
        if (isMove && !(isShoot && hasSwiped))
        {
            moveTime = Clock.time;
            Vector2 way = Input.mousePosition - laseMousePos;
            if (way.magnitude > Swipe)
            {
                int dir = Math.Abs(way.x) > Math.Abs(way.y) ? (way.x > 0 ? 2 : 3) : way.y > 0 ? 1 : 0;
                hasSwiped = true;
                if (isShoot) kept = dir;
                else Shoot(dir);
            }
            laseMousePos = Input.mousePosition;
        }
        if (Input.GetMouseButtonUp(0)) isMove = false;
    }
}
