/*
 * Tells BattleDodgeAI which leap to play, if it plays one.
 */
namespace ZizedOzoziru.QoppGame;

public enum DodgeType { None, Left, Right, Random }
