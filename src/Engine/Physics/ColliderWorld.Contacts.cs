/*
 * Keeps a record of each pair of colliders that touch and turns its changes into enter, stay and
 * exit callbacks. FindTouches finds trigger pairs, searching only from colliders marked as
 * changed, while for solid pairs Holds asks the solver. Touching makes or finds the record of a
 * pair; Tell compares it with the present state, drops ended pairs and sends the callbacks. The
 * counter step ties these together: FindTouches raises it at its end, so Tell has to come
 * afterwards and looks at the marks of step - 1.
 */
using System.Runtime.InteropServices;

namespace Engine;

partial class ColliderWorld
{
    readonly List<ColliderEntry> changed = new();
    readonly List<EntryItem> around = new();
    readonly Dictionary<long, TouchingPair> solidPairs = new(), triggerPairs = new();
    readonly List<ContactPoint> points = new();
    /// <summary>
    /// The first sorted pairs of touches are in order of age, and newer ones follow unsorted. The
    /// other list is the spare one for merging, and then the copy from which callbacks are sent, so
    /// that ended pairs can leave touches before that.
    /// </summary>
    List<TouchingPair> touches = new(), telling = new();
    /// <summary>
    /// The step starts at 1 because a new entry has changedIn 0 and would otherwise pass for one
    /// that is already marked.
    /// </summary>
    int layersSeen, restTriggers, restVersion, step = 1;
    int sorted;
    static readonly Comparer<TouchingPair> byAge = Comparer<TouchingPair>.Create(ByAge);

    void MarkChanged(ColliderEntry entry)
    {
        // An entry with the present step is already in the list, so many writes in one step add it
        // once.
        if (entry.changedIn == step) return;
        entry.changedIn = step;
        changed.Add(entry);
    }

    public static void Ignore(ColliderEntry a, ColliderEntry b, bool ignore)
    {
        // Both sets change together. That is why MayMeet asks only one side, and why b.ignored
        // cannot be null once b was removed from a's set.
        if (ignore)
        {
            (a.ignored ??= new()).Add(b);
            (b.ignored ??= new()).Add(a);
        }
        else if (a.ignored is not null && a.ignored.Remove(b)) b.ignored.Remove(a);
        a.world.asksRules = true;
        // One side is enough: the next search covers the pair if a is marked, and a trigger pair
        // with a marked side ends unless it is found again.
        if (a.live) a.world.TestAnew(a);
    }

    /// <summary>Whether layers, bodies and ignored pairs let two colliders meet at all.</summary>
    public bool MayMeet(ColliderEntry a, ColliderEntry b) =>
        (a.body is null || !ReferenceEquals(a.body, b.body)) && layers[a.layer, b.layer] &&
        a.bodyRules is not { touches: false } && b.bodyRules is not { touches: false } &&
        (a.ignored is null || !a.ignored.Contains(b));

    /// <summary>
    /// Two colliders without bodies trigger nothing, even if both are triggers.
    /// </summary>
    bool MayTrigger(ColliderEntry a, ColliderEntry b) =>
        (a.isTrigger || b.isTrigger) && (a.body is not null || b.body is not null) && MayMeet(a, b);

    /// <summary>
    /// The first id fills the upper 32 bits and the second the lower: 3 and 7 give 3 * 2^32 + 7.
    /// Without the cast to uint a negative second id would overwrite the upper half with ones. The
    /// order matters, so callers pass the older collider first.
    /// </summary>
    static long KeyOf(ColliderEntry a, ColliderEntry b) => (long)a.id << 32 | (uint)b.id;

    public TouchingPair Touching(ColliderEntry a, ColliderEntry b, bool solid)
    {
        if (a.id > b.id) (a, b) = (b, a);
        // One lookup both finds and adds. The reference points into the dictionary, so nothing may
        // be added to it before the new pair is written.
        ref TouchingPair touch = ref CollectionsMarshal.GetValueRefOrAddDefault(solid ? solidPairs : triggerPairs, KeyOf(a, b), out bool found);
        if (found) return touch;
        touch = new TouchingPair { a = a, b = b, solid = solid };
        touches.Add(touch);
        return touch;
    }

    public void LayerChanged(GameObject o)
    {
        foreach (Component part in o.parts)
            if (EntryOf(part) is { live: true } entry) TestAnew(entry);
    }

