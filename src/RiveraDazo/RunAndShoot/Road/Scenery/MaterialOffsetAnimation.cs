namespace RunAndShootEnter;

/// <summary>Lets a picture glide over its surface.</summary>
public class MaterialOffsetAnimation : Component
{
    public Material material;
    public Vector2 offset;

    /// <summary>Widths and heights of the picture a second.</summary>
    public float offsetXspeed, offsetYspeed;
    public float targetOffsetX = 2.5f, x, y;

    public override void OnEnable() => x = y = 0;

    public override void Update()
    {
        x += offsetXspeed * Clock.deltaTime;
        y += offsetYspeed * Clock.deltaTime;
        material.SetTextureOffset("_MainTex", offset = new Vector2(x, y));
    }
}
