/*
 * Each STEP_GAME_INIT message brings a field, whose crop counts are then read every updateDuration
 * seconds and turned into bar widths, percentages and the mark of the leader. Begin resets the
 * display and replaces the running updater, so that a single loop writes to the labels.
 * ForceChangeValue ends that loop and makes both percentages add up to 100.
 */
using System.Collections;
using System.Globalization;

namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Shows how much of the field the player has mown, and one computer player beside him where there is one.</summary>
public class StepMatchView : MsgBehaviour
{
    static readonly CultureInfo culture = CultureInfo.InvariantCulture;

    public Image playerProcess, enemyProcess;
    public Label playerProcessText, enemyProcessText, playerName, enemyName;

    /// <summary>Who leads.</summary>
    public Image playerRankFirstImage, enemyRankFirstImage;
    Transform contents, playerContents, enemyContents;
    StepCtrl currentStep;
    Enemy currentEnemy;

    /// <summary>Seconds.</summary>
    public float updateDuration = 0.1f;

    /// <summary>Width of a bar: at the beginning, and what a whole field adds.</summary>
    public float iniValue = 80, ProcessWidth = 180;
    RunningTask updater;

    public override void Awake()
    {
        contents = transform.Find("Contents");
        (playerContents, enemyContents) = (contents.Find("Player"), contents.Find("Enemy"));
        contents.gameObject.SetActive(false);
        AddMsg(GameEvent.STEP_GAME_INIT, senders => Begin((StepCtrl)senders[0]));
    }

    void Begin(StepCtrl step)
    {
        currentStep = step;
        contents.gameObject.SetActive(true);
        playerContents.gameObject.SetActive(true);
        SetUp(step.player, playerProcess, playerProcessText, playerName, playerRankFirstImage);
        currentEnemy = step.GetOneEnemy();
        // An enemy that exists but is switched off counts as none, and its half of the view stays
        // hidden.
        bool isRace = currentEnemy != null && currentEnemy.isActiveAndEnabled;
        enemyContents.gameObject.SetActive(isRace);
        if (isRace) SetUp(currentEnemy, enemyProcess, enemyProcessText, enemyName, enemyRankFirstImage);
        StopTask(updater);
        updater = StartTask(Follow());
    }

    void SetUp(Role role, Image process, Label text, Label name, Image rankFirst)
    {
        SetWidth(process, 0);
        text.text = "0.0%";
        name.text = role.RoleName;
        rankFirst.gameObject.SetActive(false);
    }

    /// <summary>
    /// With the widths 80 and 180, a share of 0.5 gives 80 + 180 * 0.5 = 170. The height is kept.
    /// </summary>
    void SetWidth(Image process, float share) => process.rectangle.sizeDelta = process.rectangle.sizeDelta with { x = iniValue + ProcessWidth * share };

    IEnumerator Follow()
    {
        yield return Wait.Seconds(0.3f * updateDuration);
        object wait = Wait.Seconds(updateDuration);
        while (currentStep != null)
        {
            Show();
            yield return wait;
        }
    }

    void Show()
    {
        // As a float, all keeps the divisions from dropping fractions: 30 of 120 crops give 0.25.
        float all = currentStep.allCropCount, player = currentStep.playerCropCount / all, enemy = currentStep.enemyCropCount / all;
        SetWidth(playerProcess, player);
        playerProcessText.text = Percent(player);
        // A tie goes to the enemy, also at 0 to 0.
        bool isEnemyFirst = currentStep.enemyCropCount >= currentStep.playerCropCount;
        playerRankFirstImage.gameObject.SetActive(!isEnemyFirst);
        enemyRankFirstImage.gameObject.SetActive(isEnemyFirst);
        if (currentEnemy == null || !currentEnemy.isActiveAndEnabled) return;
        SetWidth(enemyProcess, enemy);
        enemyProcessText.text = Percent(enemy);
        // Rounded apart they could make more or less than a whole.
        if (currentStep.playerCropCount + currentStep.enemyCropCount == currentStep.allCropCount) FillUp();
    }

    /// <summary>Stops, and gives the other one what the player lacks.</summary>
    public void ForceChangeValue()
    {
        // Stopped first, or the next round of Follow could write the enemy's own rounded share
        // over the filled-up text.
        StopTask(updater);
        FillUp();
    }

    /// <summary>
    /// Works from the player's text as shown, without its percent sign, which float.Parse would
    /// refuse. With 1 and 15 of 16 crops, rounding apart gives 6.3 and 93.8, which is 100.1
    /// together; here the enemy gets 93.7.
    /// </summary>
    void FillUp() => enemyProcessText.text = Percent(1 - float.Parse(playerProcessText.text[..^1], culture) / 100);

    static string Percent(float share) => (share * 100).ToString("0.0", culture) + "%";
}
