using System.Collections;

namespace vuskPimzoZadiEnter;

/// <summary>Templates of balls, effects and things to catch.</summary>
public class MonoUtils : ScenePart<MonoUtils>
{
    const int Bombs = 6;

    /// <summary>By colour.</summary>
    public Sphere[] spheres = [];
    public Material[] sphereMaterials = [];
    public Sphere[] sphereColors = [];
    public Sphere pusher, multiColor, bomb, hidden, black;

    /// <summary>By type of ball; what is not there uses the other one.</summary>
    public GameObject[] sphereExplosions = [];
    public GameObject[] colorExplosions = [];
    public GameObject otherSphereExplosion, bombExplosion, hiddenExplosion;

    /// <summary>Falls from the sky.</summary>
    public GameObject rainBomb;

    /// <summary>By number of paths.</summary>
    public Trace[] trace = [];
    public Transform coinMoveTarget;
    public GameObject smokeHolePrefab, ballShadow, iceCover;

    /// <summary>By layers of ice that are left.</summary>
    public Sprite[] iceCoverSprites = [];
    public GameObject[] breakIceFx = [];
    public Transform scoreMoveTarget;
    public GameObject bonusText;
    public Item[] items = [];

    /// <summary>An effect at a place, below the root so that it goes with the game.</summary>
    /// <param name="follows">It moves with this.</param>
    /// <param name="seconds">It lasts so long; 0: it ends by itself.</param>
    public static GameObject Show(GameObject effect, Vector3 place, Transform follows = null, float seconds = 0)
    {
        if (effect == null) return null;
        GameObject shown = Copy(effect, place, Rotation.identity);
        shown.transform.SetParent(follows != null ? follows : MainController.instance.uiTransform);
        if (seconds > 0) Destroy(shown, seconds);
        return shown;
    }

    /// <summary>Of the balls in sight, chain by chain in turn, the ones nearest to the hole first.</summary>
    public List<Vector3> GetBallPositions()
    {
        SphereController[] chains = MainController.instance.sphereControllers;
        var places = new List<Vector3>();
        for (int k = 0; k < chains.Max(chain => chain.spheres.Count); k++)
            foreach (SphereController chain in chains)
                if (k < chain.spheres.Count && chain.spheres[k].transform.position is var place && MathF.Abs(place.x) < UICamera.instance.width && MathF.Abs(place.y) < UICamera.instance.height)
                    places.Add(place);
        return places;
    }

    public IEnumerator RainBomb()
    {
        float last = 0;
        for (int dropped = 0; dropped < Bombs; dropped++)
        {
            if (GetBallPositions().Count < 2) yield break;
            yield return Wait.Until(() => GameState.IsNormal() && Clock.time >= last + 0.6f);
            // The chain has rolled on, or burst, while it waited.
            List<Vector3> places = GetBallPositions();
            if (places.Count < 2) yield break;
            Drop(Target(places));
            last = Clock.time;
        }
    }

    /// <summary>Mostly one near the front; never the last one.</summary>
    public static Vector3 Target(List<Vector3> places) =>
        Chance.Range(0, 10) < 6 && places.Count >= 6 ? places[Chance.Range(4, 6)]
        : places.Count == 2 ? places[0]
        : places[Chance.Range(0, places.Count - 1)];

    void Drop(Vector3 target)
    {
        GameObject made = Copy(rainBomb, target + new Vector3(-3, 8, -4), Rotation.identity);
        MainController.instance.Place(made);
        Sound.Play(Sound.Others.FireBall, 0.5f);
        GameState.BeginFlying();
        made.transform.TweenPosition(target, 0.7f).Ease(Ease.Linear).OnEnd(made.GetComponent<RainBomb>().OnEndFlying);
    }
}
