/*
 * Plays the configured swings in turn, each leaning by its own offset around the 90 degree rest
 * turn, then restores the rotation found at the start.
 */
using System.Collections;

namespace PimzoParkInc;

/// <summary>How cars and obstacles rock when they are hit.</summary>
static class Sway
{
    public static IEnumerator Run(Transform part, Vector3 lean)
    {
        Rotation rest = part.localRotation;
        foreach (CollisionData swing in GameController.instance.gameConfigurations.collisionData)
            yield return part.TweenLocalRotation(lean * swing.offset + new Vector3(0, 90, 0), swing.duration).Ease(swing.easeFunction);
        part.localRotation = rest;
    }
}
