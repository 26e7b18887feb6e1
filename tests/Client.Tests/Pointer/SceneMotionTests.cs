/*
 * Checks a camera that fills in for the main one across a change of scene, and a carousel that
 * turns its items to a chosen index. The bundle given to the base class holds the small scene that
 * is loaded. Both tests step the host and look at the state during and after the change.
 */
using Client.Tests.Bundles;
using Ostrel.Base;
using Ostrel.Script;
using Ostrel.UI;

namespace Client.Tests.Pointer;

/// <summary>Movers that need scenes or sounds.</summary>
public sealed class SceneMotionTests() : BundleTest(("scenes/next.scene", "objects: [{name: Next}]"))
{
    [Fact]
    public void A_background_camera_fills_in_for_the_main_one()
    {
        var checker = new GameObject("checker").AddComponent<BackGroundCameraChecker>();
        // Loading a scene would remove these objects, so the checker and both cameras are made to
        // persist.
        Persist(checker.gameObject);
        checker.m_SolidCamera = new GameObject("solid").AddComponent<Camera>();
        Persist(checker.m_SolidCamera.gameObject);
        Camera main = new GameObject("main", typeof(Camera)) { tag = "MainCamera" }.GetComponent<Camera>();
        Persist(main.gameObject);
        host.Step();
        // The solid camera is on at first although a main camera exists; it goes off after the
        // scene has loaded.
        Assert.True(checker.m_SolidCamera.gameObject.activeSelf);
        Scenes.Load("next");
        host.Step(2);
        Assert.False(checker.m_SolidCamera.gameObject.activeSelf);
        main.gameObject.SetActive(false);
        host.Step();
        Assert.True(checker.m_SolidCamera.gameObject.activeSelf);
    }

    /// <summary>
    /// The angle is minus the index times the step, turned the other way if that is shorter: 5 *
    /// -60 = -300 becomes 60. Exactly half a turn stays at -180. Steps are whole degrees, so seven
    /// items give 51 rather than 51.43.
    /// </summary>
    [Theory]
    [InlineData(6, 5, 60)]
    [InlineData(6, 3, -180)]
    [InlineData(7, 1, -51)]
    public void A_carousel_turns_the_shorter_way(int count, int index, float angle)
    {
        Begin();
        var group = new GameObject("group").AddComponent<CircleGroup>();
        for (int i = 0; i < count; i++)
        {
            var place = new GameObject("place").transform;
            place.SetParent(group.transform);
            place.localPosition = Rotation.Euler(0, 0, 360f / count * i) * Vector3.down;
            group.posGroup.Add(place);
            group.objectList.Add(new GameObject("item"));
        }
        group.SetIndex(index);
        host.Step(30);
        // The quotient is positive when the turn goes the expected way, and below 1 while it is
        // still under way.
        Assert.InRange(group.tempAngle / angle, 0.5f, 0.999f);
        host.Step(300);
        Assert.Equal(angle, group.tempAngle, 0.01f);
        Assert.Equal(-1, group.objectList[index].transform.position.y, 0.01f);
        // Items move round the circle but stay upright.
        Assert.Equal(0, group.objectList[index].transform.eulerAngles.z);

        // From the last index a step ahead wraps to 0, and a step back from there returns to the
        // last.
        group.SetIndex(count - 1);
        group.GodAhead();
        Assert.Equal(0, group.GetCurIndex());
        group.GoBack();
        Assert.Equal(count - 1, group.GetCurIndex());
        host.Step(300);
        Assert.Equal(-1, group.objectList[^1].transform.position.y, 0.01f);
        // The sound of a turn, which this package lacks; files are opened in their own time.
        Until(() => errors.Count > 0, "the complaint");
        errors.RemoveAll(e => e.Contains("300042.mp3"));
    }
}
