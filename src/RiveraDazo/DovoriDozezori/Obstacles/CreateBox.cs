/*
 * Gives the kit's box grid a type of this game's own.
 */
namespace DovoriDozezoriEnter;

public class CreateBox : RiveraDazo.Kits.BoxGrid;
