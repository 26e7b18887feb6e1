/*
 * Names three kinds of unlocking: none, gold or a task.
 */
namespace StackLadderEnter;

public enum UnLockType { None, Gold, Task }
