/*
 * Empty classes whose type alone is the message; a listener picks one by registering for that
 * type.
 */
namespace ThePuppyDeteclive;

/// <summary>A prop is used.</summary>
public interface PropFuncEvent;

public class FuncEraseEvent : PropFuncEvent;
public class FuncResetTimerEvent : PropFuncEvent;
public class FuncFreezeEvent : PropFuncEvent;
public class CounterStopPropDisableEvent : PropFuncEvent;
public class CounterStartPropEnableEvent : PropFuncEvent;
