namespace BrickRunnerEnter;

public class GhostEffect : RiveraDazo.Kits.AfterImages;
