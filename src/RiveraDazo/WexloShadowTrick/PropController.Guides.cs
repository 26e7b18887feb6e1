/*
 * Runs the hands and texts that teach the controls. LampOn starts them by level: the drag guide in
 * 1, the flip guide in 2, the edge guide in 3. Two flags carry the state: isNeedTip marks a guide
 * that the next press clears through HideGuides, and isGuide keeps Update from reading touches
 * until the first flip has ended. Flipped then goes on from the flip guide to the drag guide.
 */
using TinyStaticData;

namespace WexloShadowTrick;

/// <summary>What the first three levels show: drag, flip, and turn at the left edge.</summary>
public partial class PropController
{
    /// <summary>Said after a while in levels 1 and 2.</summary>
    const int FirstAdvice = 30300004, SecondAdvice = 30300005;

    static void Show(bool isShown, params Component[] parts)
    {
        foreach (Component part in parts) part.gameObject.SetActive(isShown);
    }

    static void Pulse(Component part, float to) => part.transform.TweenScale(to, 1).Ease(Ease.Linear).Loop(-1, true);

    void HideGuides()
    {
        // Called on each press, so it returns at once when no guide waits. The drag and edge
        // guides share the flag, so the parts of both are switched off.
        if (!isNeedTip) return;
        isNeedTip = false;
        Show(false, room.hand, room.tipText, room.hand3, room.tipText4, room.tipImage);
    }

    void ShowFlipGuide()
    {
        isGuide = true;
        Show(true, room.hand2, room.circle, room.tipText3);
        Pulse(room.tipText3, 1.1f);
        Pulse(room.hand2, 0.75f);
        // Sets the larger size first, so that the circle pulses between 0.75 and 0.5.
        room.circle.localScale = Vector3.one * 0.75f;
        Pulse(room.circle, 0.5f);
    }

    static void HideFlipGuide() => Show(false, room.hand2, room.circle, room.tipText3);

    void ShowEdgeGuide()
    {
        Show(true, room.hand3, room.tipText4, room.tipImage);
        Pulse(room.tipText4, 1.1f);
        // Moves 300 along the hand's own up direction, so its rotation decides the path.
        room.hand3.TweenLocalPosition(room.hand3.localPosition + room.hand3.localRotation * Vector3.up * 300, 1.4f).Ease(Ease.Linear).Loop(-1, true);
        isNeedTip = true;
    }

    /// <summary>A hand that drags. (The name is fixed.)</summary>
    public void ShouGuide()
    {
        isNeedTip = true;
        Show(true, room.tipText, room.hand);
        Pulse(room.tipText, 1.1f);
        DragHand(room.hand);

        int level = WexloShadowTrickEnter.Instance.levelId;
        // Level 1 comes here from LampOn, level 2 only after its first flip.
        if (level > 2) return;
        this.NewDelay(5, () =>
        {
            // Whoever was quick needs none.
            if (!isEnd) Advise(room.tipText2, level == 1 ? FirstAdvice : SecondAdvice);
        });
    }

    void DragHand(Transform hand)
    {
        float from = hand.localPosition.x;
        var image = hand.GetComponent<Image>();
        Tween drag = hand.TweenLocalPositionAxis(0, 150, 2).Loop(-1);
        // After each drag the hand goes back to its first x and waits there unseen for 1. Then it
        // appears at 1.3, shrinks to 1 within 0.3, and only then does the drag go on. Only the
        // image is disabled, so the object stays active meanwhile.
        drag.OnLoop(() =>
        {
            Vector3 place = hand.localPosition;
            hand.localPosition = new Vector3(from, place.y, place.z);
            drag.Pause();
            image.enabled = false;
            this.NewDelay(1, () =>
            {
                image.enabled = true;
                hand.localScale = Vector3.one * 1.3f;
                hand.TweenScale(1, 0.3f).OnEnd(drag.Resume);
            });
        });
    }

    void Advise(Label advice, int text)
    {
        advice.gameObject.SetActive(true);
        // Full white first, since an earlier fade would have left the alpha at 0.
        advice.color = Color.white;
        advice.text = TinyLang.Get(text);
        this.NewDelay(2, () => advice.TweenAlpha(0, 2).OnEnd(() => advice.gameObject.SetActive(false)));
    }
}
