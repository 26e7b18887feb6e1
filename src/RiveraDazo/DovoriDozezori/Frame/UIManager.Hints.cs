namespace DovoriDozezoriEnter;

/// <summary>The hand that shows a move, the curtain between two screens, and short texts for large numbers.</summary>
public partial class UIManager
{
    /// <summary>Frames without input before the hand comes.</summary>
    const int Patience = 1000;

    public GameObject moveTips;
    public ClipPlayer shouzhi;
    public bool moveTipsBool;
    public int moveTipsTime;
    public Material fadeInOut;
    public float ChangeSpeed = 2.5f;
    public bool changeBool;
    public float changeCount;
    public Action changAct;
    public ChangeAnimType changeAnimType;

    public void HideMoveTips()
    {
        moveTipsTime = 0;
        moveTipsBool = true;
        if (moveTips != null) moveTips.SetActive(false);
    }

    public void MoveTips()
    {
        PlayerControl hero = PlayerControl.instance;
        // It shows how one moves, from the start. Elsewhere it would seem to say where to, and lead into somebody's sight.
        if (!moveTipsBool || !hero.gameStart || hero.stopBool || hero.moveObj.transform.localPosition.sqrMagnitude > 0.1f || ++moveTipsTime < Patience) return;
        moveTips.SetActive(true);
        shouzhi.Play("Shouzhi");
        moveTipsBool = false;
    }

    public override void Update()
    {
        MoveTips();
        if (changeBool) MoveCurtain();
    }

    void MoveCurtain()
    {
        float radius = fadeInOut.GetFloat("_Radius"), step = ChangeSpeed * Clock.deltaTime;
        bool closes = changeAnimType == ChangeAnimType.close;
        changeCount = closes ? radius - step : radius + step;
        if (closes ? radius <= 0 : radius >= 1.2f)
        {
            Log.Info(closes ? "close回调..." : "open回调...");
            changeBool = false;
            changAct?.Invoke();
        }
        fadeInOut.SetFloat("_Radius", changeCount);
    }

    /// <summary>Kept: no curtain falls, unless the template sets one moving.</summary>
    public void ChangeInit(ChangeAnimType type, Action act) => act();

    public string SetNumGUI(double num) => RiveraDazo.Kits.ShortNumber.Write(num);
}
