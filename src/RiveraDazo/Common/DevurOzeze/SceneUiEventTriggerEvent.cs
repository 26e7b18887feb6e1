/*
 * Gives the events that SceneUiEventTriggerListener makes a type of their own.
 */
using vusk.MiniGameBase;

namespace vusk.DevurOzeze;

public class SceneUiEventTriggerEvent<T> : NamedEvent<T>;
