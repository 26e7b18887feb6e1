using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Kept for the scenes that carry it.</summary>
public class RezurErGameMgr : VorqMonoSingleton<RezurErGameMgr>;
