/*
 * BoundEvent with one value of type T, and nothing added.
 */
namespace RirizidOriduv;

public class PushDataToServerEvent<T> : BoundEvent<T>;
