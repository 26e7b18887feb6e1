namespace AttackHole;

/// <summary>How the hole grows: experience makes player levels, and each of them a wider and quicker hole.</summary>
public class PlayerMove : Component
{
    /// <summary>The hole may be steered, and the time runs.</summary>
    [NotStored] public bool StartMove;

    [NotStored] public float fPlayerLevel, fSizeLevel, fSpeedLevel;

    /// <summary>Of the hole's steps.</summary>
    [NotStored] public float fmultspeed = 1;

    /// <summary>Of the opening and all that belongs to the hole, and of the view when it next widens.</summary>
    [NotStored] public float flastsize = 1, fcamerasize = 1;

    /// <summary>The first touch was seen.</summary>
    [NotStored] public bool bOnmove;

    /// <summary>From the level's row: the hole grows slower beyond twice this and no more from four times this on.</summary>
    [NotStored] public int nLevelmax;

    /// <summary>It grows slower already.</summary>
    [NotStored] public bool bsizemax;

    /// <summary>How often the picture in the hole repeats.</summary>
    [NotStored] public float ftempsize;
    [NotStored] public float flevelID;

    /// <summary>Steps done of the speed-up that runs.</summary>
    [NotStored] public int ncount;

    const int SpeedSteps = 10;

    static GameManager game => GameManager.Getinstance;
    static Transform view => game.transPlayer.GetChild(0);
    static Transform visual => game.transPlayer.GetChild(1);

    /// <summary>Where the hole stops growing.</summary>
    bool isFullGrown => fSizeLevel >= 4 * nLevelmax;

    public override void Awake()
    {
        Clock.targetFrameRate = 60;
        game.playerMove = this;
    }

    public override void Start()
    {
        StartMove = bOnmove = bsizemax = false;
        game.transPlayer = game.blackHole.transform;
        (fPlayerLevel, ncount) = (0, 0);
        LevelData.Levels level = LevelData.GetData();
        (flevelID, nLevelmax) = (level.nLevelID, level.nWeaponMaxlevel);
        fSizeLevel = fSpeedLevel = level.nLevelSize;
        int grown = level.nLevelSize - 1;
        fmultspeed = grown * (flevelID < 10 ? 0.15f : 0.2f) + 1;
        ftempsize = grown * 0.04f + 0.1f;
        flastsize = fcamerasize = game.blackHole.fscale = grown * 0.4f + 1;
        CallLater(nameof(LateInit), 0.05f);
    }

    /// <summary>Once the hole has chosen its material.</summary>
    public void LateInit()
    {
        game.blackHole.CreateMesh();
        game.blackHole.shown.SetTextureScale("_MainTex", new Vector2(ftempsize, ftempsize));
        visual.localScale = Vector3.one * flastsize;
        view.localScale = Vector3.one * ViewSize();
    }

    float ViewSize() => (flastsize - 1) * 0.5f + 1;

    /// <summary>The stick tells each press; only the first counts.</summary>
    public void PlayerStartMove()
    {
        if (bOnmove) return;
        bOnmove = StartMove = true;
    }

    public void PlayerLevelUp()
    {
        game.levelUpNum++;
        fPlayerLevel++;
        PlayerLevelUpUI();
        PlayerSizeUp();
    }

    public void PlayerLevelUpUI()
    {
        if (flevelID == 1 && game.isFirstLevelUp)
        {
            game.isFirstLevelUp = false;
            GameObject banner = Canvasmanager.LevelUpText.gameObject;
            banner.SetActive(true);
            banner.transform.TweenLocalPositionAxis(0, 0, 5).OnEnd(() => banner.SetActive(false));
        }
        Transform text = Canvasmanager.sizeUpText;
        text.localScale = new Vector3(text.localScale.x * 1.2f, text.localScale.y * 1.2f, 1);
        GameObject copy = Copy(text.gameObject, Canvasmanager.sizeUp);
        (copy.transform.localScale, copy.transform.localPosition) = (Vector3.one, Vector3.zero);
        copy.SetActive(true);
        copy.transform.TweenLocalPositionAxis(1, 250, 1).Ease(Ease.Linear).OnEnd(() => copy.SetActive(false));
    }

