namespace DrawBallWay;

/// <summary>Each level has a land and a light of its own: after all lands the first comes again, in another light.</summary>
public class Daytimes : Component
{
    [Stored("haze")] SpriteRenderer haze;
    [Stored("clouds")] SpriteRenderer[] clouds = [];
    [Stored("sea")] SpriteRenderer[] sea = [];

    /// <summary>What shows the pictures of a light, and those of a land.</summary>
    [Stored("heaven")] SpriteRenderer[] heaven = [];
    [Stored("ground")] SpriteRenderer[] ground = [];
    [Stored("lights")] Light[] lights = [];
    [Stored("lands")] Land[] lands = [];

    [Serializable]
    public class Land
    {
        public Sprite[] sprites = [];
    }

    [Serializable]
    public class Light : Land
    {
        public Color haze = Color.white, clouds = Color.white, sea = Color.white;
    }

    /// <summary>Before the layers copy themselves.</summary>
    public override void Awake()
    {
        int level = LevelEnter.LevelID - 1;
        Light light = lights[(level + level / lands.Length) % lights.Length];
        haze.color = light.haze;
        foreach (SpriteRenderer one in clouds) one.color = light.clouds;
        foreach (SpriteRenderer one in sea) one.color = light.sea;
        Show(heaven, light);
        Show(ground, lands[level % lands.Length]);
    }

    static void Show(SpriteRenderer[] parts, Land shown)
    {
        for (int i = 0; i < parts.Length; i++) parts[i].sprite = shown.sprites[i];
    }
}
