/*
 * Tests that rotations give back the angles they were made of and turn vectors in the expected
 * direction, and that a matrix built from place, rotation and scale agrees with them.
 */
namespace Engine.Tests;

public class RotationTests
{
    [Fact]
    public void Angles_read_back_as_they_were_set()
    {
        // Stays clear of 90 up and down, where y and z turn about the same axis. Negative angles
        // read back from 0 to 360, so -20 becomes 340.
        for (int x = -80; x <= 80; x += 20)
            for (int y = 0; y < 360; y += 30)
                for (int z = 0; z < 360; z += 45)
                    Assert.Equal(new Vector3((x + 360) % 360, y, z), Rotation.Euler(x, y, z).eulerAngles);
        Assert.Equal(new Vector3(90, 30, 0), Rotation.Euler(90, 30, 0).eulerAngles);
        // Tiny differences are rounded away: -90.005 reads as 270, not 269.995.
        Assert.Equal(new Vector3(0, 0, 270), Rotation.Euler(0.004f, 0, -90.005f).eulerAngles);
        Assert.Equal(Vector3.zero, default(Rotation).eulerAngles);
    }

    [Fact]
    public void Turns_follow_the_left_handed_space()
    {
        Assert.True(Rotation.Euler(0, 90, 0) * Vector3.forward == Vector3.right);
        Assert.True(Rotation.Euler(90, 0, 0) * Vector3.forward == Vector3.down);
        Assert.True(Rotation.Euler(0, 0, 90) * Vector3.right == Vector3.up);
        // The fixed seed gives the same 200 cases in each run.
        var random = new Random(3);
        for (int i = 0; i < 200; i++)
        {
            float Next() => (float)random.NextDouble() * 2 - 1;
            var forward = new Vector3(Next(), Next(), Next());
            Rotation look = Rotation.LookRotation(forward);
            Assert.True((look * Vector3.forward - forward.normalized).magnitude < 1e-4f);
            // Looking somewhere must not roll: the right side stays level and up never points
            // down.
            Assert.True(MathF.Abs((look * Vector3.right).y) < 1e-4f && (look * Vector3.up).y >= 0);
            Matrix pose = Matrix.Pose(forward, look, new Vector3(2, 1, 3));
            Vector3 p = new(Next(), Next(), Next());
            Assert.True((pose.inverse.MultiplyPoint3x4(pose.MultiplyPoint3x4(p)) - p).magnitude < 1e-4f);
            // The order inside a pose is scale, then turn, then move.
            Assert.True((pose.MultiplyPoint3x4(p) - (forward + look * Vector3.Scale(p, new Vector3(2, 1, 3)))).magnitude < 1e-4f);
        }
    }
}
