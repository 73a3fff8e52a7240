namespace Tessaroon.Client;

/// <summary>Gems, bread, iron and raid flags at the top of the shop.</summary>
public sealed class ShopCounters : ShopCell
{
    [Child(".")] private readonly StockCounter[] counters = null!;
    [Child("GameButton_Gem")] private readonly StockCounter gems = null!;
    [Child("GameButton_Gem/Icon")] private readonly Transform gemIcon = null!;

    public Vector2 GemPosition => gemIcon.WorldPosition;

    /// <summary>Gems that the player owns and the counter does not show yet.</summary>
    [NotCopied]
    public long HeldGems
    {
        get;
        set
        {
            field = Math.Max(value, 0);
            Refresh();
        }
    }

    public void Refresh()
    {
        foreach (var counter in counters) counter.Refresh();
        gems.Show(Math.Max(PlayerModel.Instance.Gem - HeldGems, 0));
    }
}
