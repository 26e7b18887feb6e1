/*
 * Gives the kit's FrameRate a name in this game and adds nothing.
 */
namespace BrickRunnerEnter;

public class FPS : RiveraDazo.Kits.FrameRate;
