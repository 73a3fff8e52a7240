namespace Tessaroon.Client;

/// <summary>What the price of a recipe is asked for.</summary>
public enum CraftConsumeType
{
    None = 0,
    Research = 1,
    Craft = 2,
}
