namespace Art;

/// <summary>The toy cars of the parking jam.</summary>
sealed class PimzoParkIncCars : ToyCars
{
    protected override string Folder => "riveradazo/pimzoparkinc/cars/";
}
