using System.Globalization;

namespace DriftPark;

/// <summary>The level's number, a mark for each stage, and the first hints.</summary>
public class DriftParkUIManager : Component
{
    /// <summary>The sprites of a stage.</summary>
    internal const int Done = 0, Current = 1;

    const int MostStages = 3;
    const float HalfSlot = 35;

    public static DriftParkUIManager Ins;

    /// <summary>From one stage's mark to the next, and where the first of three stands.</summary>
    public float PosOffset, PosStart;
    public Rectangle[] ColorPos = [];
    public Image[] UIPos = [];
    public Sprite[] sprites = [];

    public Label LevelText, LevelNum, CourseText, Course05Text;
    public Image HandImg;

    /// <summary>A finger aims only on this.</summary>
    public Image BKimg;

    readonly PointerEvent finger = new();
    readonly List<PointerHit> hits = new();

    public override void Awake()
    {
        if (Ins == null) Ins = this;
        LevelNum.text = DriftParkEnter.Instance.currentLevelId.ToString(CultureInfo.InvariantCulture);
    }

    public override void Start()
    {
        CourseText.text = DriftParkGameManager.Ins.GetLang("28200002");
        Course05Text.text = DriftParkGameManager.Ins.GetLang("28200003");
        ShowUI();
    }

    public void InitUI(int stages)
    {
        for (int i = 0; i < stages; i++)
        {
            ColorPos[i].gameObject.SetActive(true);
            ColorPos[i].anchoredPosition = new Vector2((MostStages - stages) * HalfSlot + PosStart + i * PosOffset, ColorPos[i].anchoredPosition.y);
        }
        SetUI(0, Current);
    }

    public void SetUI(int slot, int sprite) => UIPos[slot].sprite = sprites[sprite];

    /// <summary>Whether nothing lies over the field at this point of the screen.</summary>
    public bool IsClickObj(Vector3 point)
    {
        finger.position = point;
        EventSystem.current.RaycastAll(finger, hits);
        return hits.Count > 0 && hits[0].gameObject == BKimg.gameObject;
    }

    public void ShowUI()
    {
        HideAllUI();
        LevelText.text = DriftParkGameManager.Ins.GetLang("28200001");
        DriftParkEnter enter = DriftParkEnter.Instance;
        if (enter.isFifthLevel) Course05Text.gameObject.SetActive(true);
        else
        {
            CourseText.gameObject.SetActive(true);
            DriftParkControllerCar.Pulse(CourseText.transform);
        }
        if (enter.isFirstLevel || enter.isSecondLevel) HandImg.gameObject.SetActive(true);
    }

    public void HideAllUI()
    {
        CourseText.gameObject.SetActive(false);
        Course05Text.gameObject.SetActive(false);
        HandImg.gameObject.SetActive(false);
    }
}
