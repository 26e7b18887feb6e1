using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Once all boats have sailed the camera comes nearer and keeps the fight in the middle of the picture.</summary>
public partial class BattleManager
{
    /// <summary>Of the way to the fight in a second, as long as it is far.</summary>
    const float WatchSpeed = 1.6f;

    /// <summary>Around those who fight there is so much more to see.</summary>
    const float Margin = 11;

    /// <summary>Degrees from top to bottom: nearer, and one loses sight of the island.</summary>
    const float NearestView = 19;

    /// <summary>Degrees between the view and the last landing: from the other side of the island its buildings would hide the fight.</summary>
    const float MostAside = 110, Aside = 35;

    /// <summary>Units that the camera comes nearer and lower, and seconds in which it does.</summary>
    const float Nearer = 50, Lower = 35, NearerTime = 2;

    bool mIsWatching;

    /// <summary>All boats are on their way: now there is only the island to look at.</summary>
    public void MoveCameraToIsland()
    {
        mCameraTweeningNum++;
        mIsWatching = true;
        Transform eye = mCamera.transform;
        float aside = Maths.DeltaAngle(SideOf(eye.position), SideOf(mBoatList[^1].Berth));
        float swing = MathF.Abs(aside) > MostAside ? aside - MathF.Sign(aside) * Aside : 0, done = 0;
        Tweens.To(() => done, share =>
        {
            eye.RotateAround(Vector3.zero, Vector3.up, swing * (share - done));
            Vector3 ahead = -new Vector3(eye.position.x, 0, eye.position.z).normalized;
            eye.position += (ahead * Nearer + Vector3.down * Lower) * (share - done);
            done = share;
        }, 1, NearerTime).TiedTo(eye).OnEnd(CameraArrived);
    }

    /// <summary>Degrees around the island.</summary>
    static float SideOf(Vector3 place) => MathF.Atan2(place.x, place.z) * Maths.ToDegrees;

    void WatchFight()
    {
        if (!FindFight(out Vector3 low, out Vector3 high)) return;
        Transform eye = mCamera.transform;
        float share = 1 - MathF.Exp(-WatchSpeed * Clock.deltaTime);
        Vector3 middle = (low + high) / 2;
        eye.rotation = Rotation.Slerp(eye.rotation, Rotation.LookRotation(middle - eye.position), share);

        // How wide the view must be for all corners of the ground on which they fight.
        Rotation back = Rotation.Inverse(Rotation.LookRotation(middle - eye.position));
        float widest = 0;
        for (int i = 0; i < 4; i++)
        {
            var corner = new Vector3(i % 2 == 0 ? low.x - Margin : high.x + Margin, middle.y, i < 2 ? low.z - Margin : high.z + Margin);
            Vector3 seen = back * (corner - eye.position);
            widest = MathF.Max(widest, MathF.Max(MathF.Abs(seen.y), MathF.Abs(seen.x) / mCamera.aspect) / seen.z);
        }
        float view = Math.Clamp(2 * MathF.Atan(widest) * Maths.ToDegrees, NearestView, mStep2FOV);
        mCamera.fieldOfView = Maths.Lerp(mCamera.fieldOfView, view * mCamera.GetComponent<CameraAdapter>().AdaptScale, share);
    }

    /// <summary>Where the player's soldiers are, ashore or at sea, with the building that is nearest to them. Once all is over the view stays.</summary>
    bool FindFight(out Vector3 low, out Vector3 high)
    {
        Vector3 least = Vector3.one * float.MaxValue, most = -least;
        (low, high) = (least, most);
        if (WorldManager.Instance.CurGameState != EGameState.Battle) return false;
        void Add(Vector3 place) => (least, most) = (Vector3.Min(least, place), Vector3.Max(most, place));
        foreach (BattleBoat boat in mBoatList)
            if (boat.IsAtSea) Add(boat.transform.position);
        foreach (IBattleUnit unit in GetCampList(ECampType.Player) ?? []) Add(unit.Position);
        if (least.x > most.x) return false;
        Vector3 middle = (least + most) / 2;
        if (GetCampList(ECampType.Enemy).Where(u => u is BuildingBehaviour).MinBy(u => (u.Position - middle).sqrMagnitude) is { } building) Add(building.Position);
        (low, high) = (least, most);
        return true;
    }
}
