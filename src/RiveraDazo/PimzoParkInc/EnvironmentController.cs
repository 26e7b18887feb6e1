/*
 * Fits the surroundings, borders, road triggers and ground strips to a level's size, and runs the
 * win panel with its coins. Layout works out where each piece belongs; Init puts the pieces there
 * at once, while NewLevelTransition lets them slide. The yard's near left corner stays at the
 * origin, so larger yards grow along x and z. The blend of the ground pattern runs between 0, bays
 * shown, and 1, bays gone. ShowWinPanel starts the coins, and CoinCollected counts them until the
 * last one leads on.
 */
namespace PimzoParkInc;

/// <summary>What lies around the yard: borders, the four roads that lead away, scenery. It moves apart for larger yards.</summary>
public class EnvironmentController : Component
{
    const float RoadWidth = 5, Corner = 1.5f, TriggerGap = 0.25f, SlideSeconds = 0.5f, BayWidth = 3;

    static readonly int tilingId = PropertyName.Id("_Tiling"), blendId = PropertyName.Id("_BlendCoef");

    public Transform topEnvironment, rightEnvironment, bottomEnvironment, leftEnvironment;
    public Transform leftBorder, topBorder, rightBorder, bottomBorder;

    /// <summary>They notice cars. The left one needs no place of its own.</summary>
    public Transform topRoad, rightRoad, bottomRoad;
    public Transform leftOutRoadEndPoint, bottomRoadEndPoint, rightRoadEndPoint, topRoadEndPoint;

    /// <summary>The ground of the yard, from near to far: a row of bays, a lane, what is left, a lane, a row of bays.</summary>
    public Transform bottomParking, middleParking, topParking, topFreeParking, bottomFreeParking;

    /// <summary>Carries what hangs over the yard's middle.</summary>
    public Transform center;
    public Material parkingPatternMaterial;
    public float blendDuration = 0.5f;

    /// <summary>Where collected coins fly to.</summary>
    public Transform coinsGatherTrigger;
    public EnvironmentWinPanel EnvironmentWinPanel;
    public EnvironmentStartPanel EnvironmentStartPanel;
    public int winAmountOfCoins;

    /// <summary>Whether the collected coins are paid, and the next level follows by itself.</summary>
    public bool additionalCoinsAnimation;
    public CoinRain coinRain;

    int collectedAmount;
    Tween blending;

    public void Init(Level level, bool withLogo)
    {
        foreach ((Transform piece, Vector3 place, Vector3 scale) in Layout(level.size))
        {
            // NewLevelTransition may still be sliding this piece; a running tween would overwrite
            // the place and scale set here.
            Tweens.Stop(piece);
            piece.position = place;
            piece.localScale = scale;
        }
        ShowPattern(level);
        // Stopped before the blend is set, or a fade still running would overwrite it. With the
        // logo the yard begins at 1, without bays, and FirstTap fades them in.
        blending?.Stop();
        parkingPatternMaterial.SetFloat(blendId, withLogo ? 1 : 0);
        EnvironmentWinPanel.Hide();
        coinRain.Clear();
        if (withLogo) EnvironmentStartPanel.Show();
    }

    /// <summary>
    /// Whole division gives one tile for each three columns: 15 columns give 5 tiles, 14 give 4.
    /// </summary>
    void ShowPattern(Level level) => parkingPatternMaterial.SetVector(tilingId, new Vector4(level.size.firstValue / 3, 1, 0, 0));

