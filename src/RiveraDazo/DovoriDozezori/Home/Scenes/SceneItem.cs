/*
 * Shows how far a scene is done, opens its lock when the scene before is finished, and starts a
 * run on a click. Init draws the card and ends in UnLock, which plays the animation and stores the
 * opening only in its callback. BtnClick first fills ScenesInfo, then builds the level strip from
 * it, and then brings up the run dialog; the strip depends on that order.
 */
namespace DovoriDozezoriEnter;

/// <summary>The card of a scene. It opens once all levels of the one before are done.</summary>
public class SceneItem : Component
{
    /// <summary>
    /// Kinds of strip entries; adding 1 gives the pool's item number, so a spacer is item 0.
    /// </summary>
    const int Spacer = -1, Natural = 0, Boss = 1;

    public int index;
    public GameObject playBtn;
    public ClipPlayer lockAnim;
    public Label leveNum;
    public ParticleSystem unLockEff;
    public int lvNum;
    public List<int> lvNumList = new(), bossLv = new();

    public AppData ThisAppData => AppData.instance;

    public void Init()
    {
        unLockEff.gameObject.SetActive(false);
        ShowOpen(ThisAppData.unLockScenesBool[index]);
        int all = ThisAppData.scenesLevelAll[index];
        // Capped at the total: 12 done of 10 reads 10/10.
        leveNum.text = Math.Min(ThisAppData.scenesLevelOK[index], all) + "/" + all;
        UnLock();
    }

    void ShowOpen(bool open)
    {
        lockAnim.gameObject.SetActive(!open);
        playBtn.SetActive(open);
    }

    public void UnLock()
    {
        AppData data = ThisAppData;
        // Stops if the scene is open already, is the first, or follows one with levels left. The
        // test for index 0 must come before the look at index - 1.
        if (data.unLockScenesBool[index] || index == 0 || data.scenesLevelOK[index - 1] < data.scenesLevelAll[index - 1]) return;
        MainLayer.instance.unLockSceneIng = true;
        lockAnim.Play("LockAnim2");
        StartTask(UIManager.instance.AnimListener(lockAnim, "LockAnim2", () =>
        {
            // Runs only after the animation. Setting unLockScenesBool here keeps later Init calls
            // from opening the scene again.
            data.lv_Id++;
            data.unLockScenesBool[index] = true;
            MainLayer.instance.unLockSceneIng = false;
            unLockEff.gameObject.SetActive(true);
            unLockEff.Play();
            ShowOpen(true);
        }));
    }

    public void BtnClick()
    {
        SDKControl.Instance.videoAdPlayingBool = false;
        lvNumList = new();
        if (MainLayer.instance.unLockSceneIng)
        {
            Log.Info("正在播放解锁动画..");
            return;
        }
        ScenesInfo scenes = ScenesInfo.instance;
        AppData data = ThisAppData;
        PlayerControl player = PlayerControl.instance;
        RunDlg run = RunDlg.instance;
        scenes.unLockScenes = false;
        data.firstGame = true;
        // The game itself starts in this callback of the camera move, not at the click.
        player.mCameraMove(() =>
        {
            player.uiPlayerCamera.SetActive(false);
            run.preventBtnBool = false;
            if (data.teachingBool) run.runCountDown.goTimeBool = true;
            run.StartGame();
        }, CameraState.End);
        player.mCamera.gameObject.SetActive(true);
        // Must be set before MakeStrip, since the strip picks its name and pictures by scenesId.
        scenes.scenesId = scenes.themeIndex = index;
        scenes.killNum = scenes.totaldamage = 0;
        // A scene beyond the third leaves the music as it is.
        SoundId? music = index switch { 0 => SoundId.BGM01, 1 => SoundId.BGM02, 2 => SoundId.BGM03, _ => null };
        if (music is { } id) SoundManager.instance.Play(id, true);
        lvNum = scenes.allLv = data.scenesLevelAll[index];
        // Scene 0 and scenes beyond 2 share the grassland bosses.
        bossLv = index switch { 1 => data.snowBoss, 2 => data.OfficeBoss, _ => data.grasslandBoss };
        SoundManager.instance.Play(SoundId.UIBtn);
        DatasInfo.instance.skillChoose = false;
        MakeStrip();
        UIManager.instance.HideLayer<MainLayer>(false);
        UIManager.instance.ShowDlg<RunDlg>(null);
        run.RefreshNowLv();
        player.Init(0);
        player.Recovery();
        UIManager.instance.firstBool = false;
        run.Init();
        player.HideShield();
        run.lvMoneyNum = 0;
    }

    /// <summary>All levels with their bosses, between two spacers.</summary>
    void MakeStrip()
    {
        TopLevelsDlg strip = TopLevelsDlg.instance;
        strip.lvItmeList = new();
        // With 5 levels and a boss at 3 this gives -1, 0, 0, 1, 0, 0, -1, so items 0, 1, 1, 2, 1,
        // 1, 0 are made. Only the five levels enter lvItmeList, which keeps position + 1 equal to
        // the level number.
        lvNumList = [Spacer, .. Enumerable.Range(1, lvNum).Select(lv => bossLv.Contains(lv) ? Boss : Natural), Spacer];
        foreach (int kind in lvNumList)
        {
            GameObject made = UIPool.instance.CreateItem(kind + 1, strip.itemParent.transform);
            if (kind != Spacer) strip.lvItmeList.Add(made);
        }
        strip.Init(true);
    }
}
