/*
 * Binds the kit's SoundEntry to this game's ids and types, for the list in SoundManager.
 */
namespace BrickRunnerEnter;

[Serializable] public class SoundInfo : RiveraDazo.Kits.SoundEntry<SoundId, SoundType>;
