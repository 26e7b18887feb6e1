using System.Collections;
using RiveraDazo.Kits;

namespace BrickTower;

/// <summary>The panel over the field: two buttons, and what the first level teaches.</summary>
public class TempUIManager : OnlyPart<TempUIManager>
{
    [NotStored] public Camera gameCamera;

    /// <summary>(The spelling is fixed.)</summary>
    [NotStored] public Canvas gameUICavas;
    [NotStored] public GameObject teachFinger;
    [NotStored] public Label teachText;

    /// <summary>The picture's edge flashes red.</summary>
    public Animator hurt;

    /// <summary>Holds both.</summary>
    public GameObject buttons;

    /// <summary>Buttons work.</summary>
    [NotStored] public bool uiBtCanClick = true;

    public override void Awake()
    {
        base.Awake();
        if (Instance != this) return;
        gameUICavas = GetComponent<Canvas>();
        gameCamera = FindGameObject.FindTarget(transform, DATA_NAME.NAME_UICamera).GetComponent<Camera>();
        teachFinger = FindGameObject.FindChild(transform, DATA_NAME.NAME_TeachFinger).gameObject;
        teachText = FindGameObject.FindChild(transform, DATA_NAME.NAME_TeachText).GetComponent<Label>();
        StopTeach();
    }

    public override void Start()
    {
        gameUICavas.mode = CanvasMode.Camera;
        gameUICavas.worldCamera = gameCamera;
        gameUICavas.planeDistance = 1;
    }

    public void ButtonClick_Return() => Click("Return to menu", TempGameManager.Instance.GameReturn, 3);

    public void ButtonClick_Restart() => Click("Restart", TempGameManager.Instance.GameRestart, 2);

    void Click(string logged, Action run, float seconds)
    {
        if (uiBtCanClick) StartTask(Press(logged, run, seconds));
    }

    IEnumerator Press(string logged, Action run, float seconds)
    {
        uiBtCanClick = false;
        Log.Info(logged);
        run();
        yield return Moment.Seconds(seconds);
        uiBtCanClick = true;
    }

    public void StartTeach()
    {
        teachFinger.SetActive(true);
        teachText.gameObject.SetActive(true);
        teachFinger.transform.localPosition = new Vector3(0, -100, 0);
    }

    public void TeachPlayerBrick()
    {
        teachFinger.SetActive(false);
        teachText.text = BrickTowerEnter.Instance.collectText;
    }

    /// <summary>Says for some seconds how a match is won.</summary>
    public IEnumerator TellAim()
    {
        teachText.text = BrickTowerEnter.Instance.aimText;
        teachText.gameObject.SetActive(true);
        yield return Moment.Seconds(5);
        StopTeach();
    }

    /// <summary>The match is over: the buttons do nothing any more, and a lesson that went on so long would lie below the card.</summary>
    public void Clear()
    {
        StopTeach();
        buttons.SetActive(false);
    }

    public void StopTeach()
    {
        teachFinger.SetActive(false);
        teachText.gameObject.SetActive(false);
    }
}
