namespace Tessaroon.Client;

/// <summary>Names the order that shifts of its object's graphic start from.</summary>
public sealed class SortingOrderScript : Component
{
    public int SortingOrder;
}
