using System.Collections;

namespace RunAndShootEnter;

/// <summary>The screen of a run.</summary>
public class PlayWindow : Component
{
    public static PlayWindow Instance;

    public override void Awake() => Instance = this;
    public override void OnEnable() => StartTask(Begin());

    static IEnumerator Begin()
    {
        yield return Wait.Seconds(0.2f);
        GameMgr.Instance.StartPlayerGame();
    }

    public void UpdateBossHP(float percent) { }
    public void SetPlayerInfoAdd(int attackNum, int hpNum) { }
    public void OpenRevivePanel() { }
    public void GoToResultDlg() { }
}
