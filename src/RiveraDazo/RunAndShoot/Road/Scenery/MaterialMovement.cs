namespace RunAndShootEnter;

/// <summary>The same along y, by one height a second.</summary>
public class MaterialMovement : Component
{
    public Material arrowBallMaterial;
    public float offset_Y;

    public override void Update() => arrowBallMaterial.SetTextureOffset("_MainTex", new Vector2(0, -(offset_Y += Clock.deltaTime)));
}
