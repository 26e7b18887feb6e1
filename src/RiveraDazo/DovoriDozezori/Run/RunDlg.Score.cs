/*
 * Keeps three short-lived displays over the level: money just won, the combo and the boss's
 * strength. Money and combo are fed by calls from the game and run out by frame counts in
 * CountMoney and CountCombo, which the dialog's Update calls, so a pause holds them. The boss's
 * bar needs ShowBossBlood first, as ReduceBossBlood divides by the full strength set there.
 */
namespace DovoriDozezoriEnter;

/// <summary>What is counted while it happens: kills in a row, money, the boss's strength.</summary>
public partial class RunDlg
{
    public GameObject topMoney;
    public Label topMoneyText;
    public double topMoneyNum;

    /// <summary>Frames.</summary>
    public int topMoneyShowTime = 60, _topMoneyShowTime;
    [NotStored] public bool topMoneyShowBool;

    public GameObject comboObj;
    public Label comboText;
    public Animator comboAnim;
    [NotStored] public bool comboBool;

    /// <summary>Frames from one kill to the next, at most.</summary>
    public int comboTimeAll = 180, comboTime;
    public int comboNum;

    /// <summary>The banner for two, three and four kills in one dash.</summary>
    public Animator killAnim;
    public Image killNum;
    public List<Sprite> killSpriteList = new();

    public GameObject bossBlood;
    public Image bossFillAm;
    public Label bossBloodNolume;

    /// <summary>All of the boss's strength, and what was shown last.</summary>
    public float bloodNolume, bloodNolume1, bossFillA;
    Tween mReduceBloodSequence;

    void CountMoney()
    {
        topMoney.SetActive(topMoneyShowBool);
        if (!topMoneyShowBool) return;
        // Each new reward sets the count back to 0, so the sum stays up until 60 frames pass
        // without one.
        if (++_topMoneyShowTime < topMoneyShowTime)
        {
            // Only the display is rounded up: 2.3 and 1.5 show as +4, while 3.8 goes to the
            // player's money.
            if (topMoneyNum > 0) topMoneyText.text = "+" + Math.Ceiling(topMoneyNum);
            return;
        }
        _topMoneyShowTime = 0;
        topMoneyShowBool = false;
        topMoneyNum = 0;
    }

    public void AddTopMoneyNum(double num)
    {
        if (PlayerControl.instance.REWARD_UP) num *= 2;
        topMoneyShowBool = true;
        _topMoneyShowTime = 0;
        topMoneyNum += num;
        thisAppData.moneyNum += num;
    }

    public void LvAddMoneyNum(int num) => lvMoneyNum += num;

    public void StartCombo()
    {
        comboObj.SetActive(true);
        comboBool = true;
        comboTime = 0;
        comboNum++;
        // Kills one to four each take the next sound after combo1, so these four values must stay
        // in a row in SoundId; later kills play none here.
        if (comboNum <= 4) SoundManager.instance.Play(SoundId.combo1 + comboNum - 1);
        comboText.text = comboNum.ToString();
        comboAnim.Play("ComoIn", 0, 0);
    }

    void CountCombo()
    {
        if (!comboBool || ++comboTime < comboTimeAll) return;
        comboAnim.Play("ComoOut");
        ForgetCombo();
    }

    void ForgetCombo()
    {
        comboBool = false;
        comboTime = comboNum = 0;
    }

    public void ShowKillAnim(int index)
    {
        // Off and on again, so that a banner still showing starts anew.
        killAnim.gameObject.SetActive(false);
        killAnim.gameObject.SetActive(true);
        killNum.sprite = killSpriteList[index];
    }

    public void ShowBossBlood(float value)
    {
        bloodNolume = bloodNolume1 = value;
        bossBlood.SetActive(true);
        bossBloodNolume.text = value.ToString();
        bossFillAm.fillAmount = 1;
    }

    /// <summary>
    /// With a full strength of 100, an hp of 40 moves the bar to 0.4 and counts the number down
    /// from the last value to 40 in half a second.
    /// </summary>
    public void ReduceBossBlood(float hp)
    {
        bossFillA = hp / bloodNolume;
        bossFillAm.TweenFill(bossFillA, 0.5f);
        // The old count has to stop first, or two would write the same label.
        mReduceBloodSequence?.Stop();
        float shown = bloodNolume1;
        bloodNolume1 = Math.Max(hp, 0);
        mReduceBloodSequence = Tweens.To(() => shown, v => bossBloodNolume.text = Math.Max(0, (int)(shown = v)).ToString(), hp, 0.5f).TiedTo(gameObject).OnEnd(() =>
        {
            // Reads the field rather than the tween's number, so the bar hides only if the latest
            // hit left nothing.
            if (bloodNolume1 <= 0) bossBlood.SetActive(false);
        });
    }
}
