/*
 * Shows the score, the combo number and a picture of praise, each by its own call. Score and
 * picture reuse one object each, whose clip is started anew, while each combo number is a copy
 * that rises and is then destroyed.
 */
namespace FallingUnblock;

/// <summary>Praise over the board.</summary>
public class ComboTextEffect : Component
{
    public static ComboTextEffect instance { get; private set; }

    /// <summary>From the second row of a chain on.</summary>
    public List<Sprite> textEffect = new();
    public ClipPlayer comboxObj, scoreObj;
    public Label scoreText;
    public Image effectImage;

    public override void Awake() => instance = this;

    static void PlayAnew(ClipPlayer animation)
    {
        // Switched off and on, and stopped, so that a clip still running begins again from its
        // start.
        animation.gameObject.SetActive(false);
        animation.gameObject.SetActive(true);
        animation.Stop();
        animation.Play();
    }

    public void ShowScore(int score)
    {
        scoreText.text = score.ToString();
        PlayAnew(scoreObj);
    }

    /// <param name="combo">Rows broken before this one.</param>
    public void ShowCombo(GameObject unused, int combo)
    {
        GameObject text = Copy(PrefabManager.instance.textEffectPrefab, new Vector3(3.5f, 5, 0), Rotation.identity, transform);
        text.GetComponentInChildren<Label>(inactiveToo: true).text = combo.ToString();
        text.SetActive(true);
        // Numbers shown at the same moment follow each other: combo 3 waits one second, until
        // combo 2 has ended its half second.
        text.transform.TweenPositionAxis(1, 7, 0.5f).Ease(Ease.Linear).Delay((combo - 1) * 0.5f).OnEnd(() => Destroy(text));
        text.GetComponent<ComboEffectScript>().ShowCombo(combo);
    }

    public void ShowTextEffect(int combo)
    {
        // Combo 2 takes the first picture, and long chains keep the last. Below 2 the index would
        // be negative.
        effectImage.sprite = textEffect[Math.Min(combo - 2, textEffect.Count - 1)];
        SoundController.instance.ComboSound(combo <= 9 ? combo - 2 : 9);
        PlayAnew(comboxObj);
    }
}
