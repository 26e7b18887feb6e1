using System.Collections;

namespace ZivaraRurizuDollMiniGame;

/// <summary>Hangs on ropes by its hands, and pulls a face as long as they cross others.</summary>
public class Doll : Component
{
    /// <summary>Towards its own side, in newtons a metre, and against its speed.</summary>
    const float Pull = 40, Calm = 3;

    /// <summary>In newton metres a degree.</summary>
    const float Upright = 0.35f;

    const float Hop = 4, DanceHop = 3;

    public Body body, leftHand, rightHand;
    public GameObject anahtarleft, anahtarright;
    public MeshRenderer LeftKeyRenderer, RightKeyRenderer, emoji;

    /// <summary>The pieces of rope in its hands.</summary>
    public List<MeshRenderer> leftRopeRenderers = new(), rightRopeRenderers = new();
    public Texture bad, smile;

    float home;
    bool dangles;

    /// <summary>From now on it dangles.</summary>
    public void OnEffect()
    {
        if (!dangles) home = body.position.x;
        dangles = true;
        foreach (Body part in new[] { body, leftHand, rightHand }) part.isKinematic = false;
    }

    // Two dolls must never get past each other, or their ropes would cross where the player did nothing.
    public override void FixedUpdate()
    {
        if (!dangles) return;
        body.AddForce(new Vector3((home - body.position.x) * Pull - body.velocity.x * Calm, 0, 0));
        // Its face shall be seen, also when it has fallen.
        float tilt = MathF.IEEERemainder(body.transform.eulerAngles.z, 360);
        body.AddTorque(new Vector3(0, 0, -tilt * Upright - body.angularVelocity.z * Calm));
    }

    public void SetleftColor(int colorID) => Paint(leftRopeRenderers, colorID);
    public void SetrightColor(int colorID) => Paint(rightRopeRenderers, colorID);

    static void Paint(List<MeshRenderer> parts, int colorID)
    {
        foreach (MeshRenderer part in parts) part.material.SetColor("_Color", RopeManager.instance.materialRopeColors[colorID]);
    }

    public void SetLeftKeyRendererColor(Color color) => Paint(LeftKeyRenderer, color);
    public void SetRightKeyRendererColor(Color color) => Paint(RightKeyRenderer, color);

    static void Paint(MeshRenderer key, Color color)
    {
        var block = new MaterialBlock();
        block.SetColor("_Color", color);
        key.SetBlock(block);
    }

    /// <summary>With a little hop.</summary>
    public void Smile()
    {
        emoji.material.SetTexture("_MainTex", smile);
        body.AddForce(new Vector3(0, Hop, 0), ForceMode.VelocityChange);
    }

    /// <summary>Hops for joy until the level goes.</summary>
    public void Dance() => StartTask(KeepHopping());

    IEnumerator KeepHopping()
    {
        while (true)
        {
            yield return Wait.Seconds(0.8f);
            body.AddForce(new Vector3(0, DanceHop, 0), ForceMode.VelocityChange);
        }
    }

    public void Bad() => emoji.material.SetTexture("_MainTex", bad);
}
