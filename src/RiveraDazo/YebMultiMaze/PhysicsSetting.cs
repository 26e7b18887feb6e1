namespace YebMultiMaze;

/// <summary>The layers of the game. Chains hold balls back and touch nothing else.</summary>
public static class PhysicsSetting
{
    public static int DefaultLayer, BallLayer, ChainSegmentLayer;

    public static void Init()
    {
        DefaultLayer = LayerMask.NameToLayer("Default");
        BallLayer = LayerMask.NameToLayer("L12");
        ChainSegmentLayer = LayerMask.NameToLayer("L13");
        Physics.SetLayersTouch(ChainSegmentLayer, DefaultLayer, false);
        Physics.SetLayersTouch(ChainSegmentLayer, ChainSegmentLayer, false);
    }
}
