namespace RiveraDazo.ZadeDud;

/// <summary>Layers and tags by name. Each game has its own things on the same ones.</summary>
public static class ZadeDudString
{
    public static readonly string gameName = "ZadeDud";

    public const int AS_Ground_Layer = 13, AS_Enemy_Layer = 16, AS_Cell_Layer = 17;
    public const int FD_Bubble_Fish = 13, FD_Bubble_Bubble = 12, FD_PullRope_Player = 14;
    public const string FS_Bubble_Bubble_Tag = "BLUE", FS_Bubble_Player_Tag = "Rainbow", FS_Bubble_DetectFish_Method = "ProgressEat", FS_Bubble_Magnet_Tag = "Bullet", FS_Bubble_AddItem_Tag = "Skill";
    public const int FD_PR_Node_Layer = 12, FD_PR_Wall_Layer = 13, FD_PR_PathNode_Layer = 14;
    public const string FS_PR_Wall_Tag = "Skill", FS_PR_PathNode_Tag = "Rainbow";
}
