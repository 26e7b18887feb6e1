namespace RirizidOriduv;

/// <summary>R begins the level anew.</summary>
public class TestReset : Component
{
    public override void Update()
    {
        if (Input.GetKeyDown(Engine.Key.R)) RirizidOriduvEnter.Instance.Reset();
    }
}
