/*
 * Decides where SoundManager.Play sends a sound: SoundEffect to an idle source, SoundMusic to the
 * music source.
 */
namespace BrickRunnerEnter;

public enum SoundType { SoundMusic, SoundEffect }
