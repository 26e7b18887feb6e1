using RiveraDazo.Kits.Pursuit;
using TinyStaticData;

namespace WexloUrgentPursuit;

/// <summary>Explains something new, until the next touch.</summary>
public class TipPanel : SingletonMono<TipPanel>
{
    /// <summary>How to go on.</summary>
    public Label txt;
    public GameObject part1, part2, part3, part4;

    public override void Start()
    {
        gameObject.SetActive(false);
        txt.text = TinyLang.Get(30810013);
    }

    /// <summary>This frame's touch is its own: it reaches neither the police nor the town below.</summary>
    internal static bool takesTouch => instance != null && (instance.gameObject.activeSelf && instance.card.blocksRaycasts || instance.closed == Clock.frameCount);

    int closed;
    CanvasGroup card => GetComponent<CanvasGroup>();

    public override void OnPointerDown(PointerEvent e)
    {
        closed = Clock.frameCount;
        gameObject.SetActive(false);
    }

    internal static void Pulse(Label text, float seconds) => text.transform.TweenScale(0.8f, seconds).Loop(-1, backAndForth: true);

    /// <param name="index">What is explained. (The name of the method is fixed.)</param>
    public void ShowPnael(int index)
    {
        gameObject.SetActive(true);
        // The thief's answer is seen first, and touches go to the town until there is something to read.
        (card.alpha, card.blocksRaycasts) = (0, false);
        card.TweenAlpha(1, 0.3f).Delay(BaseController.StepTime);
        Tweens.Later(BaseController.StepTime, () => card.blocksRaycasts = true).TiedTo(gameObject);
        Pulse(txt, 1);
        (GameObject part, int text) = index switch
        {
            2 => (part3, 30810005),
            3 => (part1, 30810007),
            4 => (part1, 30810009),
            5 => (part2, 30810011),
            6 => (part4, 30810014),
            _ => (null, 0),
        };
        if (part == null) return;
        string explained = TinyLang.Get(text);
        part.GetComponentInChildren<Label>(true).text = index == 6 ? explained : explained + "\n" + TinyLang.Get(text + 1);
        part.SetActive(true);
    }
}
