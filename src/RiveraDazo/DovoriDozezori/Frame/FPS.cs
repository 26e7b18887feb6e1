/*
 * Takes its whole behaviour from the kit's FrameRate.
 */
namespace DovoriDozezoriEnter;

public class FPS : RiveraDazo.Kits.FrameRate;
