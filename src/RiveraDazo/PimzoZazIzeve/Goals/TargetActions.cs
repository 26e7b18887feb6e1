/*
 * Lists three actions by name; their values follow the order, 0 to 2, so one put in between shifts
 * those after it.
 */
namespace ZAZIzeves.Scripts.Targets;

public enum TargetActions { Spread, ReachBottom, Destroy }
