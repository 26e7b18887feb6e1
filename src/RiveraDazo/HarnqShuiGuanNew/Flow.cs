namespace HarnqShuiGuanNew;

/// <summary>What springs, pipes and bridges find out about each other. Nothing is stored: in each frame they feel for their neighbours.</summary>
static class Flow
{
    const string PipeEnd = "tag15", Tunnel = "tag20";

    /// <summary>What the tile of a spring is called.</summary>
    public const string Source = "main";

    /// <summary>Metres in front of a pipe's end.</summary>
    public const float Reach = 0.2f;

    /// <param name="end">It looks out of its pipe. A pipe may have none here.</param>
    public static RayHit Feel(Transform end, float distance = Reach) =>
        end != null && Physics.Raycast(end.position, end.forward, out RayHit hit, distance, ~0) ? hit : default;

    public static bool IsEnd(RayHit hit) => hit.collider != null && hit.collider.tag == PipeEnd;

    /// <summary>The pipe, spring or half of a bridge that the felt end belongs to.</summary>
    public static GameObject Owner(RayHit hit) => hit.transform.parent.gameObject;

    static GameObject Tile(RayHit hit) => hit.transform.parent.parent.gameObject;

    public static bool IsSource(RayHit hit) => IsEnd(hit) && Tile(hit).name == Source;
    public static bool IsPipe(RayHit hit) => IsEnd(hit) && Tile(hit).name != Source;
    public static bool IsTunnel(RayHit hit) => IsPipe(hit) && Tile(hit).tag == Tunnel;
    public static tunnel TunnelOf(RayHit hit) => Tile(hit).GetComponent<tunnel>();

    /// <param name="provider">A spring or a pipe.</param>
    public static bool HasWater(GameObject provider) =>
        provider.TryGetComponent(out waterstart source) ? source.waterinthis : provider.GetComponent<headofrays>().waterinthis;

    /// <summary>Whether the water of a pipe still comes from a spring. Otherwise it could run round in a ring for ever.</summary>
    public static bool IsFed(GameObject provider)
    {
        while (provider != null && HasWater(provider))
        {
            if (!provider.TryGetComponent(out headofrays pipe)) return true;
            provider = pipe.watercameinbecause;
        }
        return false;
    }

    /// <summary>Whether one sees the water at the far end already, so that it may run on.</summary>
    public static bool IsFilled(GameObject provider) =>
        !provider.TryGetComponent(out headofrays pipe) || pipe.path.GetEntirely() || provider.transform.parent.GetComponentInChildren<headofrays>().path.bRoot;
}
