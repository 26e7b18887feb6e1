/*
 * OnMouseDown only notes the tap, and Update answers it in a later step. Update first copies the
 * tree counts from the checker, since no tile turns while all trees are in bloom. Turn then sets
 * the next target angle and lets a tween move the tile there.
 */
using System.Collections;

namespace HarnqShuiGuanNew;

/// <summary>A tap turns the tile by a quarter.</summary>
public class cuderotation : Component
{
    const string Turnable = "tag10";
    const float Quarter = 90, Seconds = 0.15f;

    [NotStored] public int nooftrees, connectingtrees;

    /// <summary>A tap waits to be answered.</summary>
    [NotStored] public bool MouseDown;
    [NotStored] public Vector3 targetRotate;

    /// <summary>Turns begun.</summary>
    [NotStored] public int num;

    public override void Update()
    {
        checker counter = HarnqShuiGuanNewLevel.Instance.Checker;
        (nooftrees, connectingtrees) = (counter.nooftrees, counter.connectingtrees);
        if (!MouseDown || connectingtrees == nooftrees) return;
        if (tag == Turnable)
        {
            Turn();
            AudioManager.Instance.Play("turn");
        }
        // Cleared for tiles with another tag too, so their taps are used up without a turn.
        MouseDown = false;
    }

    void Turn()
    {
        // Later turns add to the last target, not to the present angle, which may lie midway in a
        // tween. From 0, a second tap at 45 degrees leads to 180, not 135.
        targetRotate = new Vector3(0, (num == 0 ? transform.eulerAngles.y : targetRotate.y) + Quarter, 0);
        num++;
        transform.TweenRotation(targetRotate, Seconds);
    }

    public override void OnMouseDown() => MouseDown = true;

    /// <summary>The same quarter in eighteen steps.</summary>
    public IEnumerator rotate()
    {
        for (int i = 0; i < 18; i++)
        {
            transform.Rotate(0, 5, 0);
            yield return Wait.Seconds(0.001f);
        }
    }
}
