/*
 * Fixes the joint of the generic Chain to a hinge and adds nothing else.
 */
namespace RiveraDazo.UlvikRezurEr;

public class RezurErRope : Chain<HingeJoint2D>;
