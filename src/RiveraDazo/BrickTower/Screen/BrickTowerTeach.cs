using System.Collections;

namespace BrickTower;

/// <summary>The first level's lesson: move, then carry bricks home.</summary>
public class BrickTowerTeach : Component
{
    /// <summary>Seconds before the words may change: one has to read the first ones.</summary>
    const float Deaf = 2;

    [NotStored] public Tower playerTower;
    [NotStored] public bool playerMoved, delayStopTeach;

    /// <summary>Seconds since the lesson began.</summary>
    [NotStored] public float counterStart;

    public override void Start()
    {
        Transform player = FindGameObject.FindTarget(transform, DATA_NAME.NAME_PlayerParent);
        playerTower = FindGameObject.FindChild(player, DATA_NAME.NAME_Bases).GetComponent<Tower>();
        TeachStart();
    }

    public override void Update()
    {
        // A touch that ends a pause moves nobody.
        if (Clock.deltaTime == 0) return;
        bool isTouched = Input.GetMouseButton(0);
        if (isTouched) TempUIManager.Instance.teachFinger.SetActive(false);
        // Nobody is told to carry what he does not have.
        if (!playerMoved && isTouched && !delayStopTeach && counterStart > Deaf && TempGameManager.Instance.player.CurrBrickNum > 0)
        {
            playerMoved = true;
            TeachBrickCollect();
        }
        if (playerMoved && !playerTower.IsBaseState() && !delayStopTeach)
        {
            delayStopTeach = true;
            StartTask(DelayStopTeach());
        }
        if (!delayStopTeach) counterStart += Clock.deltaTime;
    }

    public void TeachStart() => TempUIManager.Instance.StartTeach();
    public void TeachBrickCollect() => TempUIManager.Instance.TeachPlayerBrick();
    public void TeachStop() => TempUIManager.Instance.StopTeach();

    public IEnumerator DelayStopTeach()
    {
        yield return Moment.Seconds(1);
        TeachStop();
        if (!TempGameManager.Instance.gameFinished) TempUIManager.Instance.StartTask(TempUIManager.Instance.TellAim());
        Destroy(gameObject);
    }
}