    /// <summary>Whom a collider may touch has changed.</summary>
    public void TestAnew(ColliderEntry entry)
    {
        // MayMeet reads this copy of the layer and not the object's own, so it must be renewed
        // before the pair is tested again.
        entry.layer = entry.part.holder.layer;
        MarkChanged(entry);
        if (hasRules) solver.RulesChanged(entry);
    }

    /// <summary>Takes in all writes before the solver runs.</summary>
    public void BeginStep()
    {
        rays.Complete();
        Refresh();
        if (layers.version == layersSeen) return;
        layersSeen = layers.version;
        // A changed layer table can part or join colliders that have not moved, and those would
        // not be searched otherwise.
        foreach (ColliderEntry entry in all) TestAnew(entry);
    }

    /// <summary>What an entry may overlap. Among things that stand still one search serves many steps of a mover.</summary>
    Span<Neighbour> Near(ColliderEntry entry)
    {
        // A trigger looks through both trees and a solid collider only through that of the
        // triggers, so a change among solids does not spoil a solid collider's list.
        int version = entry.isTrigger ? triggers.version + solids.version : triggers.version;
        bool atRest = version == (entry.isTrigger ? restVersion : restTriggers);
        Vector3 min = entry.bounds.min, max = entry.bounds.max;
        // The list still holds if the trees are as they were and the box has not left the one that
        // was searched.
        if (atRest && version == entry.nearVersion && entry.nearBox.Contains(min) && entry.nearBox.Contains(max)) return CollectionsMarshal.AsSpan(entry.near);

        Bounds box = entry.bounds;
        // Extents of 1 become 1.6, so the collider can move 0.6 either way before it must search
        // again. While the trees change the list would soon be useless, and the exact box finds
        // less.
        if (atRest) box.extents += box.extents / 2 + Vector3.one * 0.1f;
        entry.nearBox = box;
        entry.nearVersion = version;
        // This also forgets the remembered pairs; Touching finds them again by their key.
        entry.near.Clear();
        around.Clear();
        triggers.Find(box, around);
        if (entry.isTrigger) solids.Find(box, around);
        foreach (EntryItem item in around) entry.near.Add(new Neighbour { entry = item.entry });
        return CollectionsMarshal.AsSpan(entry.near);
    }

    /// <summary>Finds what overlaps a trigger now.</summary>
    public void FindTouches()
    {
        Refresh();
        foreach (ColliderEntry entry in changed)
        {
            // One that was switched off needs no search, as Holds ends its pairs.
            if (!entry.live) continue;
            foreach (ref Neighbour near in Near(entry))
            {
                ColliderEntry other = near.entry;
                if (other == entry || !entry.bounds.Intersects(other.bounds)) continue;
                // Of two that changed only one looks for the pair: the trigger, or of two triggers the older.
                if (other.changedIn == step && other.isTrigger && (!entry.isTrigger || other.id < entry.id)) continue;
                if (!MayTrigger(entry, other) || !entry.Overlaps(other)) continue;
                // The pair is remembered in the list itself, which saves the lookup in later
                // steps. An ended one has left the dictionary and must be made anew.
                if (near.touch is not { ended: false }) near.touch = Touching(entry, other, solid: false);
                near.touch.foundIn = step;
            }
        }
        (restTriggers, restVersion) = (triggers.version, triggers.version + solids.version);
        changed.Clear();
        // Marks from here on belong to the next search.
        step++;
    }

    /// <summary>Whether a pair touches since the last search. Trigger pairs of which neither has changed stay as they were.</summary>
    bool Holds(TouchingPair touch)
    {
        // After search 5 the step is 6 and last is 5. A trigger pair found in 4 of which one side
        // changed in 5 has ended; if both last changed in 3, it goes on.
        int last = step - 1;
        if (!touch.a.live || !touch.b.live) return false;
        return touch.solid ? solver.StillTouches(touch) : touch.foundIn == last || (touch.a.changedIn != last && touch.b.changedIn != last);
    }

    /// <summary>
    /// In a pair a is the older, so (3, 7) comes before (3, 9) and that before (4, 5).
    /// </summary>
    static int ByAge(TouchingPair x, TouchingPair y) => x.a != y.a ? x.a.id.CompareTo(y.a.id) : x.b.id.CompareTo(y.b.id);

