namespace Tessaroon.Rules;

/// <summary>The <c>operateType</c> of a <see cref="CSGmCmd"/>, with which developers ask a test server for something.</summary>
public enum GameMasterCommand
{
    /// <summary>With the item and the count.</summary>
    Item = 1,
    WorldEnergy = 2,
    RaidEnergy = 3,
    TitanEnergy = 4,
    ClearBag = 5,

    /// <summary>With the key of a pack that is otherwise sold for money.</summary>
    Pack = 25,

    /// <summary>With a line for the console of the server.</summary>
    FreeText = 26,

    /// <summary>The grown city of <see cref="ShowCity"/>.</summary>
    Grow = 100,
}
