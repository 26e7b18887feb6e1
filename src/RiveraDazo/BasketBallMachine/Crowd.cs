namespace BasketBallMachine;

/// <summary>Who watches: they jump up at each basket, don't stop after a win, and droop after a loss.</summary>
public class Crowd : SingletonMono<Crowd>
{
    const float Beat = 0.16f, Basket = 0.9f, Jump = 0.03f;

    /// <summary>The same people calm, with their arms up, and sad.</summary>
    public Texture calm, cheering, sad;
    float joy, floor;
    bool isUp;

    public override void Start()
    {
        floor = transform.localPosition.y;
        GameManager.Instance.winCallBack += () => joy = float.PositiveInfinity;
        GameManager.Instance.loseCallBack += () =>
        {
            joy = 0;
            Show(sad, isUp: false);
        };
    }

    public void Cheer() => joy = Math.Max(joy, Basket);

    public override void Update()
    {
        if (joy <= 0) return;
        joy -= Clock.deltaTime;
        bool jumps = joy > 0 && Clock.time % (2 * Beat) < Beat;
        if (jumps == isUp) return;
        Show(jumps ? cheering : calm, jumps);
        // The lamps blink along once it is won.
        if (isUp && float.IsPositiveInfinity(joy)) LightController.Instance.LightFlash();
    }

    void Show(Texture look, bool isUp)
    {
        this.isUp = isUp;
        GetComponent<MeshRenderer>().material.SetTexture("_MainTex", look);
        transform.localPosition = new Vector3(transform.localPosition.x, floor + (isUp ? Jump : 0), transform.localPosition.z);
    }
}
