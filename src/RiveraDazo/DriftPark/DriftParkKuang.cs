/*
 * Detects a car in the space and carries out everything that parking it sets off. OnTriggerStay
 * repeats while the car touches, so IsIn and the car's IsEnterKuang let the steps run once. The
 * controller then brings the car to rest, the game manager strikes it off, and IsCarEnd lets the
 * controller go on to the next car.
 */
namespace DriftPark;

/// <summary>A parking space. It takes one car, the first that touches its middle.</summary>
public class DriftParkKuang : Component
{
    /// <summary>Still free.</summary>
    [NotStored] public bool IsIn = true;

    /// <summary>It stands on a truck, which may wait for several cars.</summary>
    public bool IsKache;
    public DriftParkTruck parkTruck;

    /// <summary>The hint of level 5 is about this one.</summary>
    public bool endsCourse05;

    [NotStored] public BoxCollider TheBCollider;
    public List<ParticleSystem> FireWorks = new();

    public override void Start() => TheBCollider = GetComponent<BoxCollider>();

    public override void OnTriggerStay(Collider other)
    {
        DriftParkGameManager game = DriftParkGameManager.Ins;
        if (game.IsGameEnd || !IsIn || other.tag != DriftParkCar.CarTag) return;
        DriftParkCar car = other.GetComponentInParent<DriftParkCar>();
        // A car that touches two spaces fills only the first.
        if (car.IsEnterKuang) return;

        DriftParkControllerCar controller = DriftParkControllerCar.Ins;
        if (endsCourse05 && DriftParkEnter.Instance.isFifthLevel) controller.HideCourse05();
        car.IsEnterKuang = true;
        IsIn = false;
        PlayFireWork();
        // As a child of the stage, the car moves along when the stages slide on.
        controller.CarTrans.SetParent(DriftParkLevelManager.Ins.levelTrans[DriftParkLevelManager.Ins.LevelIndex]);
        // Needed before the delayed DelayKillCarT, which sets the car down at this height.
        controller.CarEndHeight = transform.position.y;
        if (IsKache) Load(controller);
        controller.CarOnCollison(false);
        controller.HideCurrentCarTrail();
        game.HapticSelection();
        DriftParkMusicManager.Ins.StopDriftSE();
        DriftParkMusicManager.Ins.PlayPass();
        game.SubCars(car);
        controller.CurrentCar.IsCarEnd = true;
    }

    void Load(DriftParkControllerCar controller)
    {
        controller.InKacheKuang(transform, transform.position.y);
        if (parkTruck == null) return;
        parkTruck.m_CarNum++;
        // Counting from 0 with NeedCar at 2, the second car calls TruckFinish.
        if (parkTruck.m_CarNum == parkTruck.NeedCar) parkTruck.TruckFinish();
    }

    public void PlayFireWork() => FireWorks.ForEach(work => work.Play());
}
