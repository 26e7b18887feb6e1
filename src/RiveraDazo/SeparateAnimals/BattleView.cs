/*
 * Shows the state of a round and passes button clicks on to SeparateAnimalsEnter. Start wires the
 * buttons; the other public methods only change what is seen and keep no count of time themselves.
 */
using vusk;

namespace SeparateAnimals;

/// <summary>What is written over the meadow: level, buttons, countdown and result.</summary>
public class BattleView : Component
{
    const float ShowSeconds = 0.5f;

    public Label Text_lv;
    public Button Btn_Home, Btn_ReSet;

    /// <summary>The dial.</summary>
    public GameObject DeadTime;
    public Label Text_DeadTime;
    public Image ImgWin, ImgFail;

    /// <summary>
    /// Asked anew at each click, so both buttons do nothing outside a running round.
    /// </summary>
    static bool isPlaying => SeparateAnimalsEnter.Instance.State() == GAME_STATE.PLAYING;

    public override void Start()
    {
        Btn_Home.onClick.AddListener(onBackHome);
        Btn_ReSet.onClick.AddListener(onReSet);
    }

    public void UpdateLv(int lv) => Text_lv.text = "关卡 " + lv;

    public void ShowDeadTime() => DeadTime.SetActive(true);
    public void HideDeadTime() => DeadTime.SetActive(false);

    /// <param name="pro">The seconds that are gone.</param>
    /// <param name="totoalTime">All seconds.</param>
    public void UpdateDeadTime(float pro, float totoalTime)
    {
        // Needs totoalTime above zero. With 2.5 of 10 seconds gone the dial is 0.75 full and the
        // label, rounded up, says 8; 0 appears only once no time is left.
        DeadTime.GetComponent<Image>().fillAmount = (totoalTime - pro) / totoalTime;
        Text_DeadTime.text = ((int)MathF.Ceiling(totoalTime - pro)).ToString();
    }

    public void onBackHome()
    {
        if (isPlaying) SeparateAnimalsEnter.Instance.curLevelEnter.GameOver(false);
    }

    public void onReSet()
    {
        if (isPlaying) SeparateAnimalsEnter.Instance.Reset();
    }

    public void ShowResault(bool isWin)
    {
        Image shown = isWin ? ImgWin : ImgFail;
        shown.enabled = true;
        // Grows from nothing, overshooting slightly before it settles.
        shown.rectangle.TweenScale(new Vector3(1, 1, 0), ShowSeconds).From(Vector3.zero).Ease(Ease.BackOut);
    }

    /// <summary>
    /// Hides both, as ShowResault never switches the other picture off.
    /// </summary>
    public void HideResault() => ImgWin.enabled = ImgFail.enabled = false;
}
