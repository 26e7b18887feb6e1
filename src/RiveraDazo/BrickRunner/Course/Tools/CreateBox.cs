namespace BrickRunnerEnter;

public class CreateBox : RiveraDazo.Kits.BoxGrid
{
    /// <summary>Scales by which boxes, barrels and the rest are told apart, and what the first two get.</summary>
    const float LeastBox = 1.1f, MostBarrel = 0.91f, Box = 1.28f, Barrel = 0.9f;

    public void CheckNum()
    {
        if (boxParent == null) Log.Error("父节点不能为空...");
        else Log.Info("当前有" + boxParent.transform.childCount + "个Box");
    }

    /// <summary>Puts everything on the grid; boxes may stand between two rows.</summary>
    public void ChangeBlock()
    {
        foreach (Transform block in boxParent.transform)
        {
            Vector3 place = block.localPosition;
            float x = MathF.Round(place.x), z = MathF.Round(place.z), scale = block.localScale.x;
            if (scale >= LeastBox)
            {
                Log.Info("准备改变箱子大小和位置");
                block.localScale = Vector3.one * Box;
                if (MathF.Abs(z - place.z) > 0.25f) z = MathF.Round(place.z - 0.5f) + 0.5f;
                block.localPosition = new Vector3(x, place.y < 0.2f ? 0 : 0.5f, z);
                continue;
            }
            bool isBarrel = scale <= MostBarrel;
            Log.Info(isBarrel ? "准备改变油桶大小和位置" : "准备改变拾取数值位置");
            if (isBarrel) block.localScale = Vector3.one * Barrel;
            block.localPosition = new Vector3(x, place.y, z);
        }
    }
}
