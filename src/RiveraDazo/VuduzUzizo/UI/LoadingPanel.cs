/*
 * Loads the shared resources in three stages, each started by the end of the one before. Show
 * requests the textures; the last one's callback requests the sounds, and the last sound's
 * callback loads LevelPanel, after which LoadComplete sets up the managers and closes this panel.
 * completeCount runs through the stages, and realProcess is its share of total, which Update lets
 * the bar follow. Show also asks for the panel to be hidden at once, but the stages go on in the
 * callbacks.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>Fetches what all screens share, and then lets the first level begin.</summary>
public class LoadingPanel : BasePanel
{
    /// <summary>How quickly the bar follows.</summary>
    public float Speed = 1;

    // Folder and name in turn.
    static readonly string[] resTexture = InFolder("Texture/", "img_q_02", "img_q_03", "Tex_Blue", "Tex_Gray", "Tex_Yellow", "Heart", "Img_Pow", "help05", "help17", "help22", "help25", "help40", "help41", "help42", "help43", "help44", "help50", "help53", "SignInSleep", "SignInAwake");
    static readonly string[] resSound = InFolder("Audio/", "Click", "Coins", "Endlihua", "Failure", "Success01", "Success02", "Success03", "Success04", "Success05", "Tips", "win");

    Slider process;
    Image icon;
    Label processTxt;
    Vector3 initPos, targetPos;
    int completeCount, total;
    float realProcess;

    /// <summary>
    /// Given "Audio/", "Click" and "Tips" it returns "Audio/", "Click", "Audio/", "Tips"; so the
    /// loops step by 2 and the counts are halved.
    /// </summary>
    static string[] InFolder(string folder, params string[] names) => names.SelectMany(name => new[] { folder, name }).ToArray();

    public override void InitComponents()
    {
        FindComponent<Slider>();
        FindComponent<Image>();
        FindComponent<Label>();
        (process, icon, processTxt) = (GetUIComponent<Slider>("Process"), GetUIComponent<Image>("Img_Icon"), GetUIComponent<Label>("Txt_Precent"));
        // 20 textures, 11 sounds and 1 for LevelPanel make 32.
        total = (resTexture.Length + resSound.Length) / 2 + 1;
    }

    public override void Show(object info)
    {
        (initPos, targetPos) = (icon.transform.localPosition, transform.Find("IconTarget").localPosition);
        AnalysisCenter.Instance.OnFirstEnterLoading();
        for (int i = 0; i < resTexture.Length; i += 2) Pool.Instance.LoadResAsync<Texture>(resTexture[i], resTexture[i + 1], OnTexCompleted);
        UIManager.Instance.Hide(UIDefine.LoadingPanel);
    }

    public override void Hide(object info) => AnalysisCenter.Instance.OnFirstEnterMain();

    public void OnTexCompleted()
    {
        // The collection may have been closed meanwhile.
        if (this == null || ++completeCount != resTexture.Length / 2) return;
        // The bar's goal moves only when the last texture is in: 20 / 32 = 0.625.
        realProcess = (float)completeCount / total;
        Log.Info("LoadingPanel OnTexCompleted===================================:" + completeCount);
        for (int i = 0; i < resSound.Length; i += 2) Pool.Instance.LoadResAsync<SoundClip>(resSound[i], resSound[i + 1], OnSoundCompleted);
    }

    public void OnSoundCompleted()
    {
        if (this == null) return;
        realProcess = (float)++completeCount / total;
        // One is still missing, the LevelPanel: at 31 of 32 the share is about 0.97, below the
        // 0.99 that Update asks for.
        if (completeCount != total - 1) return;
        Log.Info("LoadingPanel OnSoundCompleted----------------------------:" + completeCount);
        UIManager.Instance.LoadAsync<LevelPanel>(UIDefine.LevelPanel, UILayer.mid, _ =>
        {
            Log.Info("Load LevelPanel success");
            realProcess = (float)++completeCount / total;
            LoadComplete();
        });
    }

    public override void Update()
    {
        base.Update();
        // Moves by a part of what is left, so the value nears its goal ever more slowly; hence
        // 0.99 and not 1 below.
        process.value = Maths.Lerp(process.value, realProcess, Speed * Clock.deltaTime);
        processTxt.text = MathF.Round(process.value * 100) + "%";
        icon.transform.localPosition = Vector3.Lerp(initPos, targetPos, process.value);
        if (process.value >= 0.99f && realProcess >= 0.99f) LoadComplete();
    }

    // For services that tell of adverts.
    public void OnInitAd() { }

    public void LoadComplete()
    {
        // The four Init calls come before RES_LOADED, so that its listeners find the managers set
        // up.
        LevelConfig.Instance.Init();
        UIManager.Instance.Init();
        ParticleMgr.Instance.Init();
        LevelMgr.Instance.Init();
        EventManager.Instance.TriggerEvent(EventDefine.RES_LOADED);
        UIManager.Instance.Close(UIDefine.LoadingPanel, null);
    }
}