    public void PlayerSizeUp()
    {
        fSizeLevel++;
        if (fSizeLevel > 2 * nLevelmax + 1) bsizemax = true;
        if (!isFullGrown) PlayerSpeedUp();
        if (Weapons.WeaponCanDownList.TryGetValue((int)fSizeLevel, out string weapon) && Weapons.WeaponTypeList.ContainsKey(weapon)) ShowUnlocked(Canvasmanager.unlockTips.Find(weapon));
        SoundManager.Ins.PlaySoundByLevelUp(SoundType.sizeUP, false);
        if (bsizemax && isFullGrown) Log.Info("到头了");
        else
        {
            Log.Info(bsizemax ? "软上限升级" : "正常升级");
            ftempsize += bsizemax ? 0.01f : flevelID <= 10 ? 0.03f : 0.04f;
            TileTo(ftempsize, 1);
        }
        SizeUp();
        visual.TweenScale(flastsize, 1);
        if (game.levelUpNum > 1)
        {
            game.levelUpNum = 0;
            CameraChange();
        }
        SizeUpEffect();
    }

    /// <summary>The icon of a weapon that now falls pops up for a while.</summary>
    static void ShowUnlocked(Transform icon)
    {
        if (icon == null) return;
        icon.SetParent(Canvasmanager.unlockTipsShow, false);
        Transform picture = icon.Find("Icon");
        picture.localScale = Vector3.zero;
        picture.TweenScale(1, 0.25f).OnEnd(() => picture.TweenScale(0, 0.25f).Delay(2.5f).OnEnd(() => icon.SetParent(Canvasmanager.unlockTips, false)));
    }

    static void TileTo(float size, float seconds)
    {
        Material shown = game.blackHole.shown;
        Tweens.To(() => shown.GetTextureScale("_MainTex"), v => shown.SetTextureScale("_MainTex", v), new Vector2(size, size), seconds).TiedTo(game.blackHole);
    }

    public void SizeUp()
    {
        if (bsizemax && isFullGrown) return;
        flastsize += bsizemax ? 0.1f : flevelID <= 10 ? 0.3f : 0.4f;
        game.blackHole.fscale = flastsize;
        game.blackHole.CreateMesh();
    }

    /// <summary>The view widens.</summary>
    public void CameraChange()
    {
        CameraChange camera = game.cameraChange;
        if (bsizemax)
        {
            if (isFullGrown || (int)fSizeLevel % 2 == 0) return;
            if (camera.bchangesmall) view.TweenScale(fcamerasize, 1);
            fcamerasize += 0.1f;
            return;
        }
        if (camera.bchangesmall) view.TweenScale(ViewSize(), 1);
        else if (camera.nstartlevel + 2 < camera.nmaxlevel && fSizeLevel - 2 < camera.nmaxlevel) view.TweenScale(ViewSize() + 0.4f, 1);
        else if (fSizeLevel - 2 == camera.nmaxlevel) view.TweenScale((camera.nmaxlevel + 1) * 0.2f + 1, 1);
        fcamerasize += 0.2f;
    }

    public void SizeUpEffect()
    {
        ParticleSystem effect = game.blackHole.sizeffect;
        float size = visual.localScale.x;
        effect.transform.localScale = Vector3.one * (0.35f * size);
        for (int i = 0; i < 2; i++) effect.transform.GetChild(i).localScale = Vector3.one * (0.035f * size);
        effect.Play();
    }

    public void PlayerSpeedUp()
    {
        fSpeedLevel++;
        if (bsizemax) fmultspeed += 0.05f;
        else GraduallySpeedUp();
        Log.Info("等级提升，速度加快 ：" + fSpeedLevel);
    }

    /// <summary>Kept: speed-ups that overlap share their steps.</summary>
    public void GraduallySpeedUp()
    {
        if (ncount >= SpeedSteps)
        {
            ncount = 0;
            return;
        }
        ncount++;
        fmultspeed += flevelID < 10 ? 0.015f : 0.02f;
        CallLater(nameof(GraduallySpeedUp), 0.15f);
    }

    /// <summary>For the fight the hole is as small as at first; then the view sinks, and the giant comes.</summary>
    public void StageChange()
    {
        game.blackHole.fscale = 1;
        view.TweenScale(1, 0.5f);
        visual.TweenScale(1, 0.5f);
        TileTo(0.1f, 0.5f);
        game.blackHole.CreateMesh();
        transform.GetChild(2).TweenLocalPositionAxis(1, -0.1f, 0.5f).OnEnd(game.cameraChange.ChangeCameraBattle);
        game.ring.GetComponent<MeshCollider>().enabled = true;
    }
}
