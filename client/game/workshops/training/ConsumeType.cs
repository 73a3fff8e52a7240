namespace Tessaroon.Client;

/// <summary>What the price of a class is asked for.</summary>
public enum ConsumeType
{
    None = 0,
    Research = 1,
    Train = 2,
}
