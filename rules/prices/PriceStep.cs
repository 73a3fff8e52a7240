namespace Tessaroon.Rules;

/// <summary>One step of a price table: so much of a resource for so many gems.</summary>
public readonly record struct PriceStep(int Amount, int Gems);
