/*
 * Cycles a renderer through MaterialList by counting frames, pausing while the game is stopped and
 * starting at the first material on each enable.
 */
namespace DovoriDozezoriEnter;

/// <summary>Blinks: a renderer goes through its materials.</summary>
public class ChangeColor : Component
{
    public bool changeBool = true;

    /// <summary>Frames of each.</summary>
    public int changeTime = 30;
    public List<Material> MaterialList = new();
    public MeshRenderer mesh;
    [NotStored] public int goTime, index;

    public override void OnEnable() => goTime = index = 0;

    public override void Update()
    {
        if (PlayerControl.instance.stopBool) return;
        if (changeBool && ++goTime >= changeTime)
        {
            goTime = 0;
            // Wraps round: three materials give 0, 1, 2, 0. The list must not be empty.
            index = (index + 1) % MaterialList.Count;
        }
        mesh.sharedMaterial = MaterialList[index];
    }
}
