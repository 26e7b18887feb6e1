namespace vuskPimzoDTZEnter;

/// <summary>A touch on the field: the crossbow aims there for some seconds.</summary>
public class CrossbowShootPointBtn : LevelPart<CrossbowShootPointBtn>
{
    /// <summary>In metres: a finger that misses by less means whoever walks there.</summary>
    const float Reach = 2;

    /// <summary>Shows how long it still aims there.</summary>
    public Image percentImg;
    public GameObject tutorialTxt, crosshairObj, autoShootingBtn;

    /// <summary>Seconds.</summary>
    public float forceTime = 5;

    [NotStored] public Vector2 forcePoint;
    [NotStored] public float counter;

    /// <summary>Who was pointed at. The aim goes with him, and ends with him.</summary>
    Enemy followed;

    /// <summary>Of the crossbow's last shot, when the finger came.</summary>
    float lastShot;

    public bool isWorking { get; private set; }

    /// <summary>One arrow for bare ground is enough: meanwhile others come.</summary>
    bool isDone => followed != null ? followed.enemyState == ENEMYSTATE.DEATH : CrossbowController.Instance.lastShootTime > lastShot;

    public override void Start() => tutorialTxt.SetActive(GlobalValue.levelPlaying == 1);

    public override void Update()
    {
        if (counter > 0) counter -= Clock.deltaTime;
        if (isDone) StopWorking();
        percentImg.fillAmount = Maths.Clamp01(counter / forceTime);
        isWorking = counter > 0;
        crosshairObj.SetActive(isWorking);
        autoShootingBtn.SetActive(isWorking);
        if (!isWorking || followed == null) return;
        forcePoint = followed.transform.position;
        crosshairObj.transform.position = Camera.main.WorldToScreenPoint(forcePoint);
    }

    public void SetPoint()
    {
        forcePoint = Camera.main.ScreenToWorldPoint(Input.mousePosition);
        counter = forceTime;
        crosshairObj.transform.position = Input.mousePosition;
        tutorialTxt.SetActive(false);
        lastShot = CrossbowController.Instance.lastShootTime;
        followed = Targets.Nearest(forcePoint, Reach, CrossbowController.Instance.layerAsTarget).Exists(out GameObject touched) ? touched.GetComponentInParent<Enemy>() : null;
        // Whoever has one in his sights has done what the guide asks for, also when the finger came down beside him.
        if (followed != null && MenuManager.Instance.Exists(out MenuManager menu)) menu.isGuideIng = false;
    }

    /// <summary>A touch where the guide points ends it.</summary>
    public void setGuildPoint()
    {
        if (!MenuManager.Instance.Exists(out MenuManager menu) || !menu.isGuideIng) return;
        Vector2 off = (Vector2)Input.mousePosition - menu.guildPos;
        if (MathF.Abs(off.x) >= 40 || MathF.Abs(off.y) >= 60) return;
        menu.isGuideIng = false;
        SetPoint();
    }

    public void StopWorking() => counter = 0;
}
