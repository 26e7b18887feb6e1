namespace WanMeiSheJi;

/// <summary>Shows how to play, in the first two levels, until the first touch.</summary>
public class TiShiYindao : Component
{
    const int LastLevel = 2;

    /// <summary>Goes with it.</summary>
    public GameObject shangtishi;

    public override void Awake() => GameManager.Getinstance.isshi = this;

    public override void Start()
    {
        if (GameManager.Getinstance.leveNum > LastLevel) gameObject.SetActive(false);
    }

    public void OnHide()
    {
        gameObject.SetActive(false);
        shangtishi.SetActive(false);
        GameManager.Getinstance.isshi = null;
    }
}
