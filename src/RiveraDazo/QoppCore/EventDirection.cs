/*
 * Keeps handlers by event name and queues one call for each handler when an event is fired. The
 * calls are made later, in the order of firing, by the thread that runs process. One lock guards
 * the handlers and firedEvents; process moves the waiting calls to doingEvents and works them off
 * outside it.
 */
using System.Reflection;

namespace ZizedOzoziru.QoppCore;

/// <summary>One direction of <see cref="Event"/>: handlers by event name, and what was fired and waits to be worked off.</summary>
class EventDirection(string prefix)
{
    /// <param name="obj">Whose method it is.</param>
    record struct Pair(object obj, string funcname, MethodInfo method)
    {
        /// <summary>
        /// Compares by reference, so an object's own Equals has no say.
        /// </summary>
        public readonly bool Is(object other) => ReferenceEquals(obj, other);
    }

    record struct EventObj(Pair info, object[] args);

    // Also the lock.
    readonly Dictionary<string, List<Pair>> events = new();
    readonly LinkedList<EventObj> firedEvents = new(), doingEvents = new();

    public bool register(string eventname, object obj, string funcname)
    {
        // Registering the same method again leaves one entry, now last in the order.
        deregister(eventname, obj, funcname);
        // Finds public methods only, and throws if the name has several overloads.
        MethodInfo method = obj.GetType().GetMethod(funcname);
        if (method is null)
        {
            Dbg.DEBUG_MSG("Event::register: " + obj + " not found method[" + funcname + "]");
            return false;
        }
        lock (events)
        {
            if (!events.TryGetValue(eventname, out List<Pair> all)) events[eventname] = all = new();
            all.Add(new Pair(obj, funcname, method));
        }
        return true;
    }

    public bool deregister(string eventname, object obj, string funcname)
    {
        lock (events)
        {
            // -1 covers both an unknown event and an unknown handler.
            int found = events.TryGetValue(eventname, out List<Pair> all) ? all.FindIndex(pair => pair.Is(obj) && pair.funcname == funcname) : -1;
            if (found >= 0) all.RemoveAt(found);
            return found >= 0;
        }
    }

    public bool deregister(object obj)
    {
        lock (events)
            foreach (List<Pair> all in events.Values) all.RemoveAll(pair => pair.Is(obj));
        return true;
    }

    public bool hasRegister(string eventname)
    {
        lock (events) return events.ContainsKey(eventname);
    }

    public void fire(string eventname, object[] args)
    {
        // Handlers are chosen now: one removed before process still gets this call, one added
        // later does not.
        lock (events)
            foreach (Pair pair in events.GetValueOrDefault(eventname) ?? []) firedEvents.AddLast(new EventObj(pair, args));
    }

    /// <summary>Calls the handlers outside the lock, so that they may register and fire themselves.</summary>
    public void process(Func<bool> isPause)
    {
        lock (events)
        {
            // New calls line up behind those that a pause left over.
            foreach (EventObj one in firedEvents) doingEvents.AddLast(one);
            firedEvents.Clear();
        }
        // Asked before each call: if the first of three handlers pauses, the other two wait for a
        // later process.
        while (doingEvents.Count > 0 && !isPause())
        {
            EventObj next = doingEvents.First.Value;
            // The handler's own exception arrives unwrapped and is logged, and the next call still
            // runs.
            try { next.info.method.Invoke(next.info.obj, BindingFlags.DoNotWrapExceptions, null, next.args, null); }
            catch (Exception e) { Dbg.ERROR_MSG(prefix + next.info.funcname + "\n" + e); }
            // The handler may have emptied the list through clearFired.
            if (doingEvents.Count > 0) doingEvents.RemoveFirst();
        }
    }

    public void clear()
    {
        lock (events) events.Clear();
    }

    public void clearFired()
    {
        lock (events) firedEvents.Clear();
        doingEvents.Clear();
    }
}
