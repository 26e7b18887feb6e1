/*
 * Names four scenes, numbered from 0 for Main to 3 for Battle.
 */
namespace ZizedOzoziru.QoppGame;

public enum SceneName { Main, Login, Game, Battle }
