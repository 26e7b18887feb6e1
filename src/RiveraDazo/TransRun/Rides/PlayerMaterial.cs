using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Gives a part of a ride the colour of its racer.</summary>
public class PlayerMaterial : Component
{
    /// <summary>By racer.</summary>
    public Material[] mMatArr = [];
    public Renderer mBodyRenderer;

    public void UpdatePlayerControl(EControlType eControlType)
    {
        if ((int)eControlType >= 0 && (int)eControlType < mMatArr.Length) mBodyRenderer.sharedMaterial = mMatArr[(int)eControlType];
    }
}
