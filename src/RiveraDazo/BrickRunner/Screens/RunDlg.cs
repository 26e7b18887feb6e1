using System.Collections;

namespace BrickRunnerEnter;

/// <summary>What stands over a run: level, boards picked up, and praise.</summary>
public partial class RunDlg : BaseDlg
{
    public static RunDlg instance;

    public Label lLev, lScore;

    /// <summary>By <see cref="AdmireType"/>.</summary>
    public List<GameObject> admires = new();
    public ClipPlayer admireAni;

    /// <summary>Something rises there for each board.</summary>
    public Transform addScoreParent;
    public GameObject DropPacket;
    public int score;

    public override void Awake() => instance = this;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        Init();
    }

    public void Init()
    {
        lLev.text = ConfigManager.LevelText();
        foreach (GameObject word in admires) word.SetActive(false);
        score = 0;
        lScore.text = "0";
        DropPacket.SetActive(false);
    }

    public void BtnClick(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        // In the bonus lanes there is nothing left to lose, and a way home would lose the win.
        if (button.name == "SetBtn" && !PlayerControl.instance.gameReadyOver) UIManager.instance.ShowDlg<PauseDlg>(null);
    }

    public void PlayAdmire(int kind)
    {
        foreach (GameObject word in admires) word.SetActive(false);
        admires[kind].SetActive(true);
        if (kind == (int)AdmireType.Good) SoundManager.instance.Play(SoundId.good);
        admireAni.Play(kind == (int)AdmireType.Good ? "AdmireEnd" : "Admire");
    }

    /// <summary>One board more; the number follows it a little later.</summary>
    public IEnumerator AddScore()
    {
        AddScorePool.instance.CreateItem(0, addScoreParent, Vector3.zero);
        PlayWoodRedPacket();
        yield return Wait.Seconds(0.4f);
        lScore.text = (++score).ToString();
    }

    public void FreshBgColor(int groundId) { }
    public void InitFLOAT() { }
    public void FreshFLOAT() { }
    public void CreateOneDrop() { }
    public void InitStop() { }
    public void CancelStop() { }
}
