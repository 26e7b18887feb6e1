namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Solved by whoever leaves the button alone for long enough.</summary>
public class WaitLevelBehavior : LevelBehavior
{
    public ClickBehavior button;
    public float seconds = 8;

    /// <summary>One after the other, spread over the time.</summary>
    public List<GameObject> faces;

    float waited;

    public override void Start()
    {
        base.Start();
        button.CallBack = OnButtonClick;
    }

    void OnButtonClick(GameObject obj)
    {
        if (isStopped) return;
        waited = 0;
        Wrong(obj.transform.position);
    }

    public override void Update()
    {
        if (isStopped) return;
        waited += Clock.deltaTime;
        int now = Math.Min(faces.Count - 1, (int)(waited / seconds * (faces.Count - 1)));
        for (int i = 0; i < faces.Count; i++) faces[i].SetActive(i == now);
        if (waited < seconds) return;
        Solve();
    }
}
