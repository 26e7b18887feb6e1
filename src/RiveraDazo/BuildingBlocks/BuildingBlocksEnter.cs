using Ostrel.Script;
using RiveraDazo.Kits;
using vusk;

namespace BuildingBlocks;

/// <summary>Drag blocks into place, press start, and hope: a small bear walks over them to the honey.</summary>
public class BuildingBlocksEnter : GameEntry<BuildingBlocksEnter>, IFTinyNet, IGoesBack
{
    const string Folder = "riveradazo/buildingblocks/";

    public static float bgmVolume = 1;

    /// <summary>On the start button, for the hint and its panel, and on the button that closes it. The client gives them.</summary>
    public string startStr = "", tipStr = "", btnStr = "";

    protected override string template => Folder + "prefab/levelcomponents/gameroot.prefab";

    protected override void Begin()
    {
        if (levelId < 1 || levelId > LevelController.Instance.levelPrefabs.Length)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        loader(Folder + "art/bgm.mp3", PlayMusic);
        LevelController.Instance.InstantiateTargetLevel(levelId);
        Dictionary<string, Action> events = Commands();
        events["Success"] = Success;
        gameObj.GetComponent<LevelEnter>().Init(levelId, events);
        ShowTips(tipStr, startStr, btnStr);
        state = GAME_STATE.PLAYING;
        Persist(gameObj);
    }

    void PlayMusic(EngineObject clip)
    {
        var music = gameObj.AddComponent<SoundSource>();
        (music.volume, music.clip, music.loop) = (bgmVolume, (SoundClip)clip, true);
        music.Play();
    }

    /// <summary>Closes the hint: what was built stays.</summary>
    public bool GoBack() => gameObj != null && TipPanel.Instance.Exists(out TipPanel hint) && hint.Close();

    public void Success()
    {
        if (state != GAME_STATE.FINISH) Log.Info("Success");
        End(true);
    }

    public void ShowTips(string tipStr, string startStr, string btnStr)
    {
        (this.tipStr, this.startStr, this.btnStr) = (tipStr, startStr, btnStr);
        if (gameObj == null) return;
        var texts = gameObj.GetComponent<LevelEnter>();
        texts.btnStartText.text = startStr;
        texts.btnTips.text = texts.titleText.text = tipStr;
        texts.btnText.text = btnStr;
    }
}
