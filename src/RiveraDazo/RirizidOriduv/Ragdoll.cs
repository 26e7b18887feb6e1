/*
 * Switches a figure between animation and physics. The constructor records the pose of the bones
 * and stiffens them, Fall hands them to physics with a push at the hips, and Stand stiffens them
 * again and puts the recorded pose back. The figure's own body and collider work the opposite way
 * to those of the bones.
 */
namespace RirizidOriduv;

/// <summary>The bones below a figure: stiff while it lives, limp when it is dead.</summary>
sealed class Ragdoll
{
    public const string Hips = "mixamorig:Hips";

    readonly Component figure;
    readonly Body main;
    readonly Collider shape;
    readonly (Transform bone, Vector3 position, Rotation rotation)[] poses;

    public Ragdoll(Component figure)
    {
        this.figure = figure;
        main = figure.GetComponent<Body>();
        shape = figure.GetComponent<Collider>();
        // Animations move only some of the bones.
        poses = figure.GetComponentsInChildren<Transform>().Skip(1).Select(b => (b, b.localPosition, b.localRotation)).ToArray();
        Stiffen();
    }

    /// <summary>
    /// Leaves out the figure's own body, which Fall and Stand set separately.
    /// </summary>
    IEnumerable<Body> bones => figure.GetComponentsInChildren<Body>(true).Where(b => b != main);

    void Stiffen()
    {
        foreach (Collider one in figure.transform.Find(Hips).GetComponentsInChildren<Collider>(true)) one.enabled = false;
        foreach (Body bone in bones) bone.isKinematic = true;
    }

    /// <summary>It falls, thrown by a blow.</summary>
    public void Fall(Vector3 blow)
    {
        figure.GetComponent<Animator>().enabled = false;
        foreach (Collider one in figure.GetComponentsInChildren<Collider>(true)) one.enabled = true;
        // Must come before the push below, since a kinematic body does not react to forces.
        foreach (Body bone in bones) bone.isKinematic = false;
        main.useGravity = false;
        main.velocity = Vector3.zero;
        // Comes after the loop above, which has switched this collider on with the others.
        shape.enabled = false;
        figure.transform.Find(Hips).GetComponent<Body>().AddForce(blow, ForceMode.VelocityChange);
    }

    public void Stand()
    {
        // First, so that physics no longer moves the bones while their pose is restored.
        Stiffen();
        foreach ((Transform bone, Vector3 position, Rotation rotation) in poses) (bone.localPosition, bone.localRotation) = (position, rotation);
        figure.GetComponent<Animator>().enabled = true;
        main.useGravity = true;
        main.isKinematic = false;
        main.velocity = Vector3.zero;
        shape.enabled = true;
    }
}
