namespace ZorarEve;

/// <summary>A splash in a team's colour, lent for half a second.</summary>
public class SplashEffect : Component
{
    const float Seconds = 0.5f;

    /// <summary>Whose colour it has.</summary>
    public int team;
    public Renderer render;

    /// <summary>Where it stands when the game ends, it stays.</summary>
    internal static void Show(ObjectPoolKey key, Vector3 place, int team)
    {
        GameObject splash = ObjectPoolManager.Instance.Spawn(key);
        splash.transform.position = place;
        splash.GetComponent<SplashEffect>().Init(team);
        splash.Delay(Seconds, () => ObjectPoolManager.Instance.DeSpawn(key, splash));
    }

    public void Init(int team)
    {
        if (team == this.team) return;
        this.team = team;
        Color color = GameManager.Instance.GetTeamColor(team);
        render.material.SetColor("_Color", color);
        render.material.SetColor("_EmissionColor", Color.Lerp(color, Color.black, 0.9f));
    }
}
