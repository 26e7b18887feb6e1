/*
 * Holds a sound source in a struct, which is copied on assignment.
 */
namespace ThePuppyDeteclive;

public struct GameAudio { public SoundSource GameAudioSource; }
