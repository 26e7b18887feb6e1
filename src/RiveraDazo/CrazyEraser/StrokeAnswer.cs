using TinyStaticData;

namespace CrazyEraser;

/// <summary>Answers every stroke that does not solve the riddle: the picture shakes its head, or asks for more. Who goes wrong often is shown the way. A stroke that has solved it need not wait for the finger to lift.</summary>
[ClassOrder(1)] // After all pictures have taken the finger's step.
public class StrokeAnswer : Component
{
    const int Patience = 3;

    /// <summary>Texts: a piece of the answer is left, in this picture or in another, and more than the answer was rubbed.</summary>
    const int InOneGo = 31220100, TheOther = 31220101, OnlyThat = 31220102;
    const float CrossTime = 1.2f;

    /// <summary>Seconds in which a solved riddle loses nothing more until it is won: who enjoys the rubbing may finish.</summary>
    const float Enough = 0.25f;

    /// <summary>Grey, by day and by night.</summary>
    static readonly Color lost = new(0.5f, 0.62f, 1, 0.85f);

    public VirtoryFlag flag;

    /// <summary>The picture, a cross where the finger was, a word, the hand on the answer, and the rubber while nobody holds it.</summary>
    public GameObject scene, cross, word, help, resting;
    public SoundSource no;

    /// <summary>Of the win: each cross costs one, but for the last.</summary>
    public Image[] stars = [];

    /// <summary>Judges a stroke by all that it took, when the finger lifts. For an answer at the top: who rubs the whole picture away would win on the way.</summary>
    public bool atLift;
    bool hasDecoy, hasAnswer, hasAll;

    /// <summary>The stroke began on the picture or rubbed something of it. Whoever only takes the rubber from the table has not guessed yet.</summary>
    bool isGuess;
    int pieces, wrongs, crosses;
    float rubbed, idle;
    Tween shaking;

    public override void Start() => resting.SetActive(true);

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0))
        {
            (pieces, rubbed) = (flag.Left.Count(), 0);
            isGuess = ((Rectangle)scene.transform).Contains(Input.mousePosition, GetComponent<Canvas>().worldCamera);
            CancelCalls();
            foreach (GameObject one in new[] { cross, word, help, resting }) one.SetActive(false);
        }
        // A stroke that has ended leaves nothing to read.
        if (Input.GetMouseButton(0) && !flag.win) Watch();
        if (!Input.GetMouseButtonUp(0)) return;
        resting.SetActive(true);
        if (flag.win) return;
        // A tap rubs no earlier than now.
        hasAnswer |= IsAnswer;
        if (isGuess) Answer();
        else help.SetActive(wrongs >= Patience);
    }

    /// <summary>The finger means the answer, however short it rubs.</summary>
    bool IsAnswer => flag.Left.Sum(piece => piece.Taken) > flag.otherImages.Sum(other => other.GetComponent<Erase>().Taken);

    void Watch()
    {
        hasDecoy = !flag.CheckTempPercent();
        hasAnswer = IsAnswer;
        isGuess |= hasAnswer || flag.otherImages.Any(other => other.GetComponent<Erase>().Taken > 0);
        hasAll = flag.Left.Any(piece => piece.tempPercent >= piece.finishPercent);
        if (atLift || !flag.IsSolved) return;
        // Where the finger slips to now does no harm.
        foreach (GameObject other in flag.otherImages) other.GetComponent<Erase>().Spare();
        float now = flag.Left.Sum(piece => piece.tempPercent);
        idle = now > rubbed ? 0 : idle + Clock.deltaTime;
        rubbed = now;
        if (idle < Enough) return;
        foreach (Erase piece in flag.Left.ToArray()) piece.EndStroke();
    }

    void Answer()
    {
        if (flag.Left.Count() < pieces)
        {
            Say(TheOther);
            return;
        }
        if (hasAnswer && !hasDecoy) Say(InOneGo);
        else
        {
            if (hasAll) Say(OnlyThat);
            shaking?.Stop(jumpToEnd: true);
            shaking = scene.transform.TweenLocalPositionAxis(0, scene.transform.localPosition.x + 24, 0.05f).Loop(6, backAndForth: true);
            ((Rectangle)transform).ScreenToLocal(Input.mousePosition, GetComponent<Canvas>().worldCamera, out Vector2 place);
            cross.transform.localPosition = place;
            cross.SetActive(true);
            CallLater(nameof(HideCross), CrossTime);
            no.Play();
            if (++crosses < stars.Length) stars[^crosses].color = lost;
        }
        if (++wrongs >= Patience) help.SetActive(true);
    }

    void Say(int text)
    {
        word.GetComponentInChildren<Label>(true).text = TinyLang.Get(text);
        word.SetActive(true);
    }

    public void HideCross() => cross.SetActive(false);
}
