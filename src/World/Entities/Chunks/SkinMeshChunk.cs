namespace Entities;

/// <summary>Meshes that are posed by the animator entity beside each.</summary>
public class SkinMeshChunk : MeshChunk
{
    public Entity[] animatorEntityArr = [];

    public override void SetCapacity(int newCapacity)
    {
        Array.Resize(ref animatorEntityArr, newCapacity);
        base.SetCapacity(newCapacity);
    }

    public override void RemoveAtSwapBack(int index)
    {
        animatorEntityArr[index] = animatorEntityArr[count - 1];
        base.RemoveAtSwapBack(index);
    }
}