    /// <summary>
    /// Yields each piece with its place and scale; w runs along x and l along z, with row 0 at the
    /// far end, z = l. leftEnvironment is left out, as the left edge stays at x = 0 for each size.
    /// </summary>
    IEnumerable<(Transform, Vector3, Vector3)> Layout(DuoInt size)
    {
        (float w, float l) = (size.firstValue, size.secondValue);
        static Vector3 Long(float length) => new(1, 1, length);
        yield return (topEnvironment, new Vector3(0, 0, l + RoadWidth), Vector3.one);
        yield return (rightEnvironment, new Vector3(w + RoadWidth, 0, l), Vector3.one);
        yield return (bottomEnvironment, new Vector3(w, 0, -RoadWidth), Vector3.one);
        yield return (center, new Vector3(w / 2, 0, l / 2), Vector3.one);
        // All four borders are scaled along their own z axis. Corner takes 1.5 off the length, so
        // a centred border ends 0.75 short of each corner.
        yield return (leftBorder, new Vector3(0, 0, l / 2), Long(l - Corner));
        yield return (rightBorder, new Vector3(w, 0, l / 2), Long(l - Corner));
        yield return (topBorder, new Vector3(w / 2, 0, l), Long(w - Corner));
        yield return (bottomBorder, new Vector3(w / 2, 0, 0), Long(w - Corner));
        yield return (topRoad, new Vector3(-TriggerGap, 0, l + TriggerGap), Vector3.one);
        yield return (rightRoad, new Vector3(w + TriggerGap, 0, l + TriggerGap), Vector3.one);
        yield return (bottomRoad, new Vector3(w + TriggerGap, 0, -TriggerGap), Vector3.one);

        // Bays get up to 3 and lanes up to 1, but less in a short yard, so that rest does not fall
        // below 0. A length of 15 gives 3, 1, 7, 1, 3; a length of 6 gives 2.5, 0.5, 0, 0.5, 2.5.
        float bay = MathF.Min(BayWidth, (l - 1) / 2), lane = MathF.Min(1, (l - 2 * bay) / 2), rest = l - 2 * (bay + lane), near = 0;
        foreach ((Transform strip, float depth) in new[] { (bottomParking, bay), (bottomFreeParking, lane), (middleParking, rest), (topFreeParking, lane), (topParking, bay) })
        {
            yield return (strip, new Vector3(w / 2, 0, near + depth / 2), new Vector3(w, 1, depth));
            near += depth;
        }
    }

    /// <param name="road">The trigger by which a car leaves.</param>
    public Vector3 GetFinishPosition(Transform road) =>
        (road == bottomRoad ? bottomRoadEndPoint : road == rightRoad ? rightRoadEndPoint : road == topRoad ? topRoadEndPoint : leftOutRoadEndPoint).position;

    public void FirstTap()
    {
        EnvironmentStartPanel.Hide();
        Blend(1, 0);
    }

    /// <summary>The bays fade away.</summary>
    public void BlendToClear() => Blend(0, 1);

    void Blend(float from, float to)
    {
        blending?.Stop();
        blending = Tweens.To(() => parkingPatternMaterial.GetFloat(blendId), b => parkingPatternMaterial.SetFloat(blendId, b), to, blendDuration).From(from).Ease(Ease.Linear).TiedTo(gameObject);
    }

    public void NewLevelTransition(Level level)
    {
        EnvironmentWinPanel.Hide();
        ShowPattern(level);
        Blend(1, 0);
        foreach ((Transform piece, Vector3 place, Vector3 scale) in Layout(level.size))
        {
            piece.TweenPosition(place, SlideSeconds);
            piece.TweenScale(scale, SlideSeconds);
        }
    }

    /// <summary>Coins rain and fly to their place, each with a higher sound.</summary>
    public void ShowWinPanel(int coins)
    {
        (winAmountOfCoins, collectedAmount) = (coins, 0);
        EnvironmentWinPanel.Show(coins);
        coinRain.Fall(coins, coinsGatherTrigger, CoinCollected);
    }

    void CoinCollected()
    {
        collectedAmount++;
        // The pitch rises evenly to 1.25 with the last coin: of 50 coins the 25th sounds at 1.0.
        GameAudioController.PlayCoinCollected((float)collectedAmount / winAmountOfCoins * 0.5f + 0.75f);
        EnvironmentWinPanel.BounceIcon();
        if (collectedAmount < winAmountOfCoins) return;
        if (!additionalCoinsAnimation)
        {
            EnvironmentWinPanel.ShowButtons();
            return;
        }
        GameController.CollectCoins(winAmountOfCoins);
        GameController.NextLevel(withTransition: true);
    }
}
