namespace Tessaroon.Server.Tests;

/// <summary>The buildings that a new player has, and the steps that tests of buildings share.</summary>
public abstract class CityTest : ServerTest
{
    protected const int Hall = 1, Pantry = 2, Farm = 3;

    protected static IEnumerable<DCommonBuilding> Buildings(IEnumerable<msg_base> messages) => messages
        .Select(message => message switch
        {
            SCCommonBuilding plain => plain.building,
            SCBuildingResource producer => producer.building,
            SCBuildingCraft forge => forge.building,
            SCBuildingWatchTower tower => tower.building,
            SCBuildingTrain camp => camp.building,
            _ => null,
        })
        .OfType<DCommonBuilding>();

    /// <summary>Puts a building there, and gives its id.</summary>
    protected int Put(int plot, int row)
    {
        Server.Command($"put ada {plot} {row}");
        return Buildings(Ada.Drain()).Last(building => building.id == plot).buildingId;
    }
}
