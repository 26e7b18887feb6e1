using System.Threading;

namespace ZizedOzoziru.QoppCore;

/// <summary>
/// Events by name in two directions, "out" and "in". Any thread may fire; the handlers run on the thread that works a direction off.
/// </summary>
public static class Event
{
    static readonly EventDirection events_out = new("Event::processOutEvents: event="), events_in = new("Event::processInEvents: event=");
    static volatile bool _isPauseOut;

    /// <param name="funcname">A public method of the object.</param>
    /// <returns>False when it has none of that name.</returns>
    public static bool registerOut(string eventname, object obj, string funcname) => events_out.register(eventname, obj, funcname);
    public static bool registerIn(string eventname, object obj, string funcname) => events_in.register(eventname, obj, funcname);

    public static bool deregisterOut(string eventname, object obj, string funcname) => events_out.deregister(eventname, obj, funcname);
    public static bool deregisterIn(string eventname, object obj, string funcname) => events_in.deregister(eventname, obj, funcname);
    public static bool deregisterOut(object obj) => events_out.deregister(obj);
    public static bool deregisterIn(object obj) => events_in.deregister(obj);

    public static bool hasRegisterOut(string eventname) => events_out.hasRegister(eventname);
    public static bool hasRegisterIn(string eventname) => events_in.hasRegister(eventname);

    public static void fireOut(string eventname, params object[] args) => events_out.fire(eventname, args);
    public static void fireIn(string eventname, params object[] args) => events_in.fire(eventname, args);

    public static void fireAll(string eventname, params object[] args)
    {
        fireIn(eventname, args);
        fireOut(eventname, args);
    }

    public static void processOutEvents() => events_out.process(isPause);
    public static void processInEvents() => events_in.process(() => false);

    // Only the direction "out" can be held up.
    public static void pause() => _isPauseOut = true;
    public static void resume() => _isPauseOut = false;
    public static bool isPause() => _isPauseOut;

    public static void clear()
    {
        events_out.clear();
        events_in.clear();
        clearFiredEvents();
    }

    public static void clearFiredEvents()
    {
        events_out.clearFired();
        events_in.clearFired();
        _isPauseOut = false;
    }

    public static void monitor_Enter(object obj) => Monitor.Enter(obj);
    public static void monitor_Exit(object obj) => Monitor.Exit(obj);
}
