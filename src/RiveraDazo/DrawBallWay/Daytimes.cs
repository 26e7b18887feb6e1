namespace DrawBallWay;

/// <summary>Each level lies in another place and light than the one before.</summary>
public class Daytimes : Component
{
    [Stored("haze")] SpriteRenderer haze;
    [Stored("clouds")] SpriteRenderer[] clouds = [];
    [Stored("sea")] SpriteRenderer[] sea = [];

    /// <summary>What each place has its own pictures for.</summary>
    [Stored("scenery")] SpriteRenderer[] scenery = [];
    [Stored("places")] Place[] places = [];

    [Serializable]
    public class Place
    {
        public Color haze = Color.white, clouds = Color.white, sea = Color.white;

        /// <summary>In the order of the scenery.</summary>
        public Sprite[] sprites = [];
    }

    /// <summary>Before the layers copy themselves.</summary>
    public override void Awake()
    {
        Place place = places[(LevelEnter.LevelID - 1) % places.Length];
        haze.color = place.haze;
        foreach (SpriteRenderer one in clouds) one.color = place.clouds;
        foreach (SpriteRenderer one in sea) one.color = place.sea;
        for (int i = 0; i < scenery.Length; i++) scenery[i].sprite = place.sprites[i];
    }
}
