namespace Ostrel.Battle;

public partial class Card
{
    public void SetupTransform(Bounds bounds, Transform space, int order) { }
    public void SetActorConfigScale() { }
    public Vector3 LocalToSpace(Vector3 point, Transform space, Transform overrideTrans) => point + transform.position;

    /// <summary>All points are world positions; <paramref name="space"/> is not used.</summary>
    public Vector3 GetAnchorPoint(Transform space) => transform.position;
    public Vector3 GetBuffHeadPoint(Transform space) => transform.position;
    public Vector3 GetBuffCenterPoint(Transform space) => transform.position;

    /// <summary>Where the actor's own effects start.</summary>
    public Vector3 GetShifaPoint(Transform space) => transform.position;

    /// <summary>Where effects aimed at the actor land.</summary>
    public Vector3 GetShoujiPoint(Transform space) => transform.position;
    public Transform GetBonePointByName(string boneName) => null;
    public Card GetAvatarCard() => this;
    public void SetSimplifyMesh(bool useMeshSimplify) { }
}
