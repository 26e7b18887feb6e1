/*
 * Keeps the run of hits and the time it has left. Hit counts one, lets Begin open the combo or
 * Raise step up the multiplier, has Renew refill the time, and then passes the multiplied points
 * to the level. FixedUpdate runs the time down while the level plays, warns near the end, and at
 * zero resets the count and calls Hide. Knife.Ins and KnifeKingLevelEnter.Ins must be there before
 * the first hit.
 */
using Ostrel.UI;

namespace KnifeKing;

/// <summary>Counts the cuts that follow each other, shows them, and multiplies their points.</summary>
public class CaromUI : Component
{
    static CaromUI _ins;

    public static CaromUI Ins => _ins;

    /// <summary>Bounces at each hit; the light at the tip of the bar; and the panel with both.</summary>
    public GameObject lianjiParent, moveLight, show;

    /// <summary>Played when multipliers follow each other quickly.</summary>
    public Animator flashLight;

    /// <summary>By colour step.</summary>
    public List<Sprite> progressBgList = new(), progressBarList = new(), moveLightList = new();

    /// <summary>Hits, "x" and the multiplier, and the caption.</summary>
    public Label comboCountText, multiText, lianjiText;
    public Image comboProgress, comboProgressBg;

    /// <summary>Of the three texts, from top to bottom, by colour step.</summary>
    static readonly (Color top, Color bottom)[] gradientList =
    [
        (new(0.48f, 0.93f, 0.37f), new(0.42f, 1, 0.46f)), (new(0, 0.6f, 1), new(0, 1, 0.85f)),
        (new(0.97f, 0.3f, 0.94f), new(0.99f, 0.65f, 1)), (new(1, 0.48f, 0.05f), new(1, 0.92f, 0.25f)),
    ];

    /// <summary>Seconds before the end of a combo from which on it warns.</summary>
    const float Warning = 2;

    public float lightTime = 2, checkContinue = 0.2f;

    /// <summary>Seconds that the combo still lasts.</summary>
    float currentTime;
    /// <summary>
    /// addMultiCount is the number of hits at which the next multiplier is due; currentIndex is the
    /// colour step counted from 1, as in the names of the flash clips.
    /// </summary>
    int currentMulti = 1, currentHit, addMultiCount, currentIndex;

    /// <summary>The combo does not warn yet.</summary>
    bool tipFlag;

    /// <summary>The time since the last multiplier counts.</summary>
    bool lightFlag;
    float currLightTime, currContinue;
    Tween scaleSeq, lightPointSeq;

    public override void Awake()
    {
        if (_ins == null) _ins = this;
    }

    public override void OnDestroy()
    {
        if ((object)_ins == this) _ins = null;
    }

    /// <param name="position">In the world.</param>
    public void Hit(Vector3 position, int addScore)
    {
        // These checks see the count before this hit: the second hit finds 1 and gives x2, the
        // 31st finds 30 and gives x3. Its own points already get the new multiplier.
        if (currentHit == 1) Begin();
        else if (currentHit >= 2 && currentHit >= addMultiCount) Raise();
        // A first hit starts no time, so it waits for the second however long that takes.
        if (currentHit > 0) Renew();
        currentHit++;
        comboCountText.text = currentHit.ToString();
        comboProgress.fillAmount = addMultiCount == 0 ? 0 : (float)currentHit / addMultiCount;
        // At 15 of 30 hits the bar is half full, and x is 0.5 * 455 - 245 = -17.5. The light moves
        // before InitLightPoint, which takes this place as its goal.
        moveLight.transform.localPosition = new Vector3(comboProgress.fillAmount * 455 - 245, 31, 0);
        KnifeKingLevelEnter.Ins.InitScore(position, addScore * currentMulti, currentMulti);
        KnifeKingLevelEnter.Ins.InitLightPoint(lianjiParent.transform.localPosition, moveLight.transform.localPosition, show.transform);
    }

    /// <summary>The second hit.</summary>
    void Begin()
    {
        show.SetActive(true);
        tipFlag = true;
        Knife.Ins.ShowCaromEffect(true);
        currentMulti = 2;
        addMultiCount = GameData.GetCaromMultiple(3);
        multiText.text = "x2";
        (lightFlag, currLightTime) = (true, 0);
        SetColor(0);
    }

