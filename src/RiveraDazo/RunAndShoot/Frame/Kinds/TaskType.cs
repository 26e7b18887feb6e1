/*
 * Names a single task kind, 1; a value never set matches none.
 */
namespace RunAndShootEnter;

public enum TaskType { Normal = 1 }
