/*
 * Ties the kit's sound row to this game's SoundId and SoundType.
 */
namespace DovoriDozezoriEnter;

[Serializable] public class SoundInfo : RiveraDazo.Kits.SoundEntry<SoundId, SoundType>;
