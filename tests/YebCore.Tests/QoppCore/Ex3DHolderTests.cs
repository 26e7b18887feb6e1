/*
 * Checks the interface element that shows a 3D model. The constructor prepares a package with a
 * holder template and a knife model, loads the package and places the created holder under the
 * root. The tests then replace the model, drag it and let it turn by itself, reading the result
 * from the model's position, scale and angles.
 */
using ZizedOzoziru.QoppCore;
using ZizedOzoziru.UiKit;

namespace YebCore.Tests.QoppCore;

public class Ex3DHolderTests : PackageTest
{
    readonly Ex3DHolder holder;

    public Ex3DHolderTests()
    {
        new GameObject("Events", typeof(EventSystem));
        common.items.Add(Item("ui://Common/3DHolder", 400, 600, Element("holder", 400, 600)));
        BundleLoader.AddLoadedObject(BundleLoader.SubBattlePath("knife"), new GameObject("knife", typeof(ParticleSystem)));
        ExUIPackage.LoadPackage("Common");
        holder = (Ex3DHolder)UiPackage.CreateObject("Common", "3DHolder");
        holder.rectangle.SetParent(UiRoot.Instance.rectangle, false);
    }

    [Fact]
    public void A_model_stands_in_the_middle_and_the_next_one_replaces_it()
    {
        holder.SetModel("spoon", Vector3.one, Vector3.zero);
        Expect("model is null , path = spoon");
        Assert.Null(holder.Model);
        holder.SetModel("knife", Vector3.one * 3, new Vector3(0, 90, 0));
        GameObject first = holder.Model;
        // The holder measures 400 by 600 and y points upward, so its middle is at (200, -300).
        Assert.Equal((new Vector3(200, -300, 1000), Vector3.one * 3), (holder.ModelPosition, holder.ModelScale));

        holder.SetParticle("knife", Vector3.one, Vector3.zero);
        // For a scale of one the expected value is 0.5625 / 1.7778 = 0.3164.
        Assert.Equal(9f / 16 / (16f / 9), holder.ModelScale.x, 4);
        host.Step();
        // The replaced model is gone after the next frame, and Dispose likewise takes the current
        // one along.
        Assert.True(first == null);
        GameObject second = holder.Model;
        holder.Dispose();
        host.Step();
        Assert.True(second == null);
    }

    [Theory]
    [InlineData(1.4f, 0, 0)]
    [InlineData(1.5f, 0, -2)]
    [InlineData(-40, 30, 40)]
    [InlineData(40, 40, 0)]
    public void Fingers_turn_it_by_whole_degrees_when_they_move_sideways(float x, float y, float degrees)
    {
        holder.SetModel("knife", Vector3.one, Vector3.zero);
        holder.CanRotation = true;
        host.Step();
        var finger = new PointerEvent { delta = new Vector2(x, y) };
        EventSystem.Send(holder.gameObject, Callback.OnDrag, finger);
        // DeltaAngle is needed because an angle of -2 may be read back as 358.
        Assert.Equal(degrees, Maths.DeltaAngle(0, holder.ModelEulerAngles.y), 2);
        holder.CanRotation = false;
        EventSystem.Send(holder.gameObject, Callback.OnDrag, finger);
        Assert.Equal(degrees, Maths.DeltaAngle(0, holder.ModelEulerAngles.y), 2);
    }

    [Fact]
    public void It_turns_by_itself_until_it_is_told_to_stop()
    {
        holder.SetModel("knife", Vector3.one, Vector3.zero);
        holder.SetAutoRotation(true, 5);
        // The new speed replaces the old one instead of adding a second turning: 10 frames × 2
        // degrees = 20. The ten frames after stopping add nothing.
        holder.SetAutoRotation(true, 2);
        host.Step(10);
        holder.SetAutoRotation(false, 2);
        host.Step(10);
        Assert.Equal(20, holder.ModelEulerAngles.y, 2);
    }
}