    /// <summary>Puts the new pairs at the end of the list to their places among the sorted ones.</summary>
    void SortNew()
    {
        // Only the new end is sorted, then both runs are merged. With two sorted pairs, (1,4)
        // (3,7) and the new (2,5) (1,3) become (1,3) (1,4) (2,5) (3,7).
        int added = touches.Count - sorted;
        if (added == 0) return;
        touches.Sort(sorted, added, byAge);
        telling.Clear();
        int old = 0, next = sorted;
        while (old < sorted && next < touches.Count) telling.Add(ByAge(touches[old], touches[next]) <= 0 ? touches[old++] : touches[next++]);
        while (old < sorted) telling.Add(touches[old++]);
        while (next < touches.Count) telling.Add(touches[next++]);
        (touches, telling) = (telling, touches);
    }

    /// <summary>Tells components what ended, what began and what goes on, in this order; in each, older colliders first.</summary>
    public void Tell()
    {
        if (touches.Count == 0) return;
        SortNew();
        telling.Clear();
        foreach (TouchingPair touch in touches)
        {
            touch.ended = !Holds(touch);
            // A pair stays at Enter until a call has reached an active object, so one that began
            // unheard is still announced later.
            touch.moment = touch.ended ? Moment.Exit : touch.told ? Moment.Stay : Moment.Enter;
            telling.Add(touch);
            // The bodies are kept while the pair touches, because at the exit a collider may
            // already have another body or none, and the exit should go where the enter went.
            if (!touch.ended) (touch.bodyOfA, touch.bodyOfB) = (touch.a.body, touch.b.body);
            else (touch.solid ? solidPairs : triggerPairs).Remove(KeyOf(touch.a, touch.b));
        }
        // Removing keeps the order, so all that remain count as sorted.
        touches.RemoveAll(static t => t.ended);
        sorted = touches.Count;
        // Stay would go through every lasting pair in each step, so it is left out if no class
        // listens. Enter cannot be left out, since it sets told.
        bool solidsStay = ClassInfo.AnyHas(flat ? Callback.OnCollisionStay2D : Callback.OnCollisionStay);
        bool triggersStay = ClassInfo.AnyHas(flat ? Callback.OnTriggerStay2D : Callback.OnTriggerStay);
        Tell(Moment.Exit, true, true);
        Tell(Moment.Enter, true, true);
        if (solidsStay || triggersStay) Tell(Moment.Stay, solidsStay, triggersStay);
    }

    void Tell(Moment moment, bool solid, bool trigger)
    {
        foreach (TouchingPair touch in telling)
        {
            // A pair that ended before anyone heard of it sends no exit.
            if (touch.moment != moment || !(touch.solid ? solid : trigger) || !(touch.told || moment == Moment.Enter)) continue;
            Tell(touch, touch.a, touch.b, moment);
            Tell(touch, touch.b, touch.a, moment);
        }
    }

    void Tell(TouchingPair touch, ColliderEntry receiver, ColliderEntry other, Moment moment)
    {
        // The collider's own object hears first, then that of its body if it is another one, such
        // as a parent.
        GameObject own = receiver.part.gameObject, carrier = (receiver == touch.a ? touch.bodyOfA : touch.bodyOfB)?.gameObject;
        Tell(touch, own, receiver, other, moment);
        if (carrier is not null && carrier != own) Tell(touch, carrier, receiver, other, moment);
    }

    void Tell(TouchingPair touch, GameObject to, ColliderEntry receiver, ColliderEntry other, Moment moment)
    {
        // An earlier call may have switched one off: a pooled bullet hits once. A destroyed collider says no goodbye, or
        // closing a level would look like walking off its floor.
        bool holds = moment == Moment.Exit ? !receiver.part.destroyed && !other.part.destroyed : receiver.live && other.live;
        if (!holds || !to.activeInHierarchy) return;
        // This is set even if no component handles the call; it only matters that the object was
        // active.
        touch.told = true;
        if (touch.solid) TellSolid(touch, to, receiver, other.part, moment);
        else if (flat)
        {
            var collider = (Collider2D)other.part;
            switch (moment)
            {
                case Moment.Exit: to.Send(Callback.OnTriggerExit2D, collider, static (c, o) => c.OnTriggerExit2D(o), disabledToo: true); break;
                case Moment.Enter: to.Send(Callback.OnTriggerEnter2D, collider, static (c, o) => c.OnTriggerEnter2D(o), disabledToo: true); break;
                default: to.Send(Callback.OnTriggerStay2D, collider, static (c, o) => c.OnTriggerStay2D(o), disabledToo: true); break;
            }
        }
        else
        {
            var collider = (Collider)other.part;
            switch (moment)
            {
                case Moment.Exit: to.Send(Callback.OnTriggerExit, collider, static (c, o) => c.OnTriggerExit(o), disabledToo: true); break;
                case Moment.Enter: to.Send(Callback.OnTriggerEnter, collider, static (c, o) => c.OnTriggerEnter(o), disabledToo: true); break;
                default: to.Send(Callback.OnTriggerStay, collider, static (c, o) => c.OnTriggerStay(o), disabledToo: true); break;
            }
        }
    }

