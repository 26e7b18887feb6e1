namespace AttackHole;

/// <summary>The time that is left for steering. It runs from the first touch.</summary>
public class CountDown : Component
{
    [NotStored] public Label text;
    [NotStored] public Image image;

    /// <summary>Seconds that are left, and all of them.</summary>
    [NotStored] public float fcountime, fMaxtime;

    /// <summary>It is not over.</summary>
    [NotStored] public bool bChange;

    public override void Awake()
    {
        GameManager.Getinstance.countDown = this;
        (image, text) = (transform.GetChild(0).GetComponent<Image>(), transform.GetChild(1).GetComponent<Label>());
    }

    public override void Start()
    {
        bChange = true;
        fcountime = fMaxtime = LevelData.GetData().nLevelTime;
    }

    public override void Update()
    {
        if (!bChange) return;
        GameManager game = GameManager.Getinstance;
        if (game.playerMove.StartMove && fcountime > 0) fcountime -= Clock.deltaTime;
        int seconds = (int)fcountime;
        text.text = "00:" + seconds / 10 + seconds % 10;
        image.fillAmount = fcountime / fMaxtime;
        if (fcountime > 0) return;
        bChange = game.playerMove.StartMove = false;
        game.canvasmanager.TimeUpStage();
        CallLater(nameof(InvisibleImage), 1);
    }

    public void InvisibleImage() => gameObject.SetActive(false);

    /// <summary>Kept: nobody asks for it.</summary>
    public void TimeCount() { }
}
