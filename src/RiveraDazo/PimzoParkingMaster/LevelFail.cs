namespace PimzoParkingMaster;

/// <inheritdoc/>
public class LevelFail : Verdict;
