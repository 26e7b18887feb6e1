/*
 * Declares an empty class, with neither state nor behaviour.
 */
namespace ZizedOzoziru.QoppGame;

public class BattleFactory;
