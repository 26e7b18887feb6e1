/*
 * Numbers the runner's movements in the order of PlayerAniCom's trigger names, which it indexes.
 */
namespace DazidAzu;

public enum PlayerAniTrigger { Idle1, Idle2, Walk, Run }
