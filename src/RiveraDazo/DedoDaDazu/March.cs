/*
 * Moves a unit along a list of boxes and applies each prop to its number on the way. Run is a
 * coroutine: for each box it starts the movement, changes the number, waits, and hands the prop to
 * Take for its effects. Callers step through Run and then read hasArrived to learn whether the way
 * was completed.
 */
using System.Collections;

namespace DedoDaDazu;

/// <summary>A unit runs from box to box, and what lies there changes its number.</summary>
/// <param name="isDemonstration">It only shows the way: props fade, but stay where they are.</param>
sealed class March(Character unit, List<DrawBox> way, bool isDemonstration)
{
    const float StepSeconds = 0.14f, WaitSeconds = 0.12f, FadeSeconds = 0.15f;

    /// <summary>The way was gone to its end.</summary>
    public bool hasArrived { get; private set; }

    public IEnumerator Run()
    {
        unit.IsMove(true);
        unit.SetMoveState(1);
        // The way needs at least one box. The first is where the unit starts, so its prop is not
        // applied.
        int column = way[0].column;
        for (int i = 1; i < way.Count; i++)
        {
            if (GameManager.Instance.IsGameOver()) yield break;
            DrawBox box = way[i];
            // A step within the same column keeps the direction the unit already faces.
            if (box.column != column) unit.ChangeLookAt(box.column < column ? Vector2.left : Vector2.right);
            column = box.column;
            if (!isDemonstration) GameManager.PlaySound("Run");
            unit.transform.TweenPosition(box.transform.position, StepSeconds).Ease(Ease.Linear);
            // Order counts: 10 over +5 and then ×2 gives 30, the other way round 25.
            unit.ATK = box.prop.PropTrigger(unit.ATK);
            // Slightly shorter than the step itself, so the next one starts before the unit comes
            // to rest.
            yield return Wait.Seconds(WaitSeconds);
            // The game may have ended, or the board been cleared, during the wait.
            if (GameManager.Instance.IsGameOver() || box == null) yield break;
            Take(box.prop);
        }
        hasArrived = !GameManager.Instance.IsGameOver() && unit != null;
    }

    void Take(PropBase prop)
    {
        foreach (SpriteRenderer part in prop.GetComponentsInChildren<SpriteRenderer>()) part.TweenAlpha(0, FadeSeconds).Delay(FadeSeconds);
        // Must precede the removal below: it hangs the number on the unit, so the number outlives
        // its prop.
        if (isDemonstration || prop.drawOperator == DrawOperator.Add) FlyText(prop.atkText.transform);
        if (isDemonstration) return;
        if (prop.drawOperator == DrawOperator.Add && unit is Player hero) hero.Carry(prop.GetComponentInChildren<SpriteRenderer>().sprite);
        // Fading waits 0.15 s and takes another 0.15 s, so the prop is invisible just when this
        // rise of 0.3 s ends and destroys it.
        prop.transform.TweenLocalPositionAxis(1, prop.transform.localPosition.y + 0.5f, 0.3f).Ease(Ease.Linear).OnEnd(() => Destroy(prop.gameObject));
    }

    /// <summary>The number leaps to that of the unit and melts into it.</summary>
    void FlyText(Transform text)
    {
        Transform holder = text.parent, own = unit.propBase.atkText.transform;
        holder.SetParent(unit.transform, true);
        holder.localPosition = own.parent.localPosition;
        text.localScale *= 1.3f;
        text.position = new Vector3(unit.transform.position.x, own.position.y, text.position.z);
        text.TweenLocalPositionAxis(1, text.localPosition.y + 0.7f, 0.25f).Ease(Ease.Linear)
            .OnEnd(() => text.TweenScale(0, 0.1f).OnEnd(() => Destroy(holder.gameObject)));
    }
}
