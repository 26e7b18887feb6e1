namespace SwordCutRun;

/// <summary>Bends everything drawn with the game's own shader down into the distance.</summary>
public static class CurvedWorld
{
    /// <summary>Metres ahead of the camera at which it begins.</summary>
    public static float verticalOffset { set => Shader.global.SetFloat("_BendOffset", value); }

    /// <summary>Metres that it has come down after a hundred more.</summary>
    public static float verticalSize { set => Shader.global.SetFloat("_BendSize", value); }
}
