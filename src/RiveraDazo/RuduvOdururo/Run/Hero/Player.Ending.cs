using System.Collections;

namespace RuduvOdururoEnter;

// How a road ends.
public partial class Player
{
    /// <summary>Seconds of a won road that the client still shows.</summary>
    const float Feast = 3;

    /// <summary>He has been hit, and nothing else can happen to him.</summary>
    public bool isHit;

    /// <summary>He runs or leaps, and the road is not decided yet.</summary>
    internal bool isInDanger => gameStart && !isHit && !isPass;

    public void PassNormal()
    {
        PassInit();
        PlayState("winner" + Chance.Range(0, 3));
        UIManager.Instance.UICaiDai();
        Earn();
        CameraPos.TweenLocalPosition(new Vector3(followPos.position.x, followPos.position.y, followPos.localPosition.z + 5), 1).Ease(Ease.SineOut);
        StartTask(After(Feast, true));
    }

    /// <summary>One sees what the road was worth.</summary>
    void Earn()
    {
        UIManager.Instance.ShowDlg<TopDlg>(null);
        MainLayer._instance.CoinCollect(ResultLayer.Reward(_currentPoint, isBoss, killNum, hitNum, headKillNum).coins);
    }

    public void PassShop()
    {
        PassInit();
        PlayState("stand");
        UIManager.Instance.ShowLayer<ResultLayer>(null);
    }

    public void PassInit()
    {
        RunLayer._instance.Clear();
        Advance("过关+1...");
        AppData.Instance._index = _index = 0;
        Clock.timeScale = 1;
        gameStart = false;
        Halt();
        SoundManager.Instance.PauseFoot();
        Win();
        lineRenderer.points.Clear();
        rotateObj.rotation = Rotation.Euler(0, 90, 0);
        Smoke.SetActive(false);
    }

    /// <summary>From now on nothing hurts him, and who leaves keeps the win. A last bullet of one who has fallen wins nothing.</summary>
    internal void Win()
    {
        if (isHit) return;
        isPass = true;
        RuduvOdururoEnter entry = RuduvOdururoEnter.Instance;
        entry.Celebrate();
        entry.passed?.Invoke(entry.levelId);
    }

    /// <summary>To the next level; after the last one to the first.</summary>
    internal static void Advance(string logged)
    {
        AppData data = AppData.Instance;
        if (data.CurrentPoint < data.MaxPoint)
        {
            data.CurrentPoint++;
            Log.Info(logged);
            return;
        }
        if (data.MaxPoint < RoadPool._instance.roadList.Count - 1)
        {
            data.CurrentPoint = ++data.MaxPoint;
            Log.Info("下一关...");
        }
        else
        {
            data.CurrentPoint = 0;
            Log.Info("回到第一关...");
        }
        Log.Info("过最高关+1...");
    }

    /// <summary>Shot, pierced, or guilty of a hostage's death: he falls, and the road is lost. Nothing happens to one who has won or fallen already.</summary>
    /// <param name="push">The way in which he falls.</param>
    /// <param name="at">Where it hits him.</param>
    public void Die(Vector3 push, Vector3 at)
    {
        if (!isInDanger) return;
        isHit = true;
        lineRenderer.points.Clear();
        PlayState("die");
        RunLayer._instance.hurt.Play("HittedEffect", 0, 0);
        var body = rotateObj.GetComponent<Body>();
        (body.isKinematic, body.useGravity) = (false, true);
        body.AddForceAt(push * 0.03f, at, ForceMode.Impulse);
        Clock.timeScale = 1;
        Halt();
        SoundManager.Instance.PauseFoot();
        gameStart = false;
        DieLoad();
    }

    public void DieLoad()
    {
        Clock.timeScale = 0.5f;
        CameraPos.TweenLocalPositionAxis(2, followPos.localPosition.z + 2.5f, 0.5f);
        StartTask(After(1, false));
    }

    IEnumerator After(float seconds, bool won)
    {
        yield return Wait.Seconds(seconds);
        if (!won)
        {
            Clock.timeScale = 1;
            UIManager.Instance.HideDlg<TipDlg>(false);
        }
        UIManager.Instance.OnClose(won);
    }
}
