namespace Tessaroon.Client;

/// <summary>The city's ground as seen from above: steps east and north of the City Hall. The map shows it at two to one.</summary>
public static class Lattice
{
    private static readonly Vector2 Step = new(190, 95), CityHall = new(-420, 400);

    public static Vector2 ToMap(Vector2 place) => CityHall + place * Step;

    public static Vector2 FromMap(Vector2 point) => (point - CityHall) / Step;
}
