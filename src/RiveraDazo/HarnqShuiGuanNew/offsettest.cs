namespace HarnqShuiGuanNew;

/// <summary>Moves a picture of water into a pipe, or out of it.</summary>
public class offsettest : Component
{
    const float End = 0.5f;

    public Renderer rend;
    public bool waterin, waterout;
    public float offset = -End;

    public override void Update()
    {
        if (waterin) waterin = offset <= End && Move(Clock.deltaTime);
        if (waterout) waterout = offset > -End && Move(-Clock.deltaTime);
    }

    bool Move(float way)
    {
        offset += way;
        rend.material.SetTextureOffset("_MainTex", new Vector2(0, offset));
        return true;
    }
}
