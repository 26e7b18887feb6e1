/*
 * Names the kinds of background music that SoundSys.PlayBGMusic takes.
 */
namespace RunAndShootEnter;

public enum BgMusicType { main, play, none }
