/*
 * Tells the hoop's two gates apart, so that TriggerController knows which flag to set.
 */
namespace BasketBallMachine;

public enum E_Enter { First, Second }
