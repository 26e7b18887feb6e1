using System.Collections;
using Pellmark.Comp;

namespace BrickRunnerEnter;

/// <summary>The runner: slides where he is sent until something stops him. Other files have his way, his boards and his end.</summary>
public partial class PlayerControl : Component
{
    public static PlayerControl instance;

    static readonly Vector3[] direction = [Vector3.left, Vector3.right, Vector3.forward, Vector3.back];

    /// <summary>The opposite of each direction; nothing reads it.</summary>
    public int[] reverseDir = [1, 0, 3, 2];

    /// <summary>One for each skin.</summary>
    public List<GameObject> playerList = new();
    public Transform axisX, axisY;

    /// <summary>Where it is, he is.</summary>
    public Transform moveObj;
    public Transform rayPoint, dimianObj;

    /// <summary>Lifts him onto his boards.</summary>
    public Transform dimianOnAvator;
    public GameObject trial;
    public CameraFollow followY;
    public Camera mCamera, uiBGCamera;
    public GameObject caidai;

    [NotStored] public bool gameStart, gameOver, gameReadyOver, dieBool, gameResult, stopBool, moveBoolIng, inputBool, mouseBool, isInBridgeCorner, resultBool;
    [NotStored] public bool isUpMouse = true;

    /// <summary>Pixels in a frame, and seconds, before a finger's movement counts.</summary>
    public float sensitivity = 0.5f, offsetTime = 0.05f;
    public float timer, drag_X, drag_Y;
    public Vector2 touchDeltaPosition, firstV2, secondV2;

    public Animator playerAnim;
    public AnimName _curPlayerAnimName = AnimName.stand;
    public int lv_Id, remainReviveCount;
    [NotStored] public Action failFn;

    public override void Awake() => instance = this;
    public override void OnEnable() => Init();

    public void Init()
    {
        // A pad may just carry him.
        StopTasks();
        Tweens.Stop(moveObj);
        Tweens.Stop(axisX);
        Tweens.Stop(dimianOnAvator);
        lv_Id = AppData.instance.lv_Id;
        stopBool = gameStart = dieBool = gameResult = inputBool = moveBoolIng = mouseBool = gameOver = gameReadyOver = resultBool = isInBridgeCorner = isStranded = false;
        isUpMouse = true;
        (timer, des) = (0, 10);
        showCount = combo = remainReviveCount = 0;
        if (ObstaclesPool.instance != null) ObstaclesPool.instance.RestoreAll();
        PlayAnim(AnimName.stand, false);
        StartTask(BuildCourse());
        ShowSkin();
        dimianObj.localPosition = onGround;
        axisX.localPosition = dimianOnAvator.localPosition = Vector3.zero;
        dimianOnAvator.localRotation = Rotation.identity;
        rostrum.SetActive(false);
        (worth, missing) = (1, 0);
        // The course comes a few frames later, and he with it.
        axisX.localScale = Vector3.zero;
        dimianItems = new();
        Singletons.Clear();
        SeatStack();
        ForgetBlocks();
    }

    /// <summary>The one that is worn.</summary>
    public void ShowSkin()
    {
        int worn = AppData.instance.nowPlayerId;
        for (int i = 0; i < playerList.Count; i++) playerList[i].SetActive(i == worn);
        playerAnim = playerList[worn].GetComponent<Animator>();
    }

    static IEnumerator BuildCourse()
    {
        yield return Wait.Seconds(0.01f);
        yield return ScenesInfo.instance.OutTime();
    }

    /// <summary>The first piece of a course puts him here. It is his first safe place, too.</summary>
    public void BeginAt(Vector3 place)
    {
        moveObj.position = place;
        followY.transform.position = new Vector3(0, followY.offset.y, place.z + followY.offset.z);
        axisX.TweenScale(Vector3.one, 0.25f).Ease(Ease.BackOut);
        FreshStartPoint(place.x, place.z);
        FreshEndPoint(place.x, place.y, place.z);
    }

    /// <param name="dimianCount">Not used.</param>
    public void StartGame(int dimianCount)
    {
        gameStart = true;
        moveBoolIng = gameOver = gameReadyOver = dieBool = false;
    }

    public override void Update()
    {
        // Also while a pad carries him: otherwise the next swipe would be lost.
        if (Input.touchCount == 1 && Input.GetTouch(0).phase is TouchPhase.Ended or TouchPhase.Canceled) (mouseBool, isUpMouse) = (false, true);
        if (gameStart && !dieBool && !gameOver && !stopBool && !gameReadyOver && !MainLayer.isHome) ReadFinger();
    }

    /// <summary>After all that may have changed his way in this frame. Behind the home screen he is ready, but must not listen.</summary>
    public override void LateUpdate()
    {
        if (gameStart && !dieBool && !stopBool && !MainLayer.isHome) Slide();
    }

    void ReadFinger()
    {
        if (Input.touchCount != 1) return;
        Touch touch = Input.GetTouch(0);
        if (moveBoolIng || mouseBool || touch.phase != TouchPhase.Moved) return;
        isUpMouse = false;
        timer += Clock.deltaTime;
        if (timer < offsetTime) return;
        timer = 0;
        touchDeltaPosition = touch.deltaPosition;
        (drag_X, drag_Y) = (touchDeltaPosition.x, touchDeltaPosition.y);
        float across = Math.Abs(drag_X), along = Math.Abs(drag_Y);
        if (across == along || Math.Max(across, along) <= sensitivity) return;
        moveDirection = across > along ? drag_X < 0 ? 0 : 1 : drag_Y < 0 ? 3 : 2;
        CheckRay();
    }

    public void PlayAnim(AnimName animName, bool nowPlay)
    {
        if (playerAnim == null || animName == _curPlayerAnimName) return;
        _curPlayerAnimName = animName;
        if (nowPlay) playerAnim.Play(animName.ToString(), 0, 0);
        else playerAnim.Play(animName.ToString());
    }

    public IEnumerator PlayAnim1(AnimName animName, float delay)
    {
        yield return Wait.Seconds(delay);
        PlayAnim(animName, false);
    }

    public IEnumerator WinAnim(AnimName animName) => PlayAnim1(animName, 1);

    public void HideTip() => UIManager.instance.HideMoveTips();

    public void Recovery() { }
    public void BeReborn() { }
    public void FreshText() { }
    public void Show() { }
    public void TestGameOver() { }
    public void ReStart() { }
}