    void Raise()
    {
        // Flashes only if the last step came less than lightTime ago; SetColor below then plays
        // the clip of the new step.
        if (lightFlag && currLightTime < lightTime)
        {
            flashLight.gameObject.SetActive(true);
            flashLight.Play("flash_" + currentIndex);
        }
        (lightFlag, currLightTime) = (true, 0);
        // With 4 rows in the table this ends at x5. The goal then stays at 150, as
        // GetCaromMultiple(6) falls back to the last row, so each later hit comes here again
        // without raising anything.
        if (currentMulti <= GameData.caromArray.Length)
        {
            currentMulti++;
            addMultiCount = GameData.GetCaromMultiple(currentMulti + 1);
            multiText.text = "x" + currentMulti;
        }
        SetColor(currentMulti - 2);
    }

    void Renew()
    {
        currentTime = GameData.caromTime;
        if (!tipFlag)
        {
            Knife.Ins.Flash(false);
            EndPulse(ref scaleSeq, show);
            tipFlag = true;
        }
        currContinue = 0;
        EndPulse(ref lightPointSeq, moveLight);
        Transform label = lianjiParent.transform;
        // Stopped and reset first, so that quick hits do not leave two bounces pulling at one
        // label.
        Tweens.Stop(label);
        label.localScale = Vector3.one;
        Tweens.Sequence().Append(label.TweenScale(1.5f, 0.1f)).Append(label.TweenScale(1, 0.1f)).TiedTo(label);
    }

    public void SetColor(int index)
    {
        index = Math.Min(index, moveLightList.Count - 1);
        moveLight.GetComponent<Image>().sprite = moveLightList[index];
        comboProgress.sprite = progressBarList[index];
        comboProgressBg.sprite = progressBgList[index];
        foreach (Label text in (Label[])[comboCountText, multiText, lianjiText])
        {
            var colors = text.GetComponent<Ostrel.UI.Gradient>();
            (colors.TopColor, colors.BottomColor) = gradientList[index];
            text.SetVerticesDirty();
        }
        currentIndex = index + 1;
        if (flashLight.gameObject.activeSelf) flashLight.Play("flash_" + currentIndex);
    }

    public override void FixedUpdate()
    {
        if (!KnifeKingLevelEnter.Ins.gameFlag || currentTime <= 0) return;
        if (lightFlag) currLightTime += Clock.deltaTime;
        // After checkContinue without a hit the light pulses; ??= keeps it to one loop until Renew
        // ends it.
        if (currContinue < checkContinue) currContinue += Clock.deltaTime;
        else lightPointSeq ??= Pulse(moveLight, 0.6f);
        currentTime -= Clock.deltaTime;
        // tipFlag lets the warning start once per renewal: with 5 seconds from a hit, it comes
        // after 3.
        if (currentTime <= Warning && tipFlag)
        {
            tipFlag = false;
            scaleSeq = Pulse(show, 0.8f);
            Knife.Ins.Flash(true);
        }
        if (currentTime > 0) return;
        (currentMulti, currentHit) = (1, 0);
        Hide();
    }

    static Tween Pulse(GameObject thing, float least) =>
        Tweens.Sequence().Append(thing.transform.TweenScale(least, 0.2f)).Append(thing.transform.TweenScale(1, 0.2f)).Loop(-1).TiedTo(thing);

    static void EndPulse(ref Tween pulse, GameObject thing)
    {
        pulse?.Stop();
        pulse = null;
        // A pulse stopped halfway would leave the thing shrunk.
        thing.transform.localScale = Vector3.one;
    }

    /// <summary>
    /// Clears the display only; FixedUpdate resets count and multiplier itself before it calls
    /// this.
    /// </summary>
    public void Hide()
    {
        show.SetActive(false);
        flashLight.gameObject.SetActive(false);
        Knife.Ins.ShowCaromEffect(false);
        Knife.Ins.Flash(false);
        EndPulse(ref scaleSeq, show);
        lightFlag = false;
    }
}
