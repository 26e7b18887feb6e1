/*
 * Tells how Tower.Drop ended; after Missed the tower is unchanged.
 */
namespace Sample;

public enum Landing { Missed, Cut, Exact }
