namespace Tessaroon.Art;

/// <summary>
/// The landmarks of campaign maps, in the order of their chapters. Each is drawn like a building of the city, on a plot of
/// 260 by 130 with its base point in the middle. A new one is one more line here.
/// </summary>
public static class MapPlaces
{
    public static readonly IReadOnlyList<(string Name, Action<Site> Draw)> All =
    [
        ("gate", GatePlace.Draw),
        ("mill", MillPlace.Draw),
        ("oven", OvenPlace.Draw),
        ("oak", TreePlace.Draw),
        ("ship", ShipPlace.Draw),
        ("kettle", KettlePlace.Draw),
        ("clock", ClockPlace.Draw),
        ("springs", SpringPlace.Draw),
        ("stones", StonesPlace.Draw),
        ("crypt", CryptPlace.Draw),
        ("forge", ForgePlace.Draw),
        ("bed", BedPlace.Draw),
    ];
}
