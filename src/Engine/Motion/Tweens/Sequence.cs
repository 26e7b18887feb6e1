/*
 * Keeps its items sorted by start and drives them itself: Apply turns its own time into a place on
 * the line and seeks each tween there. As Seek goes past Advance, a child's speed and pause do not
 * count here; its delay is built into its start.
 */
namespace Engine;

/// <summary>Tweens and calls on one time line. As a whole it runs evenly unless an easing is set.</summary>
public sealed class Sequence : Tween
{
    sealed class Item
    {
        public double at;
        public Tween tween;
        public Action call;
        public double end => tween is null ? at : at + tween.totalLength;
    }

    readonly List<Item> items = new();
    /// <summary>
    /// Last is the place reached before; -1 lets items at 0 count as new.
    /// </summary>
    double last = -1, lastAppended;

    /// <summary>
    /// Tween's default, QuadOut, would bend the time of all items together.
    /// </summary>
    internal Sequence() => Ease(Engine.Ease.Linear);

    /// <summary>After all that is there.</summary>
    public Sequence Append(Tween tween) => Insert(seconds, tween);

    /// <summary>Beside what was appended last.</summary>
    public Sequence Join(Tween tween) => Put(lastAppended, tween);

    public Sequence Insert(float at, Tween tween)
    {
        // Join does not move this, so several joined tweens start together.
        lastAppended = at;
        return Put(at, tween);
    }

    Sequence Put(double at, Tween tween)
    {
        if (double.IsInfinity(tween.totalLength)) throw new ArgumentException("A tween without end has no place in a sequence; give it a number of loops", nameof(tween));
        Tweens.TakeOut(tween);
        tween.inSequence = true;
        // Appended at 3 with delay 1 and length 2, it runs from 4 to 6.
        return Add(new Item { at = at + tween.delayBefore, tween = tween });
    }

    public Sequence Wait(float seconds)
    {
        lastAppended = this.seconds;
        this.seconds += seconds;
        return this;
    }

    public Sequence Call(Action call) => CallAt(seconds, call);
    public Sequence CallAt(float at, Action call) => Add(new Item { at = at, call = call });

    Sequence Add(Item item)
    {
        // Equal starts keep the order of adding; the break in Apply relies on the sorting.
        int place = items.FindIndex(i => i.at > item.at);
        items.Insert(place < 0 ? items.Count : place, item);
        seconds = Math.Max(seconds, (float)item.end);
        return this;
    }

    protected override void Begin() { }

    protected internal override void Apply(float time)
    {
        double to = Eased(time) * (double)seconds;
        if (to >= last)
        {
            foreach (Item item in items)
            {
                if (item.at > to) break;
                // A call runs only when passed going forward.
                if (item.call is not null) { if (item.at > last) Guard.Run(item.call); }
                else if (item.end > last || item.at > last) item.tween.Seek(to - item.at, to >= item.end);
            }
        }
        else
        {
            // Backwards, so that of two tweens of one value the earlier writes last. Negative
            // times are clamped to the start by Seek.
            for (int i = items.Count - 1; i >= 0; i--)
                if (items[i] is { tween: { } tween } item && item.end > to && item.at <= last) tween.Seek(to - item.at, false);
        }
        last = to;
    }

    protected override void NextPass()
    {
        // Last to first again, which leaves the values where the earliest tweens began.
        for (int i = items.Count - 1; i >= 0; i--) items[i].tween?.Rewind();
        last = -1;
    }
}
