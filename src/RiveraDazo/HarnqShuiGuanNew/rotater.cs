/*
 * Sets its flag to true at the start and does nothing else.
 */
namespace HarnqShuiGuanNew;

public class rotater : Component
{
    [NotStored] public bool over;

    public override void Start() => over = true;
}
