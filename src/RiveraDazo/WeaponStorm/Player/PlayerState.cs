/*
 * None, a new view's default, lets the first switch to Idle pass.
 */
namespace WeaponStormEnter;

public enum PlayerState { None, Idle, Move, UseSkill, Dead, Complete }
