using Stateless;

namespace RiveraDazo.Kits.Vorrik.Fsm;

/// <summary>The running form of a <see cref="VorqFsmSo"/>.</summary>
public class VorqFsm(VorqFsmState anyState, VorqFsmState initialState, FiringMode firingMode) : VornFsm<VorqFsmState, string>(anyState, initialState, firingMode);
