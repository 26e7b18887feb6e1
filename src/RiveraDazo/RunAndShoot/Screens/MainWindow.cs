/*
 * Shows the best floor and the tower's name, sets up environment and music, and then hands over to
 * the play window without waiting for a click. Enabling it refreshes the texts and starts Begin,
 * which calls OnStartGame at the end of the frame. The start button takes that same last step,
 * with a sound and a hint before it. Awake must have run by then, as it fetches the stage table
 * that RefreshLevelText reads.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>The screen before a run, which begins by itself at the end of the frame.</summary>
public class MainWindow : Component
{
    public static MainWindow Instance;

    public GameObject normalRacePanel;

    /// <summary>The best floor of the level, and its name. (The names are fixed.)</summary>
    public Label rankText, towerText;
    StageConfig _stageConfig;

    public override void Awake()
    {
        Instance = this;
        _stageConfig = Launch.Instance.ScriptableObjectAssetsCtr.stageConfig;
    }

    public override void OnEnable()
    {
        Refresh();
        EnvironmentMgr.Instance.SetEnvironment();
        StartTask(Begin());
    }

    IEnumerator Begin()
    {
        // Without this wait the window would be changed from inside its own OnEnable.
        yield return Wait.FrameEnd;
        OnStartGame();
    }

    public void Refresh()
    {
        RefreshLevelText();
        RefreshEnvironmentSet();
    }

    public void RefreshLevelText()
    {
        StageInfo stage = _stageConfig.GetInfo(GameMgr.Instance.ReturnInfoId());
        rankText.text = string.Format(RunAndShootEnter.Instance.bestFloor, GameMgr.Instance.CurRank, stage.heightRank);
        towerText.text = stage.towerName;
    }

    public void RefreshEnvironmentSet()
    {
        TestEnvironment.Instance.InitSetEnvironment();
        // Without a sound system only the music is skipped.
        if (SoundSys.Instance != null) SoundSys.Instance.PlayBGMusic(BgMusicType.main);
    }

    public void OnStartGame()
    {
        SceneControl.Instance.IsPassBoss = false;
        UIMgr.Instance.ChangeWindow(UIWindowID.Playing);
    }

    public void Btn_OnStartGameClick()
    {
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        ShowDynamicTextMgr.Instance.ShowCutPowHint();
        OnStartGame();
    }

    /// <summary>Back from the level map.</summary>
    public void MapToMainWindow()
    {
        normalRacePanel.SetActive(true);
        MapCameraFollow.Instance.isFollow = false;
        CameraControl.Instance.ChangeCamera(CameraShowType.Main);
        RefreshLevelText();
    }
}
