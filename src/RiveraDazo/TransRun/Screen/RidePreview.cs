using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Shows before the start what one may become. The touch that starts the race on one of these pictures takes that ride.</summary>
public class RidePreview : Component
{
    /// <summary>In the order of <see cref="EPlayerType"/>, which begins with none. They lie where the buttons will be.</summary>
    public Rectangle[] rides = [];

    /// <summary>Points at what the first piece of road wants.</summary>
    public Transform hand;

    bool isReady;

    public override void LateUpdate()
    {
        bool wasReady = isReady;
        isReady = WorldManager.Instance.CurGameState == EGameState.Ready;
        if (isReady) ShowOffered();
        else if (wasReady && Input.GetMouseButtonDown(0))
            for (int i = 0; i < rides.Length; i++)
                if (rides[i].gameObject.activeSelf && rides[i].Contains(Input.mousePosition)) InGameUI.Instance.OnChangeBtnEvent((EPlayerType)(i + 1));
    }

    void ShowOffered()
    {
        IReadOnlyList<EPlayerType> offered = InGameUI.Instance.ChangeTypeArr;
        for (int i = 0; i < rides.Length; i++) rides[i].gameObject.SetActive(offered.Contains((EPlayerType)(i + 1)));
        EPlayerType best = RideHint.Best(PERFECT_MATCH_DICT[ERoadType.Normal]);
        if (best != EPlayerType.None) hand.position = rides[(int)best - 1].position;
    }
}
