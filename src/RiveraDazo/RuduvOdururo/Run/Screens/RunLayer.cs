/*
 * Draws the display over a running road and handles its pause menu. OnShow reads the hero, the
 * level and the boss, sets the hero off and chooses between the bar of the way and the boss's
 * strength. From then on Update moves the bar, while ShowBossHp, ReduceBullet, Praise and ShowTip
 * change the display when they are called. The road must have been built by RoadPool before
 * OnShow, since the boss, the number of stretches and the end of the road come from there.
 */
namespace RuduvOdururoEnter;

/// <summary>What one sees over the road: bullets, the way still to go or the boss's strength, and praise.</summary>
public class RunLayer : BaseLayer
{
    public static RunLayer _instance;

    public GameObject TeachUI;
    public Transform shootHead, tipsPar;
    public Image headImage;
    public Label text_X, text_Num;
    public Font[] TipFonts;
    public Rectangle bulletDi, bulletList;
    public Transform content;
    public List<GameObject> UIbulletInfos = new();
    public GameObject PauseUI;
    public ClipPlayer daojishi;

    /// <summary>The level's name, its number and the next one's.</summary>
    public Label point, c_point, n_point;

    /// <summary>Bars of the way: the last sign of a name is the number of stretches.</summary>
    public List<GameObject> diList = new();
    public List<Image> sliderList = new();
    public int _index;
    public GameObject NormalInfo, BossInfo;
    public EnemyItem Boss;
    public int maxHp;
    public Image hpSlider;
    /// <summary>
    /// The speed of time before the pause, which "GoOnBtn" restores.
    /// </summary>
    float _timeScale = 1;
    bool isBoss;
    public Canvas canvas_UI;
    Camera camera_Main, camera_UI;

    /// <summary>A red edge around the screen.</summary>
    public Animator hurt;

    public override void Awake() => _instance = this;

    /// <summary>The run begins.</summary>
    public override void OnShow(object param)
    {
        Player hero = Player._instance;
        int level = AppData.Instance.CurrentPoint;
        // RoadItem.Place stored this enemy while the road was being built.
        Boss = RoadPool._instance.tempEnemy;
        TeachUI.SetActive(false);
        (camera_Main, camera_UI) = (hero.mainCamera, hero.uiCamera);
        shootHead.gameObject.SetActive(false);
        isBoss = Player.road.isBoss == 1;
        bulletDi.gameObject.SetActive(true);
        PauseUI.SetActive(false);
        base.OnShow(param);
        point.text = isBoss ? "Boss" : string.Format(RuduvOdururoEnter.Instance.levelText, level);
        c_point.text = level.ToString();
        n_point.text = (level + 1).ToString();
        SoundManager.Instance.Play(SoundId.SoundRun);
        if (hero.isRestart)
        {
            GameInfo._instance.DesAllDead();
            GameInfo._instance.StartGame();
            daojishi.gameObject.SetActive(true);
            daojishi.Play("daojishiAnima");
            StartTask(UIManager.Instance.AnimListener(daojishi, "daojishiAnima", () => daojishi.gameObject.SetActive(false)));
        }
        hero.SetOff();
        // The upper bound is left out of the draw, so + 1 lets foot6 be chosen too.
        SoundManager.Instance.PlayFoot((SoundId)Chance.Range((int)SoundId.foot1, (int)SoundId.foot6 + 1));
        CheckSlider();
        NormalInfo.SetActive(!isBoss);
        BossInfo.SetActive(isBoss);
        if (isBoss)
        {
            // The boss's hp at this moment counts as full, and ShowBossHp measures against it.
            maxHp = Boss.hp;
            ShowBossHp();
        }
        GetBulletInfo(hero.bulletNum);
    }

    /// <summary>The road is over: nothing on the screen counts any more.</summary>
    internal void Clear()
    {
        foreach (GameObject part in new[] { bulletDi.gameObject, NormalInfo, BossInfo }) part.SetActive(false);
    }

    public void CheckSlider()
    {
        for (int i = 0; i < diList.Count; i++)
        {
            // Only the last character is compared, so p_Num must have one digit: 3 picks the bar
            // whose name ends in "3". The index found also selects the image in sliderList, so
            // both lists must have the same order.
            bool isOurs = diList[i].name[^1..] == RoadPool._instance.p_Num.ToString();
            diList[i].SetActive(isOurs);
            if (isOurs) _index = i;
        }
        foreach (Image bar in sliderList) bar.fillAmount = 0;
    }

    /// <summary>
    /// The share of the way is a plain quotient of x positions, which takes the road to start at x
    /// = 0. A hero at 30 with the end at 120 fills 0.25.
    /// </summary>
    public override void Update() => sliderList[_index].fillAmount = Player._instance.transform.position.x / RoadPool._instance.End.position.x;

    internal void ShowBossHp()
    {
        // A boss that is gone leaves an empty bar, provided one was measured before; without
        // either, the bar stays as it is. The cast keeps the fraction: 30 of 120 gives 0.25, not
        // 0.
        if (Boss != null || maxHp > 0) hpSlider.fillAmount = Boss == null ? 0 : (float)Boss.hp / maxHp;
    }

