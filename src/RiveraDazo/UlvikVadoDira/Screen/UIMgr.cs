using System.Collections;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The buttons, the texts, and the finger that shows which button comes next.</summary>
public class UIMgr : VorqMonoSingleton<UIMgr>
{
    /// <summary>After a step of a tutorial, no press counts for so long.</summary>
    const float Pause = 0.4f;

    public Canvas worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas;
    public Rectangle worldCanvasUI3DParent, screenCanvasParent;
    public Button up, down, right, left, back;
    public Label levelLabal, tutText;
    public Rectangle fingerImgRect;

    /// <summary>A ring around the button for undo, which runs out with the time to take a loss back.</summary>
    public Image chance;
    [NotStored] public List<EUIKeyAndTutKey> keyList = new();
    [NotStored] public int keyListPointer = -1;
    float nextTimer;
    RunningTask co;
    public float highlightBtnDelay = 0.25f;
    [NotStored] public Button curBtnHighlighted;

    Button[] buttons => [back, up, down, left, right];

    public override void Start() => VorqGame.RegisterOnAsyncInited(() =>
    {
        _ = Managers.cameras;
        foreach (Canvas canvas in new[] { worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas })
            if (canvas != null) canvas.worldCamera = VorqGame.Instance.uiCam;
    });

    public void ShowLevel(int levelIndex) => levelLabal.text = string.Format("{0}{1}", VorqGame.GetMgr<VorqLocalizeMgr>().GetTranslate("levelIndex"), levelIndex);

    void ShowPanels(bool isOn)
    {
        foreach (Component inside in new Component[] { up, back, levelLabal }) inside.transform.parent.gameObject.SetActive(isOn);
    }

    public IEnumerator OnGameLoaded()
    {
        ShowPanels(true);
        yield return null;
    }

    public IEnumerator OnGameRun() { yield return null; }

    public void OnGameEndRun(bool isWin)
    {
        ShowPanels(false);
        // After a loss it still points at the button for undo.
        fingerImgRect.gameObject.SetActive(false);
    }

    bool HasStep(int index) => index >= 0 && index < keyList.Count;

    /// <summary>On to the next step of the tutorial, if there is one.</summary>
    public void NextKey()
    {
        nextTimer = Clock.time;
        keyListPointer++;
        if (!HasStep(keyListPointer))
        {
            fingerImgRect.gameObject.SetActive(false);
            ShowTut("");
            return;
        }
        EUIKeyAndTutKey step = keyList[keyListPointer];
        if (step.key != EUIKey.Nothing) Highlight(buttons[(int)step.key]);
        ShowTut(step.tutKey);
    }

    /// <summary>Asks for this button: only it can be pressed, and the finger points at it.</summary>
    public void Highlight(Button btn)
    {
        fingerImgRect.gameObject.SetActive(false);
        curBtnHighlighted = btn;
        StopCo();
        foreach (Button button in buttons)
        {
            button.interactable = false;
            Animator look = button.GetComponent<Animator>();
            // The press that led here may have asked for it in this frame, and it would undo the new look.
            look.ResetTrigger("Normal");
            look.SetTrigger(button == btn ? "Highlighted" : "Disabled");
            if (button == btn) co = StartTask(PointAt(button));
        }
    }

    IEnumerator PointAt(Button button)
    {
        yield return Wait.Seconds(highlightBtnDelay);
        button.interactable = true;
        fingerImgRect.gameObject.SetActive(true);
        fingerImgRect.GetComponent<ClipPlayer>().Play();
        fingerImgRect.position = button.transform.position + new Vector3(0.2f, -0.2f, 0);
    }

    public void ShowTut(string strKey)
    {
        bool isOn = !string.IsNullOrEmpty(strKey);
        tutText.transform.parent.gameObject.SetActive(isOn);
        if (isOn) tutText.text = VorqGame.GetMgr<VorqLocalizeMgr>().GetTranslate(strKey);
    }

    public void StopCo()
    {
        foreach (Button button in buttons)
        {
            Animator look = button.GetComponent<Animator>();
            look.ResetTrigger("Highlighted");
            look.ResetTrigger("Disabled");
        }
        co?.Stop();
    }

    /// <summary>Whether this button is the one that is asked for, if any is.</summary>
    public bool CheckBtnAndDir(Vector2Int dir, bool isBack)
    {
        if (curBtnHighlighted == null) return true;
        Button pressed = isBack ? back : dir == new Vector2Int(0, 1) ? up : dir == new Vector2Int(0, -1) ? down : dir == new Vector2Int(-1, 0) ? left : dir == new Vector2Int(1, 0) ? right : null;
        return pressed == curBtnHighlighted;
    }

    /// <summary>Whether a press counts. One that a tutorial asked for leads on to its next step.</summary>
    public bool NotHighlight(Vector2Int dir, bool isBack)
    {
        bool isAsked = CheckBtnAndDir(dir, isBack);
        float since = Clock.time - nextTimer;
        if (since < Pause) Log.Info(since);
        else if (isAsked)
        {
            if (HasStep(keyListPointer + 1)) NextKey();
            else EndTutorial();
            return true;
        }
        if (curBtnHighlighted != null) Log.Info(string.Format("{0} : {1}", dir, curBtnHighlighted.name));
        return false;
    }

    void EndTutorial()
    {
        fingerImgRect.gameObject.SetActive(false);
        curBtnHighlighted = null;
        StopCo();
        ShowTut("");
        foreach (Button button in buttons)
        {
            button.interactable = true;
            button.GetComponent<Animator>().SetTrigger("Normal");
        }
    }

    public void SetAllNormal()
    {
        Log.Info("ui : SetAllNormal");
        curBtnHighlighted = null;
        StopCo();
        foreach (Button button in buttons)
        {
            if (keyList.Count == 0) button.GetComponent<Animator>().Play("Normal");
            button.interactable = true;
            button.GetComponent<Image>().color = new Color(1, 1, 1, 0.78f);
            button.transform.localScale = Vector3.one;
            Transform sign = button.transform.Find("Image (1)");
            if (sign != null && sign.TryGetComponent(out Image picture)) picture.color = Color.white;
        }
        fingerImgRect.gameObject.SetActive(false);
    }
}
