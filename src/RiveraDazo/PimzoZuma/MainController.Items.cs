using System.Collections;
using vuskPimzoZadiEnterHallimore;

namespace vuskPimzoZadiEnter;

// Things to catch, and what boosters do to all chains.
public partial class MainController
{
    static readonly float[] itemWeights = [100, 100, 100, 100, 100, 20];

    /// <summary>Of this level so far.</summary>
    public int numItems;
    public float lastItemTime;

    /// <summary>Boosters that fly to their buttons.</summary>
    readonly List<int> comingBoosters = new();

    /// <summary>A large burst may leave something to catch.</summary>
    public void SpawnRandomItem(List<Sphere> balls)
    {
        ItemConfig config = attacks.itemConfig;
        if (balls.Count < config.minExplodeBalls || Chance.Range(0, 100) > config.randomCoef) return;
        if (numItems >= config.maxItems || Clock.time < lastItemTime + config.gapTime) return;
        Vector3 place = balls[balls.Count / 2].transform.position + new Vector3(0, 0, -0.3f);
        // One that would lie outside is not made, but counts.
        if (MathF.Abs(place.x) < UICamera.instance.width - 0.3f && MathF.Abs(place.y) < UICamera.instance.height - 1)
            Place(Copy(MonoUtils.instance.items[CUtils.ChooseRandomWithProbs(itemWeights)].gameObject, place, Rotation.identity));
        numItems++;
        lastItemTime = Clock.time;
    }

    public void GiveBonusBooster(Vector3 position, int id)
    {
        Vector3 target = boosterTransforms[id].position;
        float seconds = Fly(position, SidePoint(position, target) + Vector3.back, target);
        comingBoosters.Add(id);
        Timer.Schedule(this, seconds, () =>
        {
            comingBoosters.Remove(id);
            Utils.ChangeBoosterNumber(id, 1);
        });
    }

    /// <summary>Coins for the eye: they are not counted.</summary>
    public void FlyCoins(Vector3 position)
    {
        Vector3 target = MonoUtils.instance.coinMoveTarget.position;
        Fly(position + Vector3.back, SidePoint(position, target) + Vector3.back, target + Vector3.back);
    }

    public void PauseByItem()
    {
        StartTask(HoldChains());
        Sound.Play(Sound.Others.Pause, 0.5f);
    }

    IEnumerator HoldChains()
    {
        GameState.pauseByItem = true;
        // Balls that are stopped while they join or are pulled back would never arrive, and nobody could shoot any more.
        while (GameState.IsJoining() || GameState.IsReversing()) yield return null;
        foreach (SphereController chain in sphereControllers) chain.StopAll();
        yield return Wait.Seconds(Const.PAUSE_TIME);
        yield return Wait.Until(GameState.IsNormal);
        GameState.pauseByItem = false;
        foreach (SphereController chain in sphereControllers) chain.Resume();
    }

    public void Backward()
    {
        GameState.BeginBackwarding();
        foreach (SphereController chain in sphereControllers) chain.BeginBackwarding();
        Timer.Schedule(this, Const.BACKWARD_TIME, () =>
        {
            foreach (SphereController chain in sphereControllers) chain.EndBackwarding();
            GameState.EndBackwarding();
        });
        Sound.Play(Sound.Others.MoveBack, 0.5f);
    }
}
