namespace RiveraDazo.Kits.Teleport;

/// <summary>On a figure's model: whichever way its owner looks, one sees a good part of its face.</summary>
public class HalfProfile : Component
{
    /// <summary>Degrees towards the viewer.</summary>
    public float turn = 35;

    public override void Update() => transform.localRotation = Rotation.Euler(0, turn * transform.parent.forward.x, 0);
}
