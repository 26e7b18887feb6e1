/*
 * Starts a run as soon as the layer is shown: OnShow goes straight to OnBtnListener, which needs
 * no button. That method splits ScenesInfo's level number, fills ScenesInfo and AppData with the
 * scene's values, swaps this layer for RunDlg and readies the hero. ScenesInfo.lv_Id must be set
 * beforehand.
 */
namespace DovoriDozezoriEnter;

/// <summary>Turns the client's number into a scene and a level within it, and begins that at once.</summary>
public class MainNewLayer : BaseLayer
{
    /// <summary>Levels of a scene, and how many scenes there are. Higher numbers begin with the first again.</summary>
    public const int Levels = 60, Scenes = 4;

    public static MainNewLayer instance;

    public int lvNum;
    public List<int> lvNumList = new(), bossLv = new();
    public string str = "";

    public override void Awake() => instance = this;

    public override void OnShow(object obj)
    {
        base.OnShow(obj);
        OnBtnListener(null);
    }

    public void OnBtnListener(GameObject btn)
    {
        ScenesInfo scenes = ScenesInfo.instance;
        AppData data = AppData.instance;
        PlayerControl player = PlayerControl.instance;
        // Taking one off first keeps a scene's last level in its scene: 60 gives scene 0, level
        // 60; 61 gives scene 1, level 1; 240 gives scene 3, level 60.
        int scene = (scenes.lv_Id - 1) / Levels % Scenes;
        data.lv_Id = (scenes.lv_Id - 1) % Levels + 1;
        if (player != null) player.lv_Id = data.lv_Id;
        Log.Info("大场景--" + scene);
        // The callback looks up RunDlg.instance only when it runs, because the dialog is not shown
        // until further down.
        player.mCameraMove(() =>
        {
            RunDlg.instance.preventBtnBool = false;
            if (data.teachingBool) RunDlg.instance.runCountDown.goTimeBool = true;
            RunDlg.instance.StartGame();
        }, CameraState.End);
        player.mCamera.gameObject.SetActive(true);

        scenes.scenesId = scenes.themeIndex = scene;
        scenes.killNum = scenes.totaldamage = 0;
        // Scene 3 matches no case, so no music is requested there.
        SoundId? music = scene switch { 0 => SoundId.BGM01, 1 => SoundId.BGM02, 2 => SoundId.BGM03, _ => null };
        if (music is { } id) SoundManager.instance.Play(id, true);
        lvNum = scenes.allLv = data.scenesLevelAll[scene];
        // Scenes 0 and 3 share the grassland list.
        bossLv = scene switch { 1 => data.snowBoss, 2 => data.OfficeBoss, _ => data.grasslandBoss };
        Log.Info(data.lv_Id);
        SoundManager.instance.Play(SoundId.UIBtn);
        DatasInfo.instance.skillChoose = false;

        UIManager.instance.HideLayer<MainNewLayer>(false);
        UIManager.instance.ShowDlg<RunDlg>(null);
        RunDlg.instance.RefreshNowLv();
        player.Init(0);
        player.Recovery();
        UIManager.instance.firstBool = false;
        RunDlg.instance.Init();
        player.HideShield();
        RunDlg.instance.lvMoneyNum = 0;
    }
}
