namespace Tessaroon.Client;

/// <summary>How much of a resource waits in the watchtower, and how much it can hold.</summary>
public sealed class TowerStock : Component
{
    [Child("Icon")] public readonly Transform Icon = null!;
    [Child("Slider")] private readonly Slider slider = null!;
    [Child("Num")] private readonly Text amount = null!;

    public void Show(int stock, int store)
    {
        slider.Value = store > 0 ? (float)stock / store : 0;
        amount.Value = $"{NumHelper.ToNumberString(stock)}/{NumHelper.ToNumberString(store)}";
    }
}
