namespace RiveraDazo.Kelbrin;

/// <summary>Air that lifts coins and bombs towards its middle.</summary>
public class KelbrinLevel_ForceZone : KelbrinLevel_Base
{
    public float force = 40;

    /// <summary>Coins in cups and bombs that go off are left alone.</summary>
    /// <param name="other">What is in the zone.</param>
    /// <param name="body">Its body.</param>
    /// <param name="weight">How much of the force it takes.</param>
    static bool Lifts(Collider2D other, out Body2D body, out float weight)
    {
        (body, weight) = (null, 1);
        if (Find(other, out KelbrinLevel_Coin coin)) body = coin.collector == null ? coin.rb : null;
        else if (Find(other, out KelbrinLevel_Bomb bomb) && !bomb.isBombed) (body, weight) = (bomb.rb, bomb.rb.mass);
        return body != null;
    }

    public override void OnTriggerEnter2D(Collider2D other) { if (Lifts(other, out Body2D body, out _)) body.velocity = new Vector2(0, body.velocity.y); }

    public override void OnTriggerStay2D(Collider2D other)
    {
        if (!Lifts(other, out Body2D body, out float weight)) return;
        Vector2 way = transform.position + Vector3.up - body.transform.position;
        body.AddForce(way.normalized * (force * weight));
    }
}
