namespace WexloUrgentPursuit;

/// <summary>The town around the streets. Some of it answers when it is touched.</summary>
public class Interactive : Component
{
    const float Cooldown = 0.4f;

    static int touchable => 1 << LayerMask.NameToLayer("L12");

    public Image imgCar;

    /// <summary>A grandma for show, in each part of the town. She is away when the level has one of its own.</summary>
    public GameObject Grandma, Grandma2;

    /// <summary>What stands in each part of the town.</summary>
    public GameObject part1, part2;

    bool canCarClick = true;

    /// <summary>Seconds until each thing makes a sound again.</summary>
    float clickInterval1, clickInterval2, clickInterval3, clickInterval4;

    public override void Start()
    {
        transform.localPosition = new Vector3(0, 0, -2);
        bool isNew = LevelController.Instance.style == 1;
        if (isNew) GetComponent<Image>().sprite = SpriteManager.Instance.part2Bk;
        part1.SetActive(!isNew);
        part2.SetActive(isNew);
        (isNew ? Grandma : Grandma2).SetActive(false);
        if (ChessManager.Instance.grandmas.Count > 0) (isNew ? Grandma2 : Grandma).SetActive(false);
    }

    public override void Update()
    {
        clickInterval1 -= Clock.deltaTime;
        clickInterval2 -= Clock.deltaTime;
        clickInterval3 -= Clock.deltaTime;
        clickInterval4 -= Clock.deltaTime;
        if (!Input.GetMouseButtonDown(0) || GameManager.Instance.levelEnter.isGameOver() || TipPanel.takesTouch) return;
        Collider2D hit = Physics2D.At(CameraManager.Instance.mainCam.ScreenToWorldPoint(Input.mousePosition), touchable);
        if (hit == null || !hit.TryGetComponent(out Animator look) || look.GetCurrentState() is not { normalizedTime: >= 1 } shown) return;
        Log.Info(shown.normalizedTime);
        switch (hit.name)
        {
            case "3": Sound(ref clickInterval1, 7); break;
            case "5": Sound(ref clickInterval2, 8); break;
            case "1": Sound(ref clickInterval3, 9); break;
            case "2": Sound(ref clickInterval4, 10); break;
        }
        look.SetTrigger("Press");
    }

    static void Sound(ref float left, int clip)
    {
        if (left > 0) return;
        MusicManager.Instance.PlayMusic(clip);
        left = Cooldown;
    }

    public void CarClick(InterfaceEvent touch)
    {
        Log.Info("1");
        if (!canCarClick) return;
        canCarClick = false;
        MusicManager.Instance.PlayMusic(6);
        imgCar.transform.TweenScale(0.8f, 0.2f).Loop(2, backAndForth: true).OnEnd(() => canCarClick = true);
    }
}
