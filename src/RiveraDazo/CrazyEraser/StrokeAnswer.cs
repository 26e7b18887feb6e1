using TinyStaticData;

namespace CrazyEraser;

/// <summary>Answers every stroke that does not solve the riddle: the picture shakes its head, or asks for more. Who goes wrong often is shown the way.</summary>
public class StrokeAnswer : Component
{
    const int Patience = 3, InOneGo = 31220100;
    const float CrossTime = 1.2f;

    /// <summary>A smaller share of a picture was touched by accident.</summary>
    const float Noticed = 0.03f;

    public VirtoryFlag flag;

    /// <summary>The picture, a cross where the finger was, a word, the hand on the answer, and the rubber while nobody holds it.</summary>
    public GameObject scene, cross, word, help, resting;
    public SoundSource no;
    bool hasDecoy, hasAnswer;
    int wrongs;
    Tween shaking;

    public override void Start() => resting.SetActive(true);

    public override void LateUpdate()
    {
        if (Input.GetMouseButtonDown(0))
        {
            (hasDecoy, hasAnswer) = (false, false);
            CancelCalls();
            foreach (GameObject one in new[] { cross, word, help, resting }) one.SetActive(false);
        }
        // A stroke that has ended leaves nothing to read.
        if (Input.GetMouseButton(0))
        {
            hasDecoy |= flag.otherImages.Any(other => other.GetComponent<Erase>().tempPercent >= flag.Limit);
            hasAnswer |= flag.winImage.GetComponent<Erase>().tempPercent >= Noticed;
        }
        if (!Input.GetMouseButtonUp(0)) return;
        resting.SetActive(true);
        if (!flag.win) Answer();
    }

    void Answer()
    {
        if (hasAnswer && !hasDecoy)
        {
            word.GetComponentInChildren<Label>(true).text = TinyLang.Get(InOneGo);
            word.SetActive(true);
        }
        else
        {
            shaking?.Stop(jumpToEnd: true);
            shaking = scene.transform.TweenLocalPositionAxis(0, scene.transform.localPosition.x + 24, 0.05f).Loop(6, backAndForth: true);
            ((Rectangle)transform).ScreenToLocal(Input.mousePosition, GetComponent<Canvas>().worldCamera, out Vector2 place);
            cross.transform.localPosition = place;
            cross.SetActive(true);
            CallLater(nameof(HideCross), CrossTime);
            no.Play();
        }
        if (++wrongs >= Patience) help.SetActive(true);
    }

    public void HideCross() => cross.SetActive(false);
}
