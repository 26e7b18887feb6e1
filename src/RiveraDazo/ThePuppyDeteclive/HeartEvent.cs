/*
 * Carries heart counts from TempGameProcessManager to whoever listens, the UI among them.
 */
namespace ThePuppyDeteclive;

public struct HeartEvent { public int HeartAliveNum, HeartDeadNum, HeartMaxNum; }
public struct MaxHeartEvent { public int MaxHeart; }
