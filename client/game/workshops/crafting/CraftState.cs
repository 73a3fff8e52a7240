namespace Tessaroon.Client;

/// <summary>How a recipe stands in one building.</summary>
public enum CraftState
{
    None = 0,
    Lock = 1,
    Research = 2,
    Researching = 3,

    /// <summary>Another building is researching it.</summary>
    ResearchWaiting = 4,
    ResearchDone = 5,
    Craft = 6,
    Crafting = 7,
    CraftDone = 8,
}
