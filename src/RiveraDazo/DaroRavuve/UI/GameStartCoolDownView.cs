/*
 * Counts whole seconds down on a label, then hides the panel and runs the callback. The running
 * count is kept in cor, and a new call stops the old one, whose callback then never runs.
 */
using System.Collections;
using System.Globalization;

namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Counts the last seconds before something begins.</summary>
public class GameStartCoolDownView : Component
{
    public static GameStartCoolDownView instance;

    /// <summary>Sounds whenever it is switched on.</summary>
    public GameObject coolDownSoundEff;

    /// <summary>Lies in the panel that comes and goes.</summary>
    public Label StartingCoolingDownText;
    RunningTask cor;

    GameObject panel => StartingCoolingDownText.transform.parent.gameObject;

    public override void Awake()
    {
        instance = this;
        panel.SetActive(false);
        if (coolDownSoundEff != null) coolDownSoundEff.SetActive(false);
    }

    /// <param name="time">Seconds, rounded.</param>
    public void ShowStartingCoolingDown(float time, Action callback)
    {
        if (coolDownSoundEff != null)
        {
            // Off and on again, as the sound may still be on from the last count and starts only
            // on being switched on.
            coolDownSoundEff.SetActive(false);
            coolDownSoundEff.SetActive(true);
        }
        SceneCoroutineHelper.Instance.stopCoroutine(cor);
        // Halves round to the even number: 2.5 counts from 2, 3.5 from 4. At 0 no number is shown
        // and the callback follows directly.
        cor = SceneCoroutineHelper.Instance.startCoroutine(Count((int)MathF.Round(time), callback));
    }

    IEnumerator Count(int seconds, Action callback)
    {
        for (; seconds > 0; seconds--)
        {
            panel.SetActive(true);
            StartingCoolingDownText.text = seconds.ToString(CultureInfo.InvariantCulture);
            yield return Wait.Seconds(1);
        }
        panel.SetActive(false);
        callback?.Invoke();
    }
}