    void TellSolid(TouchingPair touch, GameObject to, ColliderEntry receiver, Component other, Moment moment)
    {
        Callback callback = (flat, moment) switch
        {
            (false, Moment.Exit) => Callback.OnCollisionExit,
            (false, Moment.Enter) => Callback.OnCollisionEnter,
            (false, _) => Callback.OnCollisionStay,
            (true, Moment.Exit) => Callback.OnCollisionExit2D,
            (true, Moment.Enter) => Callback.OnCollisionEnter2D,
            _ => Callback.OnCollisionStay2D,
        };
        // Contacts and arrays are built only for those who listen.
        if (!to.Handles(callback, disabledToo: true)) return;

        // Normals and velocity are stored as a sees them, and b gets them turned round: (0, 1)
        // becomes (0, -1).
        float side = receiver == touch.a ? 1 : -1;
        points.Clear();
        // Enter tells the points kept from the first touch, Stay those that the solver has now,
        // and Exit none.
        if (moment == Moment.Enter) points.AddRange(touch.firstPoints);
        if (moment == Moment.Stay) solver.ReadPoints(touch, points);
        if (flat)
        {
            var contacts = points.ConvertAll(p => new ContactPoint2D { point = p.point, normal = p.normal * side }).ToArray();
            var told = new Collision2D((Collider2D)other, touch.velocity * side, contacts);
            switch (moment)
            {
                case Moment.Exit: to.Send(callback, told, static (c, o) => c.OnCollisionExit2D(o), disabledToo: true); break;
                case Moment.Enter: to.Send(callback, told, static (c, o) => c.OnCollisionEnter2D(o), disabledToo: true); break;
                default: to.Send(callback, told, static (c, o) => c.OnCollisionStay2D(o), disabledToo: true); break;
            }
        }
        else
        {
            // Each receiver gets its own array, as the shared list is cleared for the next one.
            var contacts = points.ConvertAll(p => new ContactPoint { point = p.point, normal = p.normal * side }).ToArray();
            var told = new Collision((Collider)other, touch.velocity * side, contacts);
            switch (moment)
            {
                case Moment.Exit: to.Send(callback, told, static (c, o) => c.OnCollisionExit(o), disabledToo: true); break;
                case Moment.Enter: to.Send(callback, told, static (c, o) => c.OnCollisionEnter(o), disabledToo: true); break;
                default: to.Send(callback, told, static (c, o) => c.OnCollisionStay(o), disabledToo: true); break;
            }
        }
    }

    /// <summary>Says in words why two colliders do not report each other, or that they do.</summary>
    public string Explain(ColliderEntry a, ColliderEntry b)
    {
        // The first reason found is returned, so another may show up once that one is gone.
        foreach (ColliderEntry one in new[] { a, b })
        {
            if (one.part.destroyed) return "One collider is destroyed.";
            if (!one.live) return "The collider on '" + one.part.name + "' is off: it is disabled or its object is inactive.";
            if (one.bodyRules is { touches: false }) return "The body of '" + one.part.name + "' has its contacts switched off.";
        }
        // Bodies, triggers and shapes are compared below, so pending writes must be taken in
        // first.
        Refresh();
        if (a.body is not null && ReferenceEquals(a.body, b.body)) return "Both belong to the same body, '" + a.body.name + "'.";
        if (a.ignored?.Contains(b) ?? false) return "The pair is ignored.";
        int layerA = a.part.gameObject.layer, layerB = b.part.gameObject.layer;
        if (!layers[layerA, layerB]) return "Their layers, " + Layers.Name(layerA) + " and " + Layers.Name(layerB) + ", do not touch.";
        if (a.body is null && b.body is null) return "Neither has a body on its object or above; one of the two needs one, a kinematic one will do.";
        // A trigger gets by with any body, but two solid colliders need a dynamic one.
        if (!a.isTrigger && !b.isTrigger && a.bodyRules is not { isDynamic: true } && b.bodyRules is not { isDynamic: true })
            return "Both are solid and neither body is dynamic; make one a trigger or its body dynamic.";
        if (!a.Overlaps(b)) return "They do not touch: their boxes are " + a.bounds + " and " + b.bounds + ".";
        return "They report each other, once a physics step.";
    }
}