    public void SetBulletList(int num)
    {
        // Each bullet takes 28 in width, and the backing is 50 wider: 6 bullets give 168 and 218.
        bulletList.sizeDelta = new Vector2(28 * num, 38);
        bulletDi.sizeDelta = new Vector2(28 * num + 50, 49);
    }

    public void GetBulletInfo(int num)
    {
        SetBulletList(num);
        // The old icons go first, so that the list holds exactly the bullets of the new magazine.
        foreach (GameObject bullet in UIbulletInfos) Destroy(bullet);
        UIbulletInfos = new();
        for (int i = 0; i < num; i++) UIbulletInfos.Add(UIPool.instance.CreateItem(3, content));
    }

    /// <summary>The last bullet that is still full leaves.</summary>
    public void ReduceBullet()
    {
        for (int i = UIbulletInfos.Count - 1; i >= 0; i--)
        {
            var bullet = UIbulletInfos[i].GetComponent<UIItem>();
            // Passes over bullets that are hidden, scaled or already leaving. A second shot during
            // the clip therefore takes the next bullet and not the same one again.
            if (!bullet.bulletShow.activeSelf || bullet.bulletShow.transform.localScale != Vector3.one || bullet.bulletAnima.IsPlaying("bulletHide")) continue;
            bullet.bulletAnima.Play("bulletHide");
            StartTask(UIManager.Instance.AnimListener(bullet.bulletAnima, "bulletHide", () =>
            {
                // GetBulletInfo may have destroyed the icon while its clip was still playing.
                if (bullet != null) bullet.bulletShow.SetActive(false);
            }));
            return;
        }
    }

    /// <param name="fontIndex">0 and 1 praise; 2 counts head shots.</param>
    public void SetTipFont(int fontIndex, Vector3 pos, int num)
    {
        bool counts = fontIndex == 2;
        text_Num.gameObject.SetActive(counts);
        text_X.gameObject.SetActive(counts);
        if (counts)
        {
            text_X.font = text_Num.font = TipFonts[2];
            text_Num.text = num.ToString();
        }
        headImage.sprite = GameInfo._instance.headSprites[fontIndex];
        // The main camera turns the place in the world into a point on the screen, and the UI
        // camera turns that into a point on the canvas. If this fails, the tip keeps its former
        // position.
        if (!((Rectangle)canvas_UI.transform).ScreenToLocal(camera_Main.WorldToScreenPoint(pos), camera_UI, out Vector2 at)) return;
        // Keeps the tip within the sides. At x = 300 a head shot count moves to 270 and is held at
        // 230, while praise is held at 270.
        at.x = counts ? Math.Clamp(at.x - 30, -250, 230) : Math.Clamp(at.x, -270, 270);
        ((Rectangle)shootHead).anchoredPosition = new Vector2(at.x, at.y + 150);
    }

    /// <summary>The tip, with its clip from the beginning. Nobody is praised once a hostage has fallen.</summary>
    internal void ShowTip(int fontIndex, Vector3 pos, int num)
    {
        // Comes before the check, so a tip that is still showing disappears even when no new one
        // may follow.
        shootHead.gameObject.SetActive(false);
        if (GameInfo._instance.isHostageDead) return;
        shootHead.gameObject.SetActive(true);
        SetTipFont(fontIndex, pos, num);
    }

    /// <summary>"Nice" or "impossible", as chance has it.</summary>
    public void Praise(Vector3 pos)
    {
        int which = Chance.Range(0, 2);
        // ShowTip checks for a dead hostage too, but only for the picture; the sound needs its own
        // check.
        if (!GameInfo._instance.isHostageDead) SoundManager.Instance.Play(which == 0 ? SoundId.Nice : SoundId.Impossible);
        ShowTip(which, pos, 0);
    }

    public void OnBtnListener(GameObject btn)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        Player hero = Player._instance;
        switch (btn.name)
        {
            // A second press during the pause would store 0 in _timeScale, and "GoOnBtn" could
            // then not set time going again. Hence the condition.
            case "PauseBtn" when Clock.timeScale != 0 && hero.gameStart:
                SoundManager.Instance.PauseFoot();
                _timeScale = Clock.timeScale;
                Clock.timeScale = 0;
                PauseUI.SetActive(true);
                break;
            case "GoOnBtn":
                // A hero in the air makes no steps, so the sound stays paused during a jump.
                if (!hero.isJump) SoundManager.Instance.UnPauseFoot();
                Clock.timeScale = _timeScale;
                PauseUI.SetActive(false);
                break;
            case "ReturnMainBtn":
                // The pause has stopped time, and it must run again before the main layer is
                // shown.
                Clock.timeScale = 1;
                hero.Init();
                PauseUI.SetActive(false);
                GameInfo._instance.DesAllDead();
                GameInfo._instance.StartGame();
                UIManager.Instance.ShowLayer<MainLayer>(null);
                break;
        }
    }
}
