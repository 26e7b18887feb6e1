/*
 * Passes moments of an attack from its animation clip to the scripts that wait for them. A script
 * registers an action under an event name; when the clip calls the method of that name, its string
 * argument is dispatched under the same key. The bookkeeping lies in NamedEvents, so the methods
 * here only choose the key.
 */
using vusk.MiniGameBase;

namespace RiveraDazo.Common;

/// <summary>Tells scripts of the points of an attack. The attack's clip marks them with events of these names.</summary>
public abstract class AttackEvents : NamedEvents<AttackEvents.EventName>
{
    /// <summary>
    /// The declared order says nothing about when an event comes; the clip decides that.
    /// </summary>
    public enum EventName { AttackReady, AttackBegin, AttackDone, EndFirePush, AttackMiddle }

    public void RegisterAttackReady(Action<string> action) => Register(EventName.AttackReady, action);
    /// <summary>
    /// Pass the delegate that was registered, kept in a field or as a method: a lambda written out
    /// again need not equal the first.
    /// </summary>
    public void UnRegisterAttackReady(Action<string> action) => UnRegister(EventName.AttackReady, action);
    public void RegisterAttackBegin(Action<string> action) => Register(EventName.AttackBegin, action);
    public void UnRegisterAttackBegin(Action<string> action) => UnRegister(EventName.AttackBegin, action);
    public void RegisterAttackDone(Action<string> action) => Register(EventName.AttackDone, action);
    public void UnRegisterAttackDone(Action<string> action) => UnRegister(EventName.AttackDone, action);
    public void RegisterEndFirePush(Action<string> action) => Register(EventName.EndFirePush, action);
    public void UnRegisterEndFirePush(Action<string> action) => UnRegister(EventName.EndFirePush, action);
    public void RegisterAttackMiddle(Action<string> action) => Register(EventName.AttackMiddle, action);
    public void UnRegisterAttackMiddle(Action<string> action) => UnRegister(EventName.AttackMiddle, action);

    // Called by the clips.
    public void AttackReady(string argument) => Dispatch(EventName.AttackReady, argument);
    /// <summary>
    /// Clips find this method by its name, so a new name here needs the same change in their
    /// events.
    /// </summary>
    public void AttackBegin(string argument) => Dispatch(EventName.AttackBegin, argument);
    public void AttackDone(string argument) => Dispatch(EventName.AttackDone, argument);
    public void EndFirePush(string argument) => Dispatch(EventName.EndFirePush, argument);
    public void AttackMiddle(string argument) => Dispatch(EventName.AttackMiddle, argument);
}
