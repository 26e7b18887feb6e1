namespace DriftPark;

/// <summary>Drives off once it carries its cars.</summary>
public class DriftParkTruck : Component
{
    public int NeedCar;
    public Animator animator;

    /// <summary>On it so far.</summary>
    [NotStored] public int m_CarNum;

    public int CarNum
    {
        get => m_CarNum;
        set
        {
            m_CarNum = value;
            if (value == NeedCar) TruckFinish();
        }
    }

    public void TruckFinish()
    {
        animator.SetTrigger("Move");
        Log.Info("卡车完成");
    }
}
