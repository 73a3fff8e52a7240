namespace Tessaroon.Client;

/// <summary>The player's experience items by their id.</summary>
public sealed class ExpItemModel : DataDictionary<long, ExpItemData>
{
    private static readonly HostValues Values = new();

    public static ExpItemModel Instance => Singleton<ExpItemModel>.Instance;

    /// <summary>The bag's size before more room was bought.</summary>
    public static int ExpBagNumBefore { get => Values.Get(0); set => Values.Set(value); }
}
